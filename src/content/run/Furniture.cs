namespace Korvan.Content;

/// <summary>Things in a room that only answer to the player's presence.</summary>
public static class Furniture
{
    /// <summary>A growth that flinches at shots and steps, and bends in the shock wave of a body switch.</summary>
    public static Template Plant(BiomeKit kit) =>
        new(
            "Plant",
            root =>
            {
                var look = root.AddChild(Scenery.Clump(kit, Vector2.Zero, scale: 0.8f));
                look.Add(Swaying(look, degrees: 9, seconds: 0.45f));
                look.Add<_Sc_randomSpriteFacing>();
                root.AsZone(radius: 1.6f, Layers.Prop, Tags.AnimatedEnviro).Add<_Sc_animatedEnviro>();

                var tuft = root.AddChild(
                    new Entity("Tuft") { Tag = Tags.ImpactProp, LocalPosition = new(2.2f, -0.8f) }
                );
                var blades = tuft.AddChild(Scenery.Clump(kit, Vector2.Zero, scale: 0.5f));
                tuft.Add(Swaying(blades, degrees: 22, _Sc_ImpactSensitiveObjectAnim.HitSeconds));
                tuft.Add<_Sc_ImpactSensitiveObjectAnim>();
                AddSprout(root.AddChild("Sprout", new(-2.4f, -1.6f)), kit);
            }
        );

    /// <summary>The rock that breaks open around the pilot at the start of a biome, and whose shards then stay.</summary>
    public static _sc_SpawnRockAnimState AddSpawnRock(this Entity scene, string picture)
    {
        const float Seconds = _sc_SpawnRockAnimState.SpawnSeconds;
        var rock = scene.AddChild("Spawn rock", new(0, -3.2f));
        rock.AddPiece("spawn-cracks", SortingLayer.Floor, new(0, 1.5f), order: 20);
        rock.AddChild("Effect");
        RigClip Parted(RigClip clip, float from) =>
            clip.Shift("shell-left", (0, 0, 0), (from, 0, 0), (1, -2.6f, 0.4f))
                .Turn("shell-left", (0, 0), (from, 0), (1, 32))
                .Shift("shell-right", (0, 0, 0), (from, 0, 0), (1, 2.6f, 0.4f))
                .Turn("shell-right", (0, 0), (from, 0), (1, -32));
        var spawn = Parted(RigClip.Keyed("spawn", Seconds), from: 0.8f)
            .Scale(RigClip.Whole, (0, 0.7f, 0), (0.12f, 0.95f, 1.15f), (0.2f, 1, 1));
        var idle = RigClip.Keyed("idle", 0.5f);
        foreach (var (part, side) in (ReadOnlySpan<(string, int)>)[("shell-left", -1), ("shell-right", 1)])
            idle.Shift(part, (0, 2.6f * side, 0.4f)).Turn(part, (0, -32 * side)).Scale(part, (0, 1), (1, 0.35f));
        var look = new RigData($"run/{picture}", Motion.Grounded).Clip(spawn).Clip(idle);
        rock.AddRig(look, size: 1.25f).Renderer.Enabled = false;
        rock.Animated(Bridges.FollowBools<_Sc_animatorToSkeletonFx>(look, "idle", "spawn"));
        return rock.Add(
            new _sc_SpawnRockAnimState { canGrow = true, curve = new(Curve.Smooth((0, 0.2f), (0.3f, 1), (1, 1))) }
        );
    }

    /// <summary>A shoot that lies flat while it is trodden on.</summary>
    private static void AddSprout(Entity sprout, BiomeKit kit)
    {
        var look = sprout.AddChild("Look");
        look.AddChild(Scenery.Clump(kit, Vector2.Zero, scale: 0.4f));
        var controller = new AnimatorController().Parameter("idle").Parameter("hit").Parameter("idleHit");
        controller.State("upright").Plays(new Clip()).To("trodden", When.True("ecrase"));
        controller
            .State("trodden")
            .Plays(new Clip().Eased(Ease.Out).Scale(look, (0, 1, 1), (0.08f, 1.25f, 0.35f)))
            .To("rising", When.False("ecrase"));
        controller
            .State("rising")
            .Plays(new Clip().Eased(Ease.OutBack).Scale(look, (0, 1.25f, 0.35f), (0.5f, 1, 1)))
            .To("trodden", When.True("ecrase"));
        look.Animated(controller);
        sprout.AsZone(radius: 1.2f, Layers.Prop, Tags.AnimatedEnviro).Add(new _Sc_animatedEnviro { hasHit = false });
    }

    private static Animator Swaying(Entity look, float degrees, float seconds)
    {
        var sway = new Clip().Angle(
            look,
            (0, 0),
            (0.15f * seconds, -degrees),
            (0.45f * seconds, 0.6f * degrees),
            (0.75f * seconds, -0.25f * degrees),
            (seconds, 0)
        );
        return new Animator
        {
            Controller = Controllers.Pulses("idle", "hit").With("idle", new Clip()).With("hit", sway),
        };
    }
}

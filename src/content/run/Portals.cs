/*
 * Builds the portals from one private recipe, and supplies the swell-in animator that the lift
 * uses too. The public templates differ only in the flags they set on the end-of-room trigger;
 * zone, sound, look and light are common to them. The zone sits on the root and the look on a
 * child, so the swelling does not shrink the trigger.
 */
namespace Korvan.Content;

/// <summary>The ways out of a biome.</summary>
public static class Portals
{
    public static readonly Template NextBiome = Portal(kind => kind.goToNextBiome = true);
    /// <summary>
    /// The chained assignment sets both flags to true.
    /// </summary>
    public static readonly Template EndOfTutorial = Portal(kind => kind.goToNextBiome = kind.isTutorialEnd = true);
    public static readonly Template EndOfGame = Portal(kind => kind.endGame = true);

    /// <summary>Swells out of nothing whenever its object is switched on.</summary>
    public static Animator Appearing(Entity look) =>
        new() { Controller = Controllers.Playing(look.Pop(from: 0.01f, seconds: 0.6f)) };

    /// <summary>
    /// setKind runs whenever the template is built, on that portal's own new component.
    /// </summary>
    private static Template Portal(Action<_Sc_EndSalleTrigger> setKind) =>
        new(
            "Portal",
            root =>
            {
                setKind(root.AsZone(radius: 2, tag: Tags.Portal).Add<_Sc_EndSalleTrigger>());
                root.Add<ArmedWhenClear>();
                root.Add(new PlayerZone { Entered = () => Sounds.Teleport.PlayFlat() });

                var look = root.AddChild("Look");
                InSight.MarkLandmark(look.AddPiece("portal", SortingLayer.Ground));
                look.Portal(FxColor.Friendly, 11).Rise(FxColor.Friendly, 9, EffectRecipes.Forever, "mote");
                look.Add(
                    new Light
                    {
                        Color = Palette.Cyan,
                        Intensity = 0.6f,
                        Radius = 20,
                        Flicker = 0.06f,
                        Pool = 0.2f,
                    }
                );
                // The curve starts and ends at 0.5, so the two-second loop repeats without a jump.
                look.Add(
                    new _Sc_LightIntensityCurve
                    {
                        activateOnAwake = true,
                        loop = true,
                        totalTime = 2,
                        intensityCurve = Curve.Smooth((0, 0.5f), (1, 0.75f), (2, 0.5f)),
                    }
                );
                look.Add(Appearing(look));
            }
        );
}

namespace Korvan.Content;

/// <summary>What falls into a room for the player.</summary>
public static class Deliveries
{
    private const float Height = 44;

    /// <summary>A crate that drops as soon as it is switched on, and bursts to switch its contents on.</summary>
    public static Template Crate(Entity contents) =>
        new(
            "Falling crate",
            root =>
            {
                var impact = root.AddChild("Impact point").Shadow(8);
                var crate = root.AddPiece("supply-crate", SortingLayer.Foreground, new(0, Height)).Entity;
                var crash = new Clip()
                    .Eased(Ease.Out)
                    .Scale(crate, (0, 1.25f, 0.75f), (0.12f, 1.5f, 0))
                    .Active(impact, (0, false))
                    .Event(
                        0,
                        () =>
                        {
                            contents.Active = true;
                            Sounds.SupplyDropLand.PlayAt(root.Position);
                        }
                    );
                crate.Animated(
                    Controllers.FollowBools("falling", "crash").With("falling", new Clip()).With("crash", crash)
                );
                root.Add(new _Sc_missileMovement { speed = 2.5f });
            }
        );
}

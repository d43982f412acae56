/*
 * Two HUD widgets are built by hand on a bare screen entity, given their images and texts, and
 * then driven through their public calls while a Host runs the frames. One test follows an ability
 * slot through a timed cooldown, and the other checks which chip pictures a comparison panel
 * shows. Each widget's fields are filled before its root enters the scene.
 */
namespace Korvan.Tests;

/// <summary>The widgets of the earlier HUD, which no scene carries.</summary>
public sealed class OlderWidgetTests
{
    [Fact]
    public void TheAbilitySlotDrainsItsCooldownAndBlinks()
    {
        using var host = new Host();
        var root = new Entity().AsScreen();
        Image Picture() => root.AddImage("icons/heart");
        var fill = Picture();
        // The light starts off, so the wait further down can end only once the slot has turned it
        // on.
        var light = fill.Entity.AddChild("Light");
        light.Active = false;
        var animator = root.Animated(new AnimatorController().Parameter("CtReady"));
        var slot = root.Add(
            new _Sc_capaciteHUD
            {
                pictoCapacite = Picture(),
                pictoEmptyCapacite = Picture(),
                pictoCoolDownCapacite = fill,
                pictoCoolDownCapacite2 = Picture(),
                capaciteRarityBg = Picture(),
                textUtilisations = root.AddText(""),
            }
        );
        Scene.Add(root);

        // The cooldown is 2 seconds with 3 uses: after 1 second the fill is 1 - 1/2 = 0.5, and the
        // light has 1.2 seconds to follow.
        slot.attributeStats(fill.Sprite, 2, 3, _Sc_capaciteHUD.StartCooldown, 0, Color.White);
        host.Seconds(1);
        Assert.Equal(0.5f, fill.Fill, 0.02f);
        host.Until(() => light.Active, 1.2f);

        Assert.Equal((0, true, "3"), (fill.Fill, animator.GetBool("CtReady"), slot.textUtilisations.Text));
    }

    [Fact]
    public void TheComparisonShowsTheHeldChipOnlyWithAFullHand()
    {
        using var host = new Host();
        host.StartServices();
        var root = new Entity().AsScreen();
        Image Picture() => root.AddImage("icons/heart");
        ChipHalf Half() =>
            new(root.AddText("").Localised(), root.AddText("").Localised(), Picture(), Picture(), Picture(), Picture());
        var (found, blank) = (Chips.Common[0], Chips.Common[1]);
        var panel = root.Add(
            new _Sc_PucesDisplay
            {
                floor = Half(),
                current = Half(),
                _puceDataVide = blank,
            }
        );
        Scene.Add(root);
        host.Frames();

        panel.displayTypePuce(1, null, 2, found);
        Assert.Equal(
            (found.picto, true, false),
            (panel.floor.Picto.Sprite, panel.floor.Picto.Entity.Active, panel.current.Picto.Entity.Active)
        );
        // Only the third argument changes, from 2 to 3, and that brings up the held side. The held
        // chip is null, so its picture comes from _puceDataVide.
        panel.displayTypePuce(1, null, 3, found);

        Assert.Equal((blank.picto, true), (panel.current.Picto.Sprite, panel.current.Picto.Entity.Active));
    }
}

namespace Korvan.Game;

/// <summary>
/// What the player, an enemy or a boss's hand does on touching something: tips, plants, lifts and props
/// for the one, and the zones and weapons of tactical abilities for the others.
/// </summary>
public sealed partial class _Sc_playerTriggerOther : Component
{
    /// <summary>The tip boxes being touched, in order of entry.</summary>
    private readonly List<Entity> tutorialList = [];

    /// <summary>Shows the tip of the box entered last.</summary>
    public void checkTutorialToDisplay()
    {
        if (!_Sc_DisplayInputs.Exists)
            return;
        if (tutorialList is [.., var last] && last.Get<_Sc_TutorialBox>() is { } box)
            _Sc_DisplayInputs.instance.Display(box.imageToDisplay, box.textToDisplay, "TIPS");
        else
            _Sc_DisplayInputs.instance.UnDisplay();
    }

    protected override void OnTriggerEnter(Collider other)
    {
        var touched = other.Entity;
        switch (touched.Tag)
        {
            case Tags.AnimatedEnviro:
                Brush(touched.Get<_Sc_animatedEnviro>());
                break;
            case Tags.TutorialBox when !tutorialList.Contains(touched):
                tutorialList.Add(touched);
                checkTutorialToDisplay();
                break;
            case Tags.Ascenseur when Entity.Root.Get<_Sc_playerAnimState>() is { } animation:
                touched.Require<_Sc_speedrunAscenseur>().enterAscenseur(animation);
                break;
            case Tags.SocleSpeedrun:
                touched.Require<_Sc_speedrunSocle>().changeSortingOrder(-1);
                break;
            case Tags.ObjDestruc
                when touched.Parent?.Get<_Sc_objDestrucRandomSkin>()
                    is { lootType: not _Sc_objDestrucRandomSkin.Scrap } prop:
                prop.destruction();
                break;
            default:
                MeetAbility(touched);
                break;
        }
    }

    protected override void OnTriggerExit(Collider other)
    {
        var left = other.Entity;
        switch (left.Tag)
        {
            case Tags.AnimatedEnviro when left.Get<_Sc_animatedEnviro>() is { hasHit: false } plant:
                plant.ecraseAnim(crushed: false);
                break;
            case Tags.TutorialBox:
                tutorialList.Remove(left);
                checkTutorialToDisplay();
                break;
            case Tags.SlowZone:
                LeaveSlowZone(left.Require<_Sc_slowZoneZone>());
                break;
            case Tags.SocleSpeedrun:
                left.Require<_Sc_speedrunSocle>().changeSortingOrder(0);
                break;
        }
    }

    private static void Brush(_Sc_animatedEnviro? plant)
    {
        if (plant is { hasHit: true })
            plant.hitAnim();
        else
            plant?.ecraseAnim(crushed: true);
    }
}

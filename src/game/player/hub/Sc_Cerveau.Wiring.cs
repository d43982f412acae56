namespace Korvan.Game;

public sealed partial class Sc_Cerveau
{
    private const int MappedDepth = 4;

    /// <summary>The player's objects, four levels deep, for the debugger.</summary>
    private readonly List<Entity> debugList = [];

    /// <summary>The tag of each of those objects.</summary>
    private Dictionary<Entity, string> childrenMap = [];

    /// <summary>Finds every part of the player. Called once, when both bodies have been appended.</summary>
    public void GetChilds()
    {
        FindRootParts();
        goList = [Entity[PlayerLayout.Pilot], Entity[PlayerLayout.Korvan]];
        gunList = goList.ConvertAll(body => body[BodyLayout.Gun]);
        sc_gunRotationList = gunList.ConvertAll(gun => gun.Require<Sc_GunRotation>());
        sc_switchBoostList = InEachBody<_Sc_switchBoost>();
        pickUpPuceList = InEachBody<_Sc_pucePickUp>();
        weaponPickUpList = InEachBody<_Sc_weaponPickUp>();
        sc_tacticalAbilityPickUpList = InEachBody<_Sc_tacticalAbilityPickUp>();
        _sc_keyPickUp = InEachBody<_Sc_keyPickUp>();
        _sc_heartpickUp = InEachBody<_Sc_heartPickUp>();
        _sc_psymPickUp = InEachBody<_Sc_psymPickUp>();
        _sc_chestInteractList = InEachBody<_Sc_chestInteract>();
        _sc_distributeurInteractList = InEachBody<_Sc_distributeurInteract>();
        _sc_piloteHealth = PilotBody.Require<_Sc_piloteHealth>();
        _sc_tacticalAbilityLauncher = PilotBody.Require<_Sc_tacticalAbilityLauncher>();
        _sc_energieRobot = KorvanBody.Require<_Sc_energieRobot>();
        (sc_player_fire, sc_player_fireSecondary) = AttacksOf(Sc_Switch.Pilot);
        (sc_korvan_fire, sc_korvan_fireSecondary) = AttacksOf(Sc_Switch.Korvan);

        sc_switchBoostList[sc_switch.charActif].activeValue(isActifReceived: true);
        foreach (var aim in sc_gunRotationList)
            aim.GetRefs();
        sc_switch.Init();
        findAttackScript(sc_switch.charActif);
        findMovementsScript(sc_switch.charActif);
    }

    public void findAttackScript(int character) => (sc_fire, sc_fireSecondary) = AttacksOf(character);

    public void findMovementsScript(int character) =>
        _sc_movementValues = goList[character].Require<Sc_MovementValues>();

    public void PopulateMap()
    {
        if (PlayerStunned)
            return;
        childrenMap = [];
        MapChildren(Entity, MappedDepth);
    }

    private void FindRootParts()
    {
        _sc_playerExperience = Require<_Sc_playerExperience>();
        _sc_playerPassiveStats = Require<_Sc_playerPassiveStats>();
        _sc_playerPassivesSurvival = Require<_Sc_playerPassivesSurvival>();
        _sc_playerPassivesAttack = Require<_Sc_playerPassivesAttack>();
        _sc_playerPassivesEnergy = Require<_Sc_playerPassivesEnergy>();
        sc_switch = Require<Sc_Switch>();
        sc_dash = Require<Sc_Dash>();
        sc_movement = Require<Sc_Movements>();
        sc_anim = Require<_Sc_playerAnimState>();
        _sc_switchAoe = Require<_Sc_SwitchAoe>();
        _sc_PotentialLaserTargets = Require<_Sc_PotentialLaserTargets>();
        _sc_endGameTrigger = Require<_Sc_EndGameTrigger>();
        _sc_dialogueTrigger = Require<_Sc_dialogueTrigger>();
        _openDoor = Require<_Sc_openDoor>();
    }

    private List<T> InEachBody<T>()
        where T : Component =>
        goList.ConvertAll(body =>
            body.GetInChildren<T>(includeInactive: true)
            ?? throw new InvalidOperationException($"{body.Path} has no {typeof(T).Name}.")
        );

    private (Sc_basicAttack Primary, Sc_basicAttack Secondary) AttacksOf(int character)
    {
        var attacks = gunList[character].GetAll<Sc_basicAttack>();
        return (attacks[0], attacks[1]);
    }

    private void MapChildren(Entity parent, int depth)
    {
        foreach (var child in parent.Children)
        {
            debugList.Add(child);
            childrenMap[child] = child.Tag;
            if (depth > 1)
                MapChildren(child, depth - 1);
        }
    }
}

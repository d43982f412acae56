namespace Korvan.Game;

/// <summary>The player's hub: holds both bodies and their parts, relays each action to the active one, and stuns.</summary>
/// <remarks>Every list is indexed by body: <see cref="Sc_Switch.Pilot"/>, then <see cref="Sc_Switch.Korvan"/>.</remarks>
public sealed partial class Sc_Cerveau : Singleton<Sc_Cerveau>
{
    /// <summary>Refuses every action.</summary>
    public bool stunned;

    public Sc_Movements sc_movement = null!;
    public Sc_Switch sc_switch = null!;
    public Sc_Dash sc_dash = null!;
    public _Sc_playerAnimState sc_anim = null!;
    public _Sc_playerExperience _sc_playerExperience = null!;
    public _Sc_playerPassiveStats _sc_playerPassiveStats = null!;
    public _Sc_playerPassivesSurvival _sc_playerPassivesSurvival = null!;
    public _Sc_playerPassivesAttack _sc_playerPassivesAttack = null!;
    public _Sc_playerPassivesEnergy _sc_playerPassivesEnergy = null!;
    public _Sc_tacticalAbilityLauncher _sc_tacticalAbilityLauncher = null!;
    public _Sc_piloteHealth _sc_piloteHealth = null!;
    public _Sc_energieRobot _sc_energieRobot = null!;
    public _Sc_SwitchAoe _sc_switchAoe = null!;
    public _Sc_PotentialLaserTargets _sc_PotentialLaserTargets = null!;
    public _Sc_EndGameTrigger _sc_endGameTrigger = null!;

    /// <summary>The two bodies.</summary>
    public List<Entity> goList = [];
    public List<Sc_GunRotation> sc_gunRotationList = [];
    public List<_Sc_chestInteract> _sc_chestInteractList = [];
    public List<_Sc_distributeurInteract> _sc_distributeurInteractList = [];

    /// <summary>The pilot's primary attack, the only one that takes weapons.</summary>
    public Sc_basicAttack sc_player_fire = null!;
    public Sc_basicAttack sc_player_fireSecondary = null!;
    public Sc_basicAttack sc_korvan_fire = null!;
    public Sc_basicAttack sc_korvan_fireSecondary = null!;

    // These belong to the active body.
    public Sc_basicAttack sc_fire = null!;
    public Sc_basicAttack sc_fireSecondary = null!;

    // Whatever is in reach sets itself here, and clears itself when the player leaves.
    public _Sc_dialogueOnPnj? _sc_dialogueOnBoarding;
    public _Sc_OpenSpeedRunDoor? _sc_openSpeedRunDoor;
    public _Sc_HealthPack? _sc_healthPack;
    public _Sc_energiePack? _sc_energiePack;
    public _Sc_keyCollider? _sc_keyCollider;
    public _Sc_interactScript? _sc_interactScript;
    public _Sc_Interact_S203? interactS203;

    /// <summary>The room fight last entered.</summary>
    public _Sc_TriggerSalleEnemies? lastTriggerSalleEnnmies;
    public Camera? cameraRef;
    public bool isInTutorial;

    /// <summary>A collider is being switched off and on, so rooms must not believe that the player left.</summary>
    public bool isClipping;

    /// <summary>The last harmful thing whose trigger touched the player.</summary>
    public Entity? lastDamageSource;

    /// <summary>The last movement input, before it is normalised.</summary>
    private Vector2 rayVector;

    /// <summary>Refuses every action but interacting, which advances the dialogue.</summary>
    private bool stunnedDialogue;
    private Sequence stunTimer;

    private _Sc_dialogueTrigger _sc_dialogueTrigger = null!;
    private _Sc_openDoor _openDoor = null!;
    private List<Entity> gunList = [];
    private List<_Sc_switchBoost> sc_switchBoostList = [];
    private List<_Sc_pucePickUp> pickUpPuceList = [];
    private List<_Sc_weaponPickUp> weaponPickUpList = [];
    private List<_Sc_tacticalAbilityPickUp> sc_tacticalAbilityPickUpList = [];
    private List<_Sc_keyPickUp> _sc_keyPickUp = [];
    private List<_Sc_heartPickUp> _sc_heartpickUp = [];
    private List<_Sc_psymPickUp> _sc_psymPickUp = [];
    private Sc_MovementValues _sc_movementValues = null!;

    /// <summary>A room fight is watching whether the player stays unhurt.</summary>
    private bool checkingPerfect;
    private bool perfect;

    public Sc_Switch _sc_switch => sc_switch;

    /// <summary>The active body's gun.</summary>
    public Entity Gun => gunList[sc_switch.charActif];

    public Entity PilotBody => goList[Sc_Switch.Pilot];

    public Entity KorvanBody => goList[Sc_Switch.Korvan];

    public int GamePlayerId => 0;

    public bool Stunned => stunned;

    public bool PlayerStunned => stunned || stunnedDialogue;

    /// <summary>The prompt of what <see cref="InteractButtonDown"/> would use now, pickups apart, or null.</summary>
    internal string? CurrentPrompt => InReach().Select(thing => thing.Prompt).LastOrDefault(prompt => prompt != null);

    /// <summary>A room fight is running.</summary>
    internal static bool InCombat => Pause.Exists && Pause.instance.inCombat;

    public static bool PilotIsDead => Exists && instance._sc_piloteHealth.isDead;

    public Vector2 getMoveDirection() => rayVector;

    /// <summary>Never replaces a running stun. Its end also lifts an infinite one that began meanwhile.</summary>
    public void Stun(float time)
    {
        if (stunned)
            return;
        stunTimer = RunAfter(time, freeInfiniteStun);
        stunned = true;
    }

    public void forceInfiniteStun() => stunned = true;

    /// <summary>Lifts any stun at once. The timer of a cut one must not end the next.</summary>
    public void freeInfiniteStun()
    {
        stunTimer.Stop();
        stunned = false;
    }

    public void forceInfiniteStunDialogue() => stunnedDialogue = true;

    public void freeInfiniteStunDialogue() => stunnedDialogue = false;

    public void startCheckPerfect() => checkingPerfect = perfect = true;

    /// <summary>Ends the watch, and answers whether the player stayed unhurt.</summary>
    public bool endCheckPerfect()
    {
        var unhurt = perfect;
        checkingPerfect = perfect = false;
        return unhurt;
    }

    public void clearAllPassives()
    {
        _sc_playerPassivesSurvival.clearPassives();
        _sc_playerPassivesAttack.clearPassives();
        _sc_playerPassivesEnergy.clearPassives();
    }

    public void GetSpeedRunDoor(_Sc_OpenSpeedRunDoor? door) => _sc_openSpeedRunDoor = door;

    internal void SpoilPerfect()
    {
        if (checkingPerfect)
            perfect = false;
    }

    protected override void OnStart() => cameraRef = _Sc_camera.Exists ? _Sc_camera.instance.cameraComp : Camera.Main;

    protected override void OnInstanceDestroyed() => lastTriggerSalleEnnmies = null;
}

namespace Korvan.Game;

/// <summary>One tactical ability: what all kinds share. Play works on copies, which count the uses left.</summary>
public abstract class _Sc_tacticalAbility
{
    public string abilityName = "name";
    public string abilityDescription = "description";
    public Sprite? abilitySprite;
    public float abilityCooldown;
    public int abilityNumberOfUse = 1;
    public int rarity;

    /// <summary>The rarity at which a pickup rolled it: 0 common, 1 epic, 2 legendary.</summary>
    public int rarityFromObject;
    public int crebukPrice;
    public int nanitePrice;

    /// <summary>Gets uses from hits on the pilot with S030.</summary>
    public bool refilledByHits = true;

    /// <summary>Gets uses from charges with A030, in place of the shield.</summary>
    public bool refilledByCharges = true;

    /// <summary>The player has held this copy.</summary>
    public bool alreadyInteracted;
    public _Sc_simpleAudioEvent? abilitySound;
    public bool playSoundOnLaunch;

    /// <summary>Each launch spends a use.</summary>
    internal virtual bool RunsOut => true;

    public _Sc_tacticalAbility Copy() => (_Sc_tacticalAbility)MemberwiseClone();

    /// <summary>Binds to the kind's component on the launch object and tunes it.</summary>
    public abstract void Initialize(Entity launchObject);

    /// <summary>Launches. The kind spends a use on the launcher if the launch takes effect.</summary>
    public abstract void TriggerAbility(_Sc_tacticalAbilityLauncher launcher);
}

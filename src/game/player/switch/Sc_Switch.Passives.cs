namespace Korvan.Game;

public sealed partial class Sc_Switch
{
    private const float E041Delay = 0.25f;

    /// <summary>E012's boost after a lost heart.</summary>
    public bool inBoostEnergy;

    /// <summary>A022's boost after a dodge.</summary>
    private bool inBoostDodge;

    private Sequence energyBoost;
    private Sequence dodgeBoost;

    private static Sc_MovementValues PilotValues => Hub.PilotBody.Require<Sc_MovementValues>();

    private static Entity SpeedAura => Hub.PilotBody[PilotLayout.SpeedAura];

    public void setMovementSpeed() =>
        Hub.sc_movement.moveSpeed = IsPilot ? PilotSpeed() : Hub.KorvanBody.Require<Sc_MovementValues>().playerSpeed;

    public void speedBoostEnergy()
    {
        energyBoost.Stop();
        energyBoost = Run(EnergyBoost());
    }

    public void speedBoostDodge()
    {
        dodgeBoost.Stop();
        dodgeBoost = Run(DodgeBoost());
    }

    public void S009Heal()
    {
        var pilot = Hub._sc_piloteHealth;
        if (Passive.Has(Passive.S009) && pilot.CurrentHealth < pilot.maxhealth)
            pilot.InstantHealCharacter(1);
    }

    private static IEnumerator<Wait> E041Activation()
    {
        yield return Wait.Seconds(E041Delay);
        if (!InCombat || Hub.lastTriggerSalleEnnmies == null)
            yield break;
        var enemiesWave = Hub.lastTriggerSalleEnnmies.enemyTargets.FindAll(enemy => enemy != null && enemy.Active);
        if (enemiesWave.Count == 0)
            yield break;
        var struck = Rng.Rules.Pick(enemiesWave).Position;
        Effects.Play(EffectTags.E041Fx, struck);
        Effects.Place<_Sc_A039Aoe>(EffectTags.E041Aoe, struck)?.manualStart();
    }

    private float PilotSpeed()
    {
        var values = PilotValues;
        var speed = values.playerSpeed;
        if (Passive.Has(Passive.A015))
            speed = speed.Raised(values.A015moveBonus);
        if (inBoostEnergy && Passive.Has(Passive.E012))
            speed = speed.Raised(values.E012moveBonus);
        if (inBoostDodge && Passive.Has(Passive.A022))
            speed = speed.Raised(values.A022moveBonus);
        return speed;
    }

    private IEnumerator<Wait> EnergyBoost()
    {
        inBoostEnergy = SpeedAura.Active = true;
        setMovementSpeed();
        yield return Wait.Seconds(PilotValues.E012BonusTime);
        inBoostEnergy = false;
        EndSpeedBoost();
    }

    private IEnumerator<Wait> DodgeBoost()
    {
        inBoostDodge = SpeedAura.Active = true;
        setMovementSpeed();
        yield return Wait.Seconds(PilotValues.A022BonusTime);
        inBoostDodge = false;
        EndSpeedBoost();
    }

    private void EndSpeedBoost()
    {
        SpeedAura.Active &= inBoostEnergy || inBoostDodge || Passive.Has(Passive.A015);
        setMovementSpeed();
    }
}

namespace Korvan.Game;

/// <summary>A sword that falls on a marked spot, and from there fires at its target.</summary>
public sealed class _Sc_VoredSword : FallingWeapon
{
    private const float LingerSeconds = 1;

    public float startUp = 1;

    /// <summary>Seconds from the strike to the shot.</summary>
    public float delayProj = 1;

    protected override Entity Edge => Entity[VoredLayout.Sword.Edge];

    public void ManualStart(_Sc_CharaHealthOpti newEnemy, Entity? target)
    {
        Arm(newEnemy);
        Run(delayLifeTime(target));
    }

    protected override void SetStriking(bool striking) =>
        Entity[VoredLayout.Sword.Flash].Active = Edge.Active = striking;

    private IEnumerator<Wait> delayLifeTime(Entity? target)
    {
        ShowSign(true);
        yield return Wait.Seconds(startUp);
        yield return Fall();

        attkSound.PlayAt(Position);
        Strike();
        Effects.Play(Explosion, Position);
        yield return Wait.Seconds(delayProj);

        Entity[VoredLayout.Sword.GunPivot].Face(OrPlayer(target).Position);
        Fire();
        yield return Wait.Seconds(LingerSeconds);
        yield return Fade();
        PutAway();
    }
}

namespace Korvan.Game;

/// <summary>A hammer whose mark follows the target before it falls, and which then fires all its guns.</summary>
public sealed class _Sc_VoredHammer : FallingWeapon
{
    /// <summary>Seconds for which the mark follows.</summary>
    public float startUp = 1;

    /// <summary>Seconds from the strike to the shots.</summary>
    public float delayProj = 1;
    public float recovery = 1;
    public float speed = 1;

    private Entity? player;
    private bool canRun;

    protected override Entity Edge => Entity[VoredLayout.Hammer.Edge];

    public void ManualStart(_Sc_CharaHealthOpti enemy, Entity? target)
    {
        player = OrPlayer(target);
        Arm(enemy);
        Run(strikeCorou());
    }

    protected override void SetStriking(bool striking) => Edge.Active = striking;

    protected override void PlayVanish()
    {
        if (phase2)
            PlayAtFists(
                EffectTags.WeaponVanish,
                VoredLayout.Hammer.LeftVanishPoint,
                VoredLayout.Hammer.RightVanishPoint
            );
        else
            base.PlayVanish();
    }

    protected override void OnDeactivated() => canRun = false;

    protected override void OnFrame()
    {
        if (canRun && player != null)
            Entity.Position = Maths.MoveTowards(Position, player.Position, speed * Time.Delta);
    }

    private void PlayAtFists(string effect, ChildPath left, ChildPath right)
    {
        Effects.PlayAt(effect, Entity[left]);
        Effects.PlayAt(effect, Entity[right]);
    }

    private IEnumerator<Wait> strikeCorou()
    {
        canRun = true;
        ShowSign(true);
        if (phase2)
            attkSound.PlayAt(Position);
        yield return Wait.Seconds(startUp);
        canRun = false;
        yield return Fall();

        Strike();
        if (phase2)
        {
            PlayAtFists(Explosion, VoredLayout.Hammer.LeftImpact, VoredLayout.Hammer.RightImpact);
        }
        else
        {
            attkSound.PlayAt(Position);
            Effects.Play(Explosion, Position);
        }
        yield return Wait.Seconds(delayProj);

        Fire();
        yield return Wait.Seconds(recovery);
        yield return Fade();
        PutAway();
    }
}

/*
 * Flies along a given direction until the flight time runs out or it touches a wall, door or hurt
 * box, then opens, spins and explodes. setStats has to come before Activation, which resets the
 * state and starts the flight. Deploy ends the flight and runs Spin, whose last steps explode,
 * switch the entity off and reset it for another Activation. OnFrame moves or turns it as canMove
 * and canRot allow.
 */
namespace Korvan.Game;

/// <summary>Flies until it meets something, spins its weighted arms for a while, and closes in a stunning explosion.</summary>
public sealed class _Sc_Bolas : Explosive
{
    private const float StunSeconds = 1;

    public Entity deployFxSpawnpoint = null!;

    public bool deployed;

    private float damage;
    private float moveSpeed;
    private float moveTime;
    private float rotSpeed;
    private float rotTime;
    private bool canMove;
    private bool canRot;
    private Vector2 direction;

    private _Sc_bolasAnimState bolasAnim => Entity[0].Require<_Sc_bolasAnimState>();

    private Entity rotatingparent => Entity[1];

    public void setStats(
        float damageSent,
        float moveSpeedSent,
        float moveTimeSent,
        float rotSpeedSent,
        float rotTimeSent,
        Vector2 directionSent
    )
    {
        (damage, moveSpeed, moveTime) = (damageSent, moveSpeedSent, moveTimeSent);
        (rotSpeed, rotTime, direction) = (rotSpeedSent, rotTimeSent, directionSent);
        // The arms deal their own hits, so they need a copy of the damage.
        rotatingparent[1].Require<_Sc_bolasCollider>().damagesToDeal = damage;
    }

    public void Activation()
    {
        StopAll();
        ResetBolas();
        canMove = true;
        RunAfter(moveTime, Deploy);
    }

    public void Deploy()
    {
        // The flight timer and a collision can both call this; the flag lets the first through and
        // keeps a second Spin from starting.
        if (deployed)
            return;
        (deployed, canMove) = (true, false);
        Run(Spin());
    }

    public void ResetBolas()
    {
        canMove = canRot = deployed = false;
        rotatingparent.Active = false;
        bolasAnim.SetState(_Sc_bolasAnimState.Folded);
    }

    protected override void OnFrame()
    {
        // direction is not normalized, so its length scales the speed: length 0.5 and moveSpeed 10
        // give 5 units a second.
        if (canMove)
            Entity.MoveLocally(direction * (moveSpeed * Time.Delta));
        if (canRot)
            rotatingparent.LocalAngle += rotSpeed * Time.Delta;
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (deployed || !(other.Entity.Tag is Tags.Wall or Tags.Door || AbilityHits.IsHurtBox(other)))
            return;
        Log.Info("BOLAS_ hitWall");
        Deploy();
    }

    private IEnumerator<Wait> Spin()
    {
        bolasAnim.SetState(_Sc_bolasAnimState.Opening);
        _Sc_screenShakeTween.instance.Shake(0.15f, 1, 10);
        Effects.PlayAt(EffectTags.BolasDeployFx, deployFxSpawnpoint);
        rotatingparent.Active = canRot = true;
        yield return Wait.Seconds(rotTime);
        bolasAnim.SetState(_Sc_bolasAnimState.Closing);
        // canRot is still true here, so the arms keep turning while they close.
        yield return Wait.Seconds(0.233f);
        // The blast gets twice the damage of the arms, so 40 becomes 80.
        Explode(Entity, Blast(2 * damage), Inflicting(canStun: true, StunSeconds));
        Entity.Active = false;
        ResetBolas();
    }
}

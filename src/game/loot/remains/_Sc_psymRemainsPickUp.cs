namespace Korvan.Game;

/// <summary>An orb of energy that can be collected for a few seconds, then blinks and vanishes.</summary>
public sealed class _Sc_psymRemainsPickUp : Component
{
    private static readonly Wait activateCollWFS = Wait.Seconds(0.3f);
    private static readonly Wait deathWFS = Wait.Seconds(3);
    private static readonly Wait blinkWFS = Wait.Seconds(0.2f);
    private static readonly Wait blinkWFS2 = Wait.Seconds(0.1f);

    public int psymValue;
    public bool looted;
    public _Sc_psymRemainsMovement _sc_psymRemainsMovement = null!;

    private CircleCollider myCollider = null!;

    private Entity Visual => Entity[PickupLayout.Coin.Visual];

    /// <summary>Drops an orb with a push, which <paramref name="strong"/> makes harder.</summary>
    public static void Drop(Vector2 position, bool hasforce = true, bool strong = false)
    {
        if (Effects.Place<_Sc_psymRemainsPickUp>(EffectTags.PsymRemainPickUp, position) is not { } orb)
            return;
        orb._sc_psymRemainsMovement.useGreatStrenght = strong;
        orb.manualStart(hasforce);
    }

    protected override void OnCreated()
    {
        (myCollider, _sc_psymRemainsMovement) = (Require<CircleCollider>(), Require<_Sc_psymRemainsMovement>());
        _sc_psymRemainsMovement.Enabled = false;
    }

    public void manualStart(bool hasforce)
    {
        StopAll();
        SetCollectable(false);
        Visual.Active = true;
        Run(Live());
        _sc_psymRemainsMovement.Enabled = true;
        _sc_psymRemainsMovement.ManualStart(hasforce);
        RunAfter(activateCollWFS, () => SetCollectable(true));
    }

    public void destroy()
    {
        Visual.Active = _sc_psymRemainsMovement.Enabled = false;
        RunAfter(0.25f, () => Entity.Active = false);
    }

    private void SetCollectable(bool collectable) => (myCollider.Enabled, looted) = (collectable, !collectable);

    private IEnumerator<Wait> Live()
    {
        yield return deathWFS;
        for (int blink = 0; blink < 4; blink++)
        {
            Visual.Active = false;
            yield return blinkWFS2;
            Visual.Active = true;
            yield return blink < 2 ? blinkWFS : blinkWFS2;
        }
        Visual.Active = myCollider.Enabled = false;
        _sc_psymRemainsMovement.getEnergy();
    }
}

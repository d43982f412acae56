namespace Korvan.Game;

/// <summary>Makes a body visible and hittable only while it is the active one.</summary>
public sealed class Sc_ActiveCharacter : Component
{
    public bool startActive;

    private Collider coll = null!;
    private Renderer playerSprite = null!;
    private Renderer gunSprite = null!;
    private _Sc_aoeTrigger _sc_aoeTrigger = null!;

    public bool StartActive
    {
        get => startActive;
        set => startActive = value;
    }

    public void GetRefs()
    {
        _sc_aoeTrigger = Entity.GetInChildren<_Sc_aoeTrigger>(includeInactive: true)!;
        playerSprite = Entity[BodyLayout.Skeleton].Require<Rig>().Renderer;
        gunSprite = Entity[BodyLayout.GunSkeleton].Require<Rig>().Renderer;
        coll = Entity[BodyLayout.HitCollider].Require<CircleCollider>();
        Show(startActive);
    }

    public void SwitchActiveCharacter(bool isActif)
    {
        Show(isActif);
        if (!isActif)
            return;
        if (_sc_aoeTrigger.inZone)
            _sc_aoeTrigger.relaunchHeal();
        Get<_Sc_piloteHealth>()?.switchInvincibility();
        Get<_Sc_energieRobot>()?.switchInvincibility();
    }

    private void Show(bool shown) =>
        coll.Enabled = playerSprite.Enabled = gunSprite.Enabled = _sc_aoeTrigger.charIsActif = shown;
}

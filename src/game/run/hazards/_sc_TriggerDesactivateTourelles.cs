namespace Korvan.Game;

/// <summary>A zone that silences some turrets for good when the player steps into it.</summary>
public sealed class _sc_TriggerDesactivateTourelles : Component
{
    public List<_Sc_LdoEnmAttkLoop> _ldoList = [];

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.IsPlayer())
            _ldoList.ForEach(turret => turret.desactivate());
    }
}

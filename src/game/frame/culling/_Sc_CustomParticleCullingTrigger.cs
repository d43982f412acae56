namespace Korvan.Game;

/// <summary>Sets the culling circles of an area's particles anew when the player walks in.</summary>
public sealed class _Sc_CustomParticleCullingTrigger : Component
{
    private List<_Sc_CustomParticleCulling> _sc_customParticleCullings = [];

    protected override void OnStart() =>
        _sc_customParticleCullings = Entity.Parent!.GetAllInChildren<_Sc_CustomParticleCulling>();

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.IsPlayer())
            _sc_customParticleCullings.ForEach(culling => culling.setTarget());
    }
}

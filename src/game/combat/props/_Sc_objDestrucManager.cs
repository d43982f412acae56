namespace Korvan.Game;

/// <summary>Shows one of its children, a breakable prop picked at random.</summary>
public sealed class _Sc_objDestrucManager : Component
{
    protected override void OnStart()
    {
        int chosen = Rng.Rules.Range(0, Entity.ChildCount);
        for (int i = 0; i < Entity.ChildCount; i++)
            Entity[i].Active = i == chosen;
    }
}

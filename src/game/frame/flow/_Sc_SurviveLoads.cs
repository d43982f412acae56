namespace Korvan.Game;

/// <summary>Makes its entity survive scene loads.</summary>
public sealed class _Sc_SurviveLoads : Component
{
    protected override void OnCreated() => Entity.SurvivesLoads = true;
}

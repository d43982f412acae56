namespace Korvan.Game;

/// <summary>Restarts the growth of a set of effects.</summary>
public sealed class BDT_CallGRowMesh : AiAction
{
    public _Sc_GrowMesh? _growMesh;

    protected override void Act() => _growMesh?.ManualStart();
}

namespace Korvan.Game;

/// <summary>Applies a preset of a collider.</summary>
public sealed class BDT_CallCollidersettings : AiAction
{
    public int formId;
    public _Sc_SetColliderEnemy? _setColliderEnemy;

    protected override void Act() => _setColliderEnemy?.setNewParametres(formId);
}

namespace Korvan.Game;

/// <summary>A hunter's record: the enemies that its chain has visited, and the only one that it may hurt.</summary>
public sealed class _Sc_VoraceEnemyList : Component
{
    public readonly List<_Sc_CharaHealthOpti> enemies = [];

    /// <summary>The enemy whose hit spawned this hunter.</summary>
    private _Sc_CharaHealthOpti? unsensitiveEnemy;
    private _Sc_CharaHealthOpti? designatedTarget;

    public void addTarget(_Sc_CharaHealthOpti newTarget, bool add) => enemies.SetListed(newTarget, add);

    public void resetAll()
    {
        enemies.Clear();
        unsensitiveEnemy = null;
    }

    public void setUnsensitivity(_Sc_CharaHealthOpti? newEnm) => unsensitiveEnemy = newEnm;

    public void setDesignatedTarget(_Sc_CharaHealthOpti? newEnm) => designatedTarget = newEnm;

    public _Sc_CharaHealthOpti? getUnsensitiveEnemy() => unsensitiveEnemy;

    public _Sc_CharaHealthOpti? getDesignatedTaregt() => designatedTarget;
}

namespace Korvan.Game;

/// <summary>The blast that leaves corrupted ground behind.</summary>
public static class CorruptedBlast
{
    /// <summary>False when the pool had no blast to give.</summary>
    public static bool SetOff(Vector2 position, _Sc_CharaHealthOpti? source)
    {
        if (Effects.Play(EffectTags.CorruptedExplo, position) is not { } blast)
            return false;
        var area = blast[0].Require<_Sc_CorruptedArea>();
        area.setStats(dotBonus: true, 0, 0, source);
        area.ManualStart();
        return true;
    }
}

namespace Korvan.Tools;

/// <summary>Reports layer masks that were never given a layer, with which a ray or an overlap finds nothing.</summary>
public sealed class MaskCheck : ITreeCheck
{
    public IEnumerable<string> ProblemsOf(Entity entity) =>
        from authored in Authored.ValuesOn(entity)
        where authored.Value is LayerMask { IsEmpty: true }
        select $"{Authored.NameOf(authored.Field)} is an empty mask";
}

namespace Korvan.Tools;

/// <summary>Reports clips that a rig is to play and does not have, and skins that name a picture or a part that is not there.</summary>
public sealed class RigCheck : ITreeCheck
{
    public IEnumerable<string> ProblemsOf(Entity entity) =>
        entity.GetAll<Rig>().SelectMany(ProblemsOf).Concat(entity.GetAll<Animator>().SelectMany(ProblemsOf));

    private static IEnumerable<string> ProblemsOf(Rig rig)
    {
        if (rig.Data is not { } data)
            yield break;
        if (rig.StartClip is { } start && rig.FindClip(start) is null)
            yield return $"the rig '{data.Sheet}' has no clip '{start}' to start with";
        foreach (var skin in data.Skins.ToList())
        {
            if (skin.Sheet is { } sheet && !Art.Exists(sheet))
                yield return $"the skin '{skin.Name}' shows '{sheet}', which is not a picture";
            foreach (string part in (string[])[.. skin.Show ?? [], .. skin.Hide ?? []])
                if (skin.Sheet is null ? !data.HasPart(part) : !Art.Exists($"{skin.Sheet}#{part}"))
                    yield return $"the skin '{skin.Name}' names '{part}', which is not a part of its picture";
        }
    }

    // A state with a keyed clip may leave the rig alone.
    private static IEnumerable<string> ProblemsOf(Animator animator) =>
        from layer in animator.Controller?.Layers ?? []
        from state in layer.States
        where
            state is { Clip: null, RigClip: { } clip } && animator.Rig?.Data is { } data && data.FindClip(clip) is null
        select $"the state '{state.Name}' plays '{state.RigClip}', which the rig '{animator.Rig!.Data!.Sheet}' does not have";
}

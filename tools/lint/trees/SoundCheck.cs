/*
 * Looks through the authored values of an entity for sounds that are missing or were not prepared.
 * Whether a sound is required is read from the nullability of its field.
 */
using System.Reflection;

namespace Korvan.Tools;

/// <summary>Reports sounds that the rules require and were not given, and sounds that are not synthesised ahead.</summary>
public sealed class SoundCheck : ITreeCheck
{
    private readonly HashSet<SoundClip> prepared = [.. AudioServices.Clips()];
    private readonly NullabilityInfoContext nullability = new();

    public IEnumerable<string> ProblemsOf(Entity entity)
    {
        foreach (var (field, value) in Authored.ValuesOn(entity))
        {
            if (value is null && IsRequiredSound(field))
                yield return $"{Authored.NameOf(field)} has no sound";
            // All is true for an empty list, so an event without clips needs a test of its own.
            if (value is _Sc_simpleAudioEvent { clips: var clips } && (clips is [] || !clips.All(prepared.Contains)))
                yield return $"{Authored.NameOf(field)} is not one of the game's sounds";
        }
    }

    /// <summary>
    /// A field declared with a question mark may stay empty.
    /// </summary>
    private bool IsRequiredSound(FieldInfo field) =>
        field.FieldType.IsAssignableTo(typeof(_Sc_audioEvent))
        && nullability.Create(field).ReadState == NullabilityState.NotNull;
}

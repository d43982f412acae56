namespace Korvan.Tools;

/// <summary>Looks for one kind of mistake in one built entity. Implementing this adds the check to <see cref="TreePass"/>.</summary>
public interface ITreeCheck
{
    /// <summary>No hook has run on the entity, so it is as its template left it.</summary>
    IEnumerable<string> ProblemsOf(Entity entity);
}

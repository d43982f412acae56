namespace Korvan.Game;

/// <summary>A launch component that makes new objects and tells them who launched them.</summary>
public abstract class MakingLaunch : TunedLaunch
{
    protected Entity characterParent => Entity.Parent!;

    protected Entity playerParent => characterParent.Parent!;

    protected Entity Make(Template template, Vector2 position) => Introduce(template.Spawn(position));

    protected Entity Introduce(Entity made)
    {
        made.Get<_Sc_abilityGetInfo>()?.getPlayerInfo(characterParent, playerParent);
        return made;
    }

    /// <summary>Makes an object at the player, unless the player, and not just a shot in orbit, already carries one.</summary>
    protected T? MakeUnlessCarried<T>(Template template, Vector2 offset)
        where T : Component =>
        playerParent.GetAllInChildren<T>().Exists(carried => carried.Entity.Parent == playerParent)
            ? null
            : Make(template, playerParent.Position + offset).Require<T>();
}

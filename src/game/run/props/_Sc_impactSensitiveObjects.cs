namespace Korvan.Game;

/// <summary>Makes the dungeon's light props sway in the shock wave of a body switch.</summary>
public sealed class _Sc_impactSensitiveObjects : Component
{
    public string tagToDetect = Tags.ImpactProp;

    private readonly List<_Sc_ImpactSensitiveObjectAnim> objectList = [];
    private Entity? Player;

    public void createList()
    {
        Player = ThePlayer.Hub.Entity;
        objectList.Clear();
        objectList.AddRange(
            Scene
                .AllByTag(tagToDetect)
                .Select(prop => prop.Get<_Sc_ImpactSensitiveObjectAnim>())
                .OfType<_Sc_ImpactSensitiveObjectAnim>()
        );
    }

    public void LaunchListReaction()
    {
        if (Player == null)
            return;
        foreach (var prop in objectList)
        {
            if (prop == null || !prop.Entity.ActiveInScene || prop.isPlayingHit)
                continue;
            float size = prop.Entity.LocalScale.Y;
            prop.Entity.LocalScale = new Vector2(prop.Position.X < Player.Position.X ? -size : size, size);
            prop.SetState(_Sc_ImpactSensitiveObjectAnim.Hit);
        }
    }
}

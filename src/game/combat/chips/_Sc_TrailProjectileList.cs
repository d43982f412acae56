namespace Korvan.Game;

/// <summary>The standing shots of the player's fields. Beyond a cap, a new one ends the oldest.</summary>
public sealed class _Sc_TrailProjectileList : Singleton<_Sc_TrailProjectileList>
{
    public int maxProj = 1;

    public readonly List<Entity> fieldProjs = [];

    public void checkList(Entity newProj)
    {
        if (fieldProjs.Count >= maxProj)
        {
            var oldest = fieldProjs[0].Require<_Sc_pistolBullet>();
            fieldProjs.RemoveAt(0);
            oldest.isTrailBullet = false;
            if (!oldest.isDying)
                oldest.DestroyProjectile(0, fromEnm: false);
        }
        fieldProjs.Add(newProj);
    }

    public void removeBullet(Entity oldProj) => fieldProjs.Remove(oldProj);
}

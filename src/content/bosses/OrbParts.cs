namespace Korvan.Content;

/// <summary>The pieces of the shots and hazards that fire or shine by themselves.</summary>
public static class OrbParts
{
    /// <summary>Makes the root an enemy's shot that wears a picture of its own, which may spin.</summary>
    public static _Sc_pistolBullet AsBossShot(this Entity root, string picture, float radius, float spin = 0)
    {
        var shot = root.AsEnemyShot(radius);
        shot.OwnLook().Picturing(picture, radius, spin);
        return shot;
    }

    public static Entity Picturing(this Entity look, string picture, float radius, float spin = 0)
    {
        look.Glow(FxColor.Hostile, 6 * radius, SortingLayer.FX)
            .Add(
                new SpriteRenderer
                {
                    Sprite = Art.Sprite(picture),
                    SortingLayer = SortingLayer.Alerts,
                    SortingOrder = 1,
                }
            );
        if (spin != 0)
            look.Add(new _Sc_RotateParticles { speed = spin });
        return look;
    }

    /// <summary>Mounts a gun on something that is no enemy, with its muzzles around a hub.</summary>
    public static _Sc_attkEnnemy AddLooseGun(this Entity holder, Volley volley, Entity? hub = null, float reach = 1.5f)
    {
        var gun = volley.Mount(holder, hub ?? holder, reach);
        (gun.isInanimatedObject, gun.useMuzzle) = (true, false);
        volley.Tune?.Invoke(gun);
        return gun;
    }
}

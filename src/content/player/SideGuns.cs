namespace Korvan.Content;

/// <summary>The hidden guns that passives fire.</summary>
public static class SideGuns
{
    private const int Shots = 5;

    /// <summary>Shares a full circle of shots out among the guns at these places.</summary>
    public static void AddRingOfGuns(this Entity body, float damage, float range, params ReadOnlySpan<ChildPath> places)
    {
        var gap = 360f / (places.Length * Shots);
        for (var i = 0; i < places.Length; i++)
        {
            var gun = body.Ensure(places[i], "Side gun");
            gun.LocalAngle = i * Shots * gap;
            gun.Add(
                new _Sc_LdoAllyShoot
                {
                    spawnPoint = Muzzle(gun, 0),
                    spawnPointUp = Muzzle(gun, gap),
                    spawnPointDown = Muzzle(gun, -gap),
                    spawnPointUp2 = Muzzle(gun, 2 * gap),
                    spawnPointDown2 = Muzzle(gun, -2 * gap),
                    bulletNumber = Shots,
                    damage = damage,
                    speed = Balance.Weapons.Starter.Speed,
                    lifetime = range / Balance.Weapons.Starter.Speed,
                    destroyOnEnemy = true,
                }
            );
        }
    }

    private static Entity Muzzle(Entity gun, float angle)
    {
        var muzzle = gun.AddChild("Muzzle", Maths.Direction(angle));
        muzzle.LocalAngle = angle;
        return muzzle;
    }
}

namespace Korvan.Game;

/// <summary>Finds the guns of an object by their id.</summary>
public static class Guns
{
    /// <summary>Of several with the same id, the last.</summary>
    public static _Sc_attkEnnemy? FindGun(this Entity holder, int attackID)
    {
        var components = holder.Components;
        for (int i = components.Length - 1; i >= 0; i--)
        {
            if (components[i] is _Sc_attkEnnemy gun && gun.attackID == attackID)
                return gun;
        }
        return null;
    }
}

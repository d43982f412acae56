namespace Korvan.Game;

/// <summary>Throws off a number for each hit on its owner.</summary>
public sealed class _Sc_damageDisplay : Component
{
    public const int Normal = 0;
    public const int Dot = 1;
    public const int Stun = 2;
    public const int Critical = 3;

    /// <summary>What a poison or a wound takes by itself is told in small figures.</summary>
    private const float TickScale = 0.8f;

    public Color normalColor = Color.White;
    public Color dotColor = new(0, 1, 0);
    public Color stunColor = new(0, 0, 1);
    public Color critColor = new(1, 235 / 255f, 4 / 255f);
    public Color chirColor = new(1, 0, 0);
    public float xOffset = 3;
    public float yOffset = 3;

    public void instantiateTextDamage(float damageToSend, int type, bool crit, bool isChirurgical, bool isTick = false)
    {
        if (Sc_Cerveau.instance._sc_piloteHealth.isDead)
            return;
        if (Pools.Place<_Sc_textSize>(PoolTags.TextDamagePooler, Position, 0) is not { } number)
            return;

        number._sc_randomPosition.xOffsetRange = xOffset;
        number._sc_randomPosition.yOffsetRange = yOffset;
        number.Source = Entity;
        number.activate();
        number.changeSize(damageToSend, crit);
        if (isTick)
            number.Entity.LocalScale = new(TickScale);
        number.Tell((int)damageToSend);
        number.textChild.Color = isChirurgical ? chirColor : ColorOf(type) ?? number.textChild.Color;
    }

    private Color? ColorOf(int type) =>
        type switch
        {
            Normal => normalColor,
            Dot => dotColor,
            Stun => stunColor,
            Critical => critColor,
            _ => null,
        };
}

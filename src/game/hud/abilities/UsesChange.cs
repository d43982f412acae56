namespace Korvan.Game;

/// <summary>Which way an ability's count of uses goes. Spending also starts the cooldown.</summary>
public enum UsesChange
{
    Spent,
    Gained,
}

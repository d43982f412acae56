namespace Korvan.Game;

/// <summary>The sniper's animation states: its dashes, its long shot and its pistol.</summary>
public sealed class _Sc_SniperAnimator()
    : StateDriver(
        "idle",
        "walk",
        "dashBackS",
        "dashBackL",
        "dashFrontS",
        "dashFrontL",
        "snipeS",
        "snipeL",
        "snipeSh",
        "snipeR",
        "pistoS",
        "pistoL",
        "pistoR",
        "stun"
    );

/*
 * Replaces the sprite's whole colour, so a newColor that was left unset applies Color.Clear.
 */
namespace Korvan.Game;

/// <summary>Colours a sprite.</summary>
public sealed class BDT_changeSpriteColor : AiAction
{
    public SpriteRenderer aimSrpite = null!;
    public Color newColor = Color.Clear;

    protected override void Act() => aimSrpite.Color = newColor;
}

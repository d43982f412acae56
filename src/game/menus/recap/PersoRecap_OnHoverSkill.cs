namespace Korvan.Game;

/// <summary>Shows what a learnt passive does.</summary>
public sealed class PersoRecap_OnHoverSkill : Pointable
{
    public Vector2 offsetPopUp;

    /// <summary>The passive's place in the order of learning.</summary>
    public int index;

    private Entity? tooltipObject;

    public override void OnSelect()
    {
        var recap = PersoRecapScreen.instance;
        if (recap.PassiveDatas.ElementAtOrDefault(index) is not { } passive)
            return;
        if (recap.skillTooltipObject == null)
            recap.skillTooltipObject = recap.tooltipPrefab.Spawn(recap.PassifToolTipParent);
        tooltipObject = recap.skillTooltipObject;
        tooltipObject.Position = Position + offsetPopUp * Canvas.ScreenScale;

        var card = tooltipObject.Require<InfoCard>();
        card.Show(passive.passiveName, passive.passiveDescription, passive.passiveSprite);
        card.Backdrop!.Color = passive.branch switch
        {
            Passive.SurvivalBranch => recap.survivalistColor,
            Passive.AttackBranch => recap.soldierColor,
            _ => recap.scientistColor,
        };
        tooltipObject.Active = true;
    }

    public override void OnDeselect() => disableToolTip();

    public void disableToolTip()
    {
        if (tooltipObject != null)
            tooltipObject.Active = false;
    }
}

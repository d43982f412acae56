namespace Korvan.Content;

/// <summary>Turns a hero's rig to its side, front or back view by the aim or the dash, and keeps its shadow under it.</summary>
public sealed class HeroPose : Component
{
    /// <summary>The sine of the aim beyond which the side view gives way.</summary>
    private const float TurnsAt = 0.8f;

    /// <summary>How much further the aim must come back, so that the view does not flicker at the border.</summary>
    private const float Stickiness = 0.08f;

    private Rig figure = null!;
    private Rig gun = null!;

    public required Entity Shadow { get; init; }

    protected override void OnCreated()
    {
        figure = Entity[BodyLayout.Skeleton].Require<Rig>();
        gun = Entity[BodyLayout.GunSkeleton].Require<Rig>();
    }

    protected override void OnLateFrame()
    {
        var hub = Sc_Cerveau.instance;
        Shadow.Active = hub.goList[hub.sc_switch.charActif] == Entity;
        figure.View = ViewOf(hub);
        gun.Renderer.SortingOrder = figure.View == RigView.Back ? -1 : 1;
    }

    private RigView ViewOf(Sc_Cerveau hub)
    {
        var state = hub.sc_anim;
        if (state.death || state.enterKorvan)
            return RigView.Side;
        if (state.spawn || state.win || hub._sc_energieRobot.inShieldAction)
            return RigView.Front;
        var rise = (hub.sc_dash.dashing ? hub.sc_dash.dashDirection : Entity[BodyLayout.Gun].Right).Y;
        if (MathF.Abs(rise) < (figure.View == RigView.Side ? TurnsAt : TurnsAt - Stickiness))
            return RigView.Side;
        return rise > 0 ? RigView.Back : RigView.Front;
    }
}

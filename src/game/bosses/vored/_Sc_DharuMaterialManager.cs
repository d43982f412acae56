namespace Korvan.Game;

/// <summary>Brightens and darkens either of Vored's bodies along a curve.</summary>
public sealed class _Sc_DharuMaterialManager : Component
{
    /// <summary>The bodies' renderers. By default, the first body is below the skeleton holder and the second below that.</summary>
    public Renderer p1Mesh = null!;
    public Renderer p2Mesh = null!;
    public Color p1baseColor = Color.White;
    public Color p2baseColor = Color.White;
    public float p1baseIntensityValue;
    public float p2baseIntensityValue;
    public float speed;
    public Curve brightenP1 = null!;
    public Curve darkenP1 = null!;
    public Curve brightenP2 = null!;
    public Curve darkenP2 = null!;
    public float maxTime = 1;

    private readonly Emission p1Mat = new();
    private readonly Emission p2Mat = new();
    private bool canRun;
    private float currentTime;
    private bool onPhase2;
    private bool brighten;

    public void setDefaultMaterial()
    {
        (canRun, currentTime) = (false, 0);
        (p1Mat.Color, p1Mat.Power) = (p1baseColor, p1baseIntensityValue);
        (p2Mat.Color, p2Mat.Power) = (p2baseColor, p2baseIntensityValue);
    }

    /// <summary>A request during a running glow goes on from the same time, on its own curve.</summary>
    public void SetIntensity(bool phase2, bool high) => (onPhase2, brighten, canRun) = (phase2, high, true);

    protected override void OnCreated()
    {
        p1Mesh ??= Entity.Skeleton(disjointed: true).Require<Rig>().Renderer;
        p2Mesh ??= Entity.Skeleton(disjointed: true)[0].Require<Rig>().Renderer;
        (p1Mesh.Emission, p2Mesh.Emission) = (p1Mat, p2Mat);
        setDefaultMaterial();
    }

    protected override void OnFrame()
    {
        if (!canRun)
            return;
        currentTime += speed * Time.Delta;
        if (onPhase2)
            p2Mat.Power = (brighten ? brightenP2 : darkenP2).Evaluate(currentTime);
        else
            p1Mat.Power = (brighten ? brightenP1 : darkenP1).Evaluate(currentTime);
        if (currentTime >= maxTime)
            (canRun, currentTime) = (false, 0);
    }
}

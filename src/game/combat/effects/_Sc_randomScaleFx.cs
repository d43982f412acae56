namespace Korvan.Game;

/// <summary>Gives a mark a random size and angle.</summary>
public sealed class _Sc_randomScaleFx : Component
{
    public bool scale = true;
    public float minScale = 1;
    public float maxScale = 1;
    public bool rotate = true;
    public float minRot;
    public float maxRot;

    /// <summary>Draws anew, and counts the mark among the explosions' impacts.</summary>
    public void manualStart()
    {
        Draw();
        if (_Sc_ExplosionImpactsList.Exists)
            _Sc_ExplosionImpactsList.instance.updateList(this, add: true);
    }

    protected override void OnStart() => Draw();

    private void Draw()
    {
        if (scale)
            Entity.LocalScale = new(Rng.Visual.Range(minScale, maxScale));
        if (rotate)
            Entity.Angle = Rng.Visual.Range(minRot, maxRot);
    }
}

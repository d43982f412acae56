namespace Korvan.Game;

/// <summary>The black bars, backdrops and text that frame a death or a victory.</summary>
public sealed class _Sc_deathCanvasManager : Singleton<_Sc_deathCanvasManager>
{
    private Entity barreHaut => Entity[0];

    private Entity barreBas => Entity[1];

    private Entity fondNoir => Entity[2];

    private Entity gameOverText => Entity[3];

    private Entity fondNoirVictory => Entity[4];

    private Animator barreHautAnimator => barreHaut.Require<Animator>();

    private Animator barreBasAnimator => barreBas.Require<Animator>();

    public void enableBarres() => barreHaut.Active = barreBas.Active = fondNoir.Active = true;

    public void disableBarres() => barreHaut.Active = barreBas.Active = fondNoir.Active = false;

    public void closeBarres()
    {
        barreHautAnimator.SetBool("close", true);
        barreBasAnimator.SetBool("close", true);
    }

    public void enableText() => gameOverText.Active = true;

    public void disableText() => gameOverText.Active = false;

    public void enableFondNoirVictory() => fondNoirVictory.Active = true;

    public void disableFondNoirVictory() => fondNoirVictory.Active = false;
}

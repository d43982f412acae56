namespace Korvan.Game;

/// <summary>An earlier ability slot, with one cooldown that drains for the pilot and one that fills for the Korvan.</summary>
public sealed class _Sc_capaciteHUD : WidgetDriver
{
    public const int StartCooldown = 1;
    public const int EndCooldown = 2;

    public Image pictoCapacite = null!;
    public Image pictoEmptyCapacite = null!;

    /// <summary>Each fill has the light that blinks as its child 0.</summary>
    public Image pictoCoolDownCapacite = null!;
    public Image pictoCoolDownCapacite2 = null!;
    public Label textUtilisations = null!;
    public Image capaciteRarityBg = null!;
    public float sizeMultiplier = 1;
    public float scaleTime;
    public Color textbaseColor;
    public Color textFewUsesColor;

    public int utilisationsCapacite;

    private bool startCdCapacite;
    private bool startCdCapacite2;

    private float cooldownCapacite;
    private float cooldownCapacite2;
    private float timerCapacite;
    private float timerCapacite2;
    private Color originalColor;
    private Sequence fewUsesPulse;

    public void resetUi()
    {
        ShowPicture(picto: null);
        ShowFillOf(0);
        startCdCapacite = false;
        resetCD(0);
        capaciteRarityBg.Color = originalColor;
    }

    public void resetCD(int charID)
    {
        if (charID == 0)
            pictoCoolDownCapacite.Fill = timerCapacite = 0;
        else if (charID == 1)
            pictoCoolDownCapacite2.Fill = timerCapacite2 = 0;
    }

    public void attributeStats(Sprite? picto, float coolDown, int utilisations, int startCd, int ID, Color rarity)
    {
        ShowFillOf(ID);
        ref bool runs = ref ID == 0 ? ref startCdCapacite : ref startCdCapacite2;
        if (startCd is StartCooldown or EndCooldown)
            runs = startCd == StartCooldown;
        if (ID == 0)
            timerCapacite = cooldownCapacite = coolDown;
        else
            cooldownCapacite2 = coolDown;
        if (ID == 0 && startCd == EndCooldown)
            myAnimator.SetBool("CtReady", true);

        capaciteRarityBg.Color = rarity;
        ShowUses(utilisations);
        ShowPicture(picto);
        if (picto == null)
            pictoCoolDownCapacite.Fill = 0;
    }

    public void launchAnim()
    {
        myAnimator.SetBool("CtReady", false);
        this.Pulse(myAnimator, "usedCt", Wait.Seconds(0.3f));
    }

    protected override void OnStart()
    {
        originalColor = capaciteRarityBg.Color;
        if (pictoCapacite.Sprite != null)
            return;
        ShowPicture(picto: null);
        ShowFillOf(0);
    }

    protected override void OnFrame()
    {
        if (startCdCapacite)
            DrainPilotFill();
        if (startCdCapacite2)
            RaiseKorvanFill();
    }

    private void DrainPilotFill()
    {
        timerCapacite -= Time.Delta;
        pictoCoolDownCapacite.Fill = timerCapacite > 0 ? timerCapacite / cooldownCapacite : 0;
        if (timerCapacite > 0)
            return;
        startCdCapacite = false;
        myAnimator.SetBool("CtReady", true);
        Run(ReadyBlink.Of(pictoCoolDownCapacite.Entity[0]));
    }

    private void RaiseKorvanFill()
    {
        timerCapacite2 += Time.Delta;
        pictoCoolDownCapacite2.Fill = timerCapacite2 / cooldownCapacite2;
        if (timerCapacite2 < cooldownCapacite2)
            return;
        (startCdCapacite2, timerCapacite2) = (false, 0);
        Run(ReadyBlink.Of(pictoCoolDownCapacite2.Entity[0]));
    }

    private void ShowFillOf(int body) =>
        (pictoCoolDownCapacite.Enabled, pictoCoolDownCapacite2.Enabled) = (body == 0, body != 0);

    private void ShowPicture(Sprite? picto)
    {
        pictoCapacite.Sprite = picto;
        pictoCapacite.Enabled = textUtilisations.Enabled = picto != null;
        pictoEmptyCapacite.Enabled = picto == null;
    }

    private void ShowUses(int uses)
    {
        textUtilisations.Text = $"{utilisationsCapacite = uses}";
        textUtilisations.Color = uses == 1 ? textFewUsesColor : textbaseColor;
        fewUsesPulse.Stop();
        Tweens.Kill(textUtilisations.Entity);
        textUtilisations.Entity.LocalScale = Vector2.One;
        if (uses == 1)
            fewUsesPulse = Run(PulseUses());
    }

    private IEnumerator<Wait> PulseUses()
    {
        for (bool swells = true; ; swells = !swells)
        {
            textUtilisations.Entity.ScaleTo(new(swells ? sizeMultiplier : 1), scaleTime);
            yield return Wait.Seconds(scaleTime);
        }
    }
}

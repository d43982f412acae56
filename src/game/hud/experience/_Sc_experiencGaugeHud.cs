namespace Korvan.Game;

/// <summary>The experience gauge. It trails the real count, and asks for the passive menu when it fills a level.</summary>
public sealed class _Sc_experiencGaugeHud : SingleWidget<_Sc_experiencGaugeHud>
{
    private const string RestingState = "BigExperienceGaugeIdleVide";

    public UiGroup mainParent = null!;
    public Image gaugeFill = null!;

    /// <summary>Marks where the pending gain will end.</summary>
    public Image gaugeRemnant = null!;
    public Label currentLevelText = null!;
    public Animator levelUpTextAnimator = null!;
    public Entity availableSkillPoints = null!;

    /// <summary>When set, the gauge also keeps the portrait's level up to date.</summary>
    public Label? portraitlevelText;
    public float speedRange;
    public float lowSpeed;
    public float highSpeed;
    public bool isTheBigOne;
    public float delayDisapear;
    public float experienceCurrent;
    public float experienceMax;

    private readonly Queue<float> comingRequirements = [];
    private float lastExperienceCurrent;
    private float experienceGain;
    private float increaseSpeed;
    private bool canIncrease;
    private bool canLvlUp;
    private bool candisappear;
    private Sequence closing;

    private float Target => lastExperienceCurrent + experienceGain;

    public void setGauge(float xpToReach)
    {
        mainParent.Alpha = 1;
        myAnimator.Enabled = true;
        myAnimator.Play(RestingState);
        levelUpTextAnimator.SetBool("levelUp", false);
        checkSkills();

        experienceGain += xpToReach;
        canLvlUp = true;
        increaseSpeed = experienceGain - experienceCurrent > speedRange ? highSpeed : lowSpeed;
        gaugeRemnant.Fill = Target / experienceMax;

        closing.Stop();
        myAnimator.SetOnly("open", "open", "close");
        RunAfter(1, () => canIncrease = true);
    }

    /// <summary>Notes the size of a level that has been reached and that the fill has still to get to.</summary>
    public void Expect(float requirement) => comingRequirements.Enqueue(requirement);

    public void skills(int skillPoints) => availableSkillPoints.Active = skillPoints > 0;

    public void checkSkills() => skills(_Sc_playerPassiveStats.availableSkillPoints);

    public void setMax(float maxXp) => experienceMax = maxXp;

    public void leveledUp()
    {
        if (!canLvlUp)
            return;
        var experience = Sc_Cerveau.instance._sc_playerExperience;
        experience.playLevelUpEndSound();
        ShowLevel(_Sc_playerExperience.CurrentLevel);

        float excessToStack = Math.Max(Target - experienceMax, 0);
        experienceMax = comingRequirements.TryDequeue(out float next) ? next : PlayerXP.GetNextRequiredXP();
        StartLevelWith(excessToStack);
        Run(experience.forceLevelUp());
    }

    /// <summary>Goes back to an empty first level.</summary>
    public void Empty()
    {
        StopAll();
        canLvlUp = candisappear = false;
        comingRequirements.Clear();
        StartLevelWith(0);
        ShowLevel(1);
        skills(0);
    }

    /// <summary>Goes straight to the start of a level, dropping any fill that is under way.</summary>
    public void JumpToLevel(int level, float requirement)
    {
        comingRequirements.Clear();
        setMax(requirement);
        StartLevelWith(0);
        ShowLevel(level);
        checkSkills();
    }

    /// <summary>Hides the gauge until the next gain.</summary>
    public void PutAway()
    {
        mainParent.Alpha = 0;
        myAnimator.Play(RestingState);
        myAnimator.Enabled = false;
    }

    public void resetUi()
    {
        Empty();
        Require<UiGroup>().Alpha = 0;
        PutAway();
    }

    protected override void OnStart()
    {
        ShowLevel(_Sc_playerExperience.CurrentLevel);
        gaugeRemnant.Fill = 0;
    }

    protected override void OnFrame()
    {
        if (canIncrease)
        {
            Advance();
        }
        else if (candisappear)
        {
            candisappear = false;
            closing = Run(Close());
        }
    }

    private void Advance()
    {
        candisappear = isTheBigOne;
        experienceCurrent = Math.Min(experienceCurrent + increaseSpeed * Time.Delta, Target);
        gaugeFill.Fill = experienceCurrent / experienceMax;
        if (experienceCurrent >= experienceMax)
        {
            canIncrease = false;
            this.Pulse(levelUpTextAnimator, "levelUp", Wait.Seconds(4));
            leveledUp();
        }
        else if (experienceCurrent >= Target)
        {
            canIncrease = false;
            lastExperienceCurrent = experienceCurrent;
            experienceGain = 0;
        }
    }

    private void StartLevelWith(float gain)
    {
        experienceCurrent = lastExperienceCurrent = 0;
        experienceGain = gain;
        canIncrease = gain > 0;
        gaugeFill.Fill = 0;
        gaugeRemnant.Fill = canIncrease ? gain / experienceMax : 0;
    }

    private IEnumerator<Wait> Close()
    {
        yield return Wait.Seconds(delayDisapear);
        myAnimator.SetOnly("close", "open", "close");
        yield return Wait.Seconds(1.1f);
        myAnimator.SetBool("close", false);
    }

    private void ShowLevel(int level)
    {
        currentLevelText.Text = $"{level}";
        if (portraitlevelText != null)
            _Sc_pilotPortrait.instance.ResetText($" {level}");
    }
}

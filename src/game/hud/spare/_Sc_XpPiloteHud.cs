namespace Korvan.Game;

/// <summary>An earlier experience gauge, which counts its own levels and skill points.</summary>
public sealed class _Sc_XpPiloteHud : Component
{
    public Image expGauge = null!;
    public Entity availableSkillPoints = null!;
    public Label currentLvltext = null!;
    public Entity levelUpText = null!;
    public float fillingSpeed;

    public int availableSkill;

    private bool canRun;
    private float currentExp;
    private float currentExpToReach;
    private float maxExp;
    private int currentLvl;
    private _Sc_playerExperience? _playerxp;

    public void newLevel(float current, float max, float surplus)
    {
        expGauge.Fill = currentExp = 0;
        maxExp = max;
        currentExpToReach = current + surplus;
        updateSkillPoints(1);
        levelUpText.Active = canRun = true;
    }

    public void updateExpGauge(float current, float max)
    {
        (currentExpToReach, maxExp) = (current, max);
        canRun |= current > currentExp;
    }

    public void updateSkillPoints(int level)
    {
        availableSkill += level;
        if (availableSkill > 0)
            availableSkillPoints.Active = true;
        currentLvltext.Text = $"{++currentLvl}";
    }

    public void takeOutSkillPoint(int quantity)
    {
        availableSkill -= quantity;
        availableSkillPoints.Active = availableSkill > 0;
        if (availableSkill > 0)
            return;
        _Sc_DisplayInputs.instance.UnDisplay();
        levelUpText.Active = false;
    }

    protected override void OnStart()
    {
        _playerxp = Scene.Find<_Sc_playerExperience>();
        currentLvltext.Text = "1";
    }

    protected override void OnFrame()
    {
        if (!canRun)
            return;
        if (currentExp < currentExpToReach)
        {
            currentExp += fillingSpeed * Time.Delta;
            expGauge.Fill = currentExp / maxExp;
        }
        if (currentExp >= maxExp)
        {
            canRun = false;
            if (_playerxp != null)
                newLevel(_playerxp.currentXp, _playerxp.requiredXp, _playerxp.xpSurplus);
        }
        else if (currentExp >= currentExpToReach)
        {
            currentExp = currentExpToReach;
            canRun = false;
        }
    }
}

namespace Korvan.Game;

/// <summary>An earlier bar for a body whose health is a number. It stays as it is for a body with hearts.</summary>
public sealed class _Sc_PlayerHealthHud : Component
{
    public Image playerHealthImage = null!;
    public Image playerPotentialHealthImage = null!;
    public Label currentLifeTextM = null!;
    public Label maxLifeTextM = null!;
    public Entity? warningIcon;
    public float dangerBarrier = 10;
    public int charaId;

    private _Sc_CharaHealthOpti? _accessCharaHealth;
    private int? healthInt;
    private int? maxHealthInt;

    public void SetCharaToObserve(int charID)
    {
        var body = charID == 0 ? PlayerLayout.Pilot : PlayerLayout.Korvan;
        _accessCharaHealth = Sc_Cerveau.Exists ? Sc_Cerveau.instance.Entity[body].Get<_Sc_CharaHealthOpti>() : null;
        OnFrame();
    }

    public void onHealthChanged() => DebugLOg();

    public void DebugLOg() => Log.Info($"Health of body {charaId}: {healthInt} of {maxHealthInt}");

    protected override void OnStart() => SetCharaToObserve(charaId);

    protected override void OnFrame()
    {
        if (_accessCharaHealth == null)
            return;
        var health = _accessCharaHealth;
        warningIcon?.Active = health.potentialHealth - health.currentHealth >= dangerBarrier;
        playerHealthImage.Fill = health.currentHealth / health.MaxHealth;
        playerPotentialHealthImage.Fill = health.potentialHealth / health.maxPotentialHealth;
        Write(currentLifeTextM, ref healthInt, (int)health.currentHealth);
        Write(maxLifeTextM, ref maxHealthInt, (int)health.MaxHealth);
    }

    private static void Write(Label label, ref int? shown, int value)
    {
        if (shown != value)
            label.Text = $"{shown = value}";
    }
}

namespace Korvan.Game;

/// <summary>Lights one of the gong's masks for each wave cleared.</summary>
public sealed class _Sc_S208AnimState() : MachineDriver("idle", "active01", "active02", "active03", "active04")
{
    public void setActiveAnim(int phase)
    {
        if (phase > 0)
            setstate(phase);
    }

    public void resetIdleBool() => RunAfter(0.75f, () => _animator!.SetBool("idle", true));
}

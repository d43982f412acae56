namespace Korvan.Game;

/// <summary>Drives an animator by one bool for each numbered state, of which one is true at a time.</summary>
/// <param name="parameters">The bools' names, in the order of the states' numbers.</param>
public abstract class StateDriver(params string[] parameters) : Component
{
    private const int NoState = -1;

    /// <summary>By default, the first on or below the driver's object.</summary>
    public Animator? _animator;

    public IReadOnlyList<string> Parameters => parameters;
    public int State { get; private set; } = NoState;

    public int NumberOf(string parameter) =>
        Array.IndexOf(parameters, parameter) is >= 0 and var state
            ? state
            : throw new ArgumentException($"There is no state named {parameter}.", nameof(parameter));

    /// <summary>A number outside the table changes nothing, and pushes the current state again.</summary>
    public virtual void setState(int state)
    {
        if (state >= 0 && state < parameters.Length)
            State = state;
        setanimator();
    }

    /// <summary>Forgets the state without telling the animator.</summary>
    public void setAllFalse() => State = NoState;

    public virtual void setanimator() => PushTo(_animator);

    protected void PushTo(Animator? animator)
    {
        if (animator == null)
            return;
        for (int i = 0; i < parameters.Length; i++)
            animator.SetBool(parameters[i], i == State);
    }

    protected void setState(string parameter) => setState(NumberOf(parameter));

    protected override void OnCreated() => _animator ??= Entity.GetInChildren<Animator>(includeInactive: true);
}

namespace Korvan.Game;

/// <summary>Keeps exactly one of an animator's flags raised.</summary>
public static class StateFlags
{
    /// <summary>A state with no flag changes nothing.</summary>
    public static void Raise(Animator animator, ReadOnlySpan<string> flags, int state)
    {
        if (state < 0 || state >= flags.Length)
            return;
        for (int i = 0; i < flags.Length; i++)
            animator.SetBool(flags[i], i == state);
    }
}

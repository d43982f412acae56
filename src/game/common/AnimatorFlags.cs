namespace Korvan.Game;

/// <summary>Ways of driving an animator through its bools.</summary>
public static class AnimatorFlags
{
    /// <summary>Sets one bool of a family and clears the others; null clears them all.</summary>
    public static void SetOnly(this Animator animator, string? chosen, params ReadOnlySpan<string> family)
    {
        foreach (string flag in family)
            animator.SetBool(flag, flag == chosen);
    }

    /// <summary>Sets a bool and clears it after a wait, which belongs to <paramref name="owner"/>.</summary>
    public static void Pulse(this Component owner, Animator animator, string flag, Wait wait)
    {
        animator.SetBool(flag, true);
        owner.RunAfter(wait, () => animator.SetBool(flag, false));
    }
}

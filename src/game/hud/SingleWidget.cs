namespace Korvan.Game;

/// <summary>A widget of which there is one, with an animator beside it.</summary>
public abstract class SingleWidget<T> : Singleton<T>
    where T : SingleWidget<T>
{
    public Animator myAnimator => field ??= Require<Animator>();
}

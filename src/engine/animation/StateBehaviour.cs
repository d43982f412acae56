namespace Korvan.Engine;

/// <summary>Code attached to an animator state. Every animator makes its own copy.</summary>
public abstract class StateBehaviour
{
    public virtual void OnEnter(Animator animator) { }

    public virtual void OnExit(Animator animator) { }
}

namespace Korvan.Engine;

/// <summary>One state of a controller: what it plays, and the ways out of it.</summary>
public sealed class AnimatorState
{
    private readonly AnimatorController controller;

    internal AnimatorState(AnimatorController controller, string name)
    {
        this.controller = controller;
        Name = name;
    }

    public string Name { get; }

    public Clip? Clip { get; private set; }

    /// <summary>The clip that the animator's rig plays in this state.</summary>
    public string? RigClip { get; private set; }

    public float Speed { get; private set; } = 1;

    internal bool? RigLoop { get; private set; }
    internal List<Transition> Transitions { get; } = [];
    internal List<Func<StateBehaviour>> Behaviours { get; } = [];
    internal Action<Animator>? Entered { get; private set; }

    public AnimatorState Plays(Clip clip, float speed = 1)
    {
        (Clip, Speed) = (clip, speed);
        return this;
    }

    /// <summary>Plays a clip of the rig on or below the animator's object; by default it loops if its move does.</summary>
    public AnimatorState Plays(string rigClip, bool? loop = null, float speed = 1)
    {
        (RigClip, RigLoop, Speed) = (rigClip, loop, speed);
        return this;
    }

    /// <summary>Leaves for <paramref name="target"/> as soon as the conditions hold.</summary>
    public AnimatorState To(string target, params When[] conditions)
    {
        Transitions.Add(controller.Declare(target, conditions, afterClip: false));
        return this;
    }

    /// <summary>Leaves for <paramref name="target"/> once the clip has finished and the conditions hold.</summary>
    public AnimatorState Then(string target, params When[] conditions)
    {
        Transitions.Add(controller.Declare(target, conditions, afterClip: true));
        return this;
    }

    public AnimatorState With(Func<StateBehaviour> behaviour)
    {
        Behaviours.Add(behaviour);
        return this;
    }

    public AnimatorState OnEnter(Action<Animator> call)
    {
        Entered += call;
        return this;
    }
}

namespace Korvan.Engine;

public sealed partial class Animator
{
    private const float BeforeStart = -1;

    private void Advance(Playhead playhead, float seconds)
    {
        if (playhead.Shown is not { } first)
            return;
        if (first != playhead.Current || playhead.Requested != null)
            Enter(playhead, first, playhead.Time);
        if (playhead.Current is { } current && NextTransition(playhead, current) is { } transition)
        {
            // The state being left still shows its pose, so that one passed straight through leaves its mark.
            if (!playhead.Settled && playhead.Weight > 0)
                current.Clip?.Apply(playhead.Time);
            playhead.Taken = transition;
            var next =
                playhead.Layer.Find(transition.Target)
                ?? throw new InvalidOperationException(
                    $"A transition leads to '{transition.Target}', which is not a state"
                );
            Enter(playhead, next, 0);
        }
        if (playhead.Current is not { } state || playhead.Requested != null)
            return;

        var from = playhead.EventsUpTo;
        var time = playhead.EventsUpTo = playhead.Time += seconds * state.Speed;
        if (state.Clip is not { } clip || playhead.Weight <= 0)
            return;
        clip.Apply(time);
        playhead.Settled = true;
        clip.RaiseEvents(from, time);
    }

    private Transition? NextTransition(Playhead playhead, AnimatorState current)
    {
        foreach (var transition in playhead.Layer.FromAnyState)
        {
            if ((transition.Target != current.Name || HasTrigger(transition)) && Holds(transition))
                return transition;
        }
        foreach (var transition in current.Transitions)
        {
            if (Holds(transition) && (!transition.AfterClip || HasFinished(playhead, current, transition)))
                return transition;
        }
        return null;
    }

    /// <summary>A loop may be left at any time on a condition, and after one pass without one.</summary>
    private bool HasFinished(Playhead playhead, AnimatorState state, Transition transition)
    {
        var loops = state.Clip?.Loop ?? state.RigLoop ?? RigClipOf(state)?.Loop ?? false;
        return (loops && transition.Conditions.Length > 0) || playhead.Time >= LengthOf(state);
    }

    private float LengthOf(AnimatorState state) => state.Clip?.Length ?? RigClipOf(state)?.Duration ?? 0;

    private RigClip? RigClipOf(AnimatorState state) => state.RigClip == null ? null : Rig?.FindClip(state.RigClip);

    private bool Holds(Transition transition)
    {
        foreach (var condition in transition.Conditions)
        {
            if (GetInt(condition.Parameter) == condition.Value != condition.Equal)
                return false;
        }
        return true;
    }

    private static bool HasTrigger(Transition transition) =>
        Array.Exists(transition.Conditions, static condition => condition.Kind == ParameterKind.Trigger);

    /// <summary>Runs after all layers, so that one trigger can move several.</summary>
    private void UseUpTriggers(Playhead playhead)
    {
        if (playhead.Taken == null)
            return;
        foreach (var condition in playhead.Taken.Conditions)
        {
            if (condition.Kind == ParameterKind.Trigger)
                ResetTrigger(condition.Parameter);
        }
        playhead.Taken = null;
    }

    private void Enter(Playhead playhead, AnimatorState state, float time)
    {
        var left = playhead.Current;
        (playhead.Current, playhead.Requested, playhead.Time, playhead.Settled) = (state, null, time, false);
        playhead.EventsUpTo = time > 0 ? time : BeforeStart;
        if (left != null)
        {
            foreach (var behaviour in BehavioursOf(left))
                behaviour.OnExit(this);
        }
        // A state with a keyed clip leaves the rig alone unless that knows the name too.
        if (state.RigClip != null && Rig is { } target && (state.Clip == null || RigClipOf(state) != null))
            target.Play(state.RigClip, state.RigLoop, state.Speed, time);
        foreach (var behaviour in BehavioursOf(state))
            behaviour.OnEnter(this);
        state.Entered?.Invoke(this);
    }

    private StateBehaviour[] BehavioursOf(AnimatorState state)
    {
        if (state.Behaviours.Count == 0)
            return [];
        if (!behaviours.TryGetValue(state, out var own))
            behaviours[state] = own = [.. state.Behaviours.Select(make => make())];
        return own;
    }

    /// <summary>Where one layer stands.</summary>
    private sealed class Playhead(AnimatorLayer layer)
    {
        public AnimatorLayer Layer => layer;
        public AnimatorState? Current { get; set; }
        public AnimatorState? Requested { get; set; }
        public Transition? Taken { get; set; }
        public float Weight { get; set; } = layer.Weight;
        public float Time { get; set; }
        public float EventsUpTo { get; set; }

        /// <summary>Whether the current state's clip has been written at least once.</summary>
        public bool Settled { get; set; }

        /// <summary>The state that callers see, which is known before the update that enters it.</summary>
        public AnimatorState? Shown => Requested ?? Current ?? (layer.States.Count > 0 ? layer.States[0] : null);

        public void Reset() => (Current, Requested, Taken, Time, Weight) = (null, null, null, 0, layer.Weight);
    }
}

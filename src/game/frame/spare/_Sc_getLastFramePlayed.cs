namespace Korvan.Game;

/// <summary>Remembers how far the rig's clip had played when its state was left.</summary>
public sealed class _Sc_getLastFramePlayed : StateBehaviour
{
    public float currentTime { get; private set; }

    public override void OnExit(Animator animator)
    {
        if (animator.Get<Rig>()?.Track is { Clip: not null } track)
            currentTime = track.Time;
    }
}

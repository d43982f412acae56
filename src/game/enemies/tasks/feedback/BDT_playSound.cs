/*
 * Starts a sound at the enemy's position and then, if a holder comes back, lists it with the death
 * handler or positions it, as the flags ask.
 */
namespace Korvan.Game;

/// <summary>Plays a sound at the enemy.</summary>
public sealed class BDT_playSound : AiAction
{
    public _Sc_simpleAudioEvent? soundToPlay;
    public float lifetime = _Sc_audioHolder.DefaultLifetime;

    /// <summary>The enemy's death can cut it.</summary>
    public bool addToSoundList;
    public bool useSoundDistance;
    public bool setPos;

    /// <summary>Plays at <see cref="modSpeed"/>.</summary>
    public bool hasSpacialsound;
    public float modSpeed = 1;

    protected override void Act()
    {
        if (
            _Sc_UiSoundsPlayer.Play(soundToPlay, Owner.Position, lifetime, useSoundDistance, hasSpacialsound, modSpeed)
            is not { } holder
        )
            return;
        // BDT_stopSoundOnDeath cuts sounds through this same list, unless it finds one on the
        // owner itself; without a handler or list the sound plays on unlisted.
        if (addToSoundList)
            Owner.Find(EnemyLayout.DeathHandler)?.Get<_Sc_enemySoundList>()?.Add(holder);
        if (setPos)
            holder.setTransform(Owner.Position);
    }
}

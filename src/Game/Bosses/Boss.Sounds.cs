/*
 * Plays the boss's sounds through his Audio source. Most methods hand one array of clips to
 * PlayAny, which picks a clip by luck, while PlayAbilitySound plays the very clip it is given.
 * Without a source nothing is heard.
 */
namespace App.Bosses;

public sealed partial class Boss
{
    /// <summary>The voice of a boss; of each kind one is taken by luck.</summary>
    public sealed class Sounds
    {
        public AudioClip[] Roars = [], Charges = [], Attacks = [], Magics = [], Castings = [], Deaths = [], Steps = [];
        public AudioClip[] EatingSounds = [], SpittingSounds = [];
    }

    public void PlayAttackSound() => PlayAny(sounds.Attacks);

    public void PlayRoarSound() => PlayAny(sounds.Roars);

    public void PlayMagicSound() => PlayAny(sounds.Magics);

    public void PlayMagicCastingSound() => PlayAny(sounds.Castings);

    public void PlayEatingSound() => PlayAny(sounds.EatingSounds);

    public void PlaySpittingSound() => PlayAny(sounds.SpittingSounds);

    /// <summary>Called by clips, as are the two below.</summary>
    public void PlayChargeSound() => PlayAny(sounds.Charges);

    public void PlayStepSound() => PlayAny(sounds.Steps);

    public void PlayAbilitySound(AudioClip clip) => Audio.OrNull()?.PlayOneShot(clip);

    void PlayAny(AudioClip[] clips)
    {
        // The arrays are empty by default, so a kind without clips stays silent and luck does not
        // have to draw from nothing.
        if (clips.Length > 0)
            Audio.OrNull()?.PlayOneShot(Chance.Of(clips));
    }
}

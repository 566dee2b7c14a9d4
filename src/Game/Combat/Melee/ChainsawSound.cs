/*
 * Blends two audio sources on the chainsaw's object, one for idling and one for cutting. OnCreated
 * builds both silent and aims at the idle volume; OnFrame then follows the holder's attack state,
 * and each change of it sets new target volumes that both sources glide towards.
 */
namespace App.Butcher;

/// <summary>The motor of a chainsaw: it idles, and screams while it cuts.</summary>
public sealed class ChainsawSound : Component
{
    const float MaxAudioDistance = 50;

    public AudioClip? AttackClip, IdleClip;
    public float IdleVolume = 0.6f, AttackVolume = 1;

    /// <summary>How fast each reaches its loudness.</summary>
    public float AttackFadeSpeed = 5, IdleFadeSpeed = 3;
    public float MinAudioDistance = 10;

    /// <summary>Each cut sounds a little higher or lower.</summary>
    public float AttackPitchVariation = 0.1f;

    AudioSource audioSourceAttack = null!, audioSourceIdle = null!;
    MeleeWeaponController? holder;
    /// <summary>
    /// Only ChainsawStart and ChainsawEnd set these, so a changed AttackVolume or IdleVolume counts
    /// from their next call.
    /// </summary>
    float target_attackVolume, target_idleVolume;
    bool isCutting;

    public void ChainsawStart()
    {
        (target_attackVolume, target_idleVolume) = (AttackVolume, 0);
        // With a variation of 0.1 the pitch lies between 0.9 and 1.1.
        audioSourceAttack.pitch = 1 + Chance.Range(-AttackPitchVariation, AttackPitchVariation);
        audioSourceAttack.Stop();
        audioSourceAttack.Play();
    }

    public void ChainsawEnd() => (target_attackVolume, target_idleVolume) = (0, IdleVolume);

    protected override void OnCreated()
    {
        holder = FindAbove<MeleeWeaponController>(includeInactive: true);
        audioSourceAttack = Motor(AttackClip);
        audioSourceIdle = Motor(IdleClip);
        audioSourceIdle.loop = audioSourceIdle.playOnEnable = true;
        audioSourceIdle.Play();
        ChainsawEnd();
    }

    protected override void OnFrame()
    {
        // Acts on a change only; otherwise the attack clip would restart in every frame of an
        // attack.
        if (holder.Exists() && holder.IsInAttackState != isCutting)
        {
            isCutting = !isCutting;
            if (isCutting)
                ChainsawStart();
            else
                ChainsawEnd();
        }
        // At speed 5 a frame of 0.02 seconds closes a tenth of the gap: 0, 0.1, 0.19 towards 1.
        audioSourceAttack.volume = Maths.Lerp(audioSourceAttack.volume, target_attackVolume, Time.Delta * AttackFadeSpeed);
        audioSourceIdle.volume = Maths.Lerp(audioSourceIdle.volume, target_idleVolume, Time.Delta * IdleFadeSpeed);
    }

    /// <summary>
    /// Reads MinAudioDistance once, so later changes don't reach the source.
    /// </summary>
    AudioSource Motor(AudioClip? clip)
    {
        var source = new AudioSource
        {
            clip = clip, volume = 0, spatialBlend = 1, minDistance = MinAudioDistance, maxDistance = MaxAudioDistance,
        };
        Object.Components.Add(source);
        return source;
    }
}

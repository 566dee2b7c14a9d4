/*
 * Plays an engine's sound while the camera is within maxRolloffDistance, and stops it beyond that
 * or when the component is disabled. OnCreated looks up the car and, unless the style is Simple,
 * makes four looping sources. Each frame OnFrame compares the distance, calls StartSound or
 * StopSound on a change, and then lets Follow set pitch and volume from the car's revs and
 * acceleration input. startedSound ties these together: nothing is mixed until StartSound has set
 * it.
 */
namespace App.Vehicles;

/// <summary>The sound of an engine, by its revs, while somebody is near enough to hear it.</summary>
public sealed class CarAudio : Component
{
    const float FullVolumeDistance = 5;

    public EngineAudioOptions engineSoundStyle = EngineAudioOptions.FourChannel;
    public AudioClip? lowAccelClip, lowDecelClip, highAccelClip, highDecelClip;
    public float pitchMultiplier = 1;

    /// <summary>At the lowest and the highest revs.</summary>
    public float lowPitchMin = 1, lowPitchMax = 6;
    public float highPitchMultiplier = 0.25f;

    /// <summary>Metres.</summary>
    public float maxRolloffDistance = 500;
    public float dopplerLevel = 1;
    public bool useDoppler = true;

    AudioSource? lowAccel, lowDecel, highAccel, highDecel;
    ISoundableCar? car;
    bool startedSound;

    protected override void OnCreated()
    {
        car = Find<ISoundableCar>();
        if (engineSoundStyle == EngineAudioOptions.Simple)
            return;
        highAccel = MakeSource(highAccelClip);
        lowAccel = MakeSource(lowAccelClip);
        lowDecel = MakeSource(lowDecelClip);
        highDecel = MakeSource(highDecelClip);
    }

    protected override void OnDisabled() => StopSound();

    protected override void OnFrame()
    {
        if (!ServiceLocator.GetCamera().Exists())
            return;
        // Squared on both sides, which spares a square root; 500 metres are compared as 250000.
        var distance = Vector3.DistanceSquared(ServiceLocator.GetCamera()!.Transform.Position, Transform.Position);
        if (startedSound && distance > maxRolloffDistance * maxRolloffDistance)
            StopSound();
        if (!startedSound && distance < maxRolloffDistance * maxRolloffDistance)
            StartSound();
        if (startedSound && car.Exists())
            Follow(car.GetRevs(), car.GetAccelerationInput());
    }

    /// <summary>
    /// The cap comes before pitchMultiplier: with the default range, revs of 1.2 would give 7 and
    /// are held at 6. High loops then play at a quarter of that pitch.
    /// </summary>
    void Follow(float revs, float acceleration)
    {
        var pitch = MathF.Min(lowPitchMax, Maths.LerpUnclamped(lowPitchMin, lowPitchMax, revs)) * pitchMultiplier;
        if (engineSoundStyle == EngineAudioOptions.Simple)
        {
            Set(highAccel, pitch * highPitchMultiplier, 1);
            return;
        }
        // Reversing counts as throttle too, as only the size of the input matters.
        var throttle = MathF.Abs(acceleration);
        // Up to 0.2 revs only the low pair is heard, from 0.8 only the high one. At 0.5 revs and
        // full throttle both accel loops get 1 - 0.5 * 0.5 = 0.75 and both decel loops 0.
        var high = Maths.InverseLerp(0.2f, 0.8f, revs);
        Set(lowAccel, pitch, Rounded(1 - high) * Rounded(throttle));
        Set(lowDecel, pitch, Rounded(1 - high) * Rounded(1 - throttle));
        Set(highAccel, pitch * highPitchMultiplier, Rounded(high) * Rounded(throttle));
        Set(highDecel, pitch * highPitchMultiplier, Rounded(high) * Rounded(1 - throttle));
    }

    /// <summary>Keeps a cross-fade as loud in its middle as at its ends.</summary>
    static float Rounded(float fade) => 1 - (1 - fade) * (1 - fade);

    void Set(AudioSource? source, float pitch, float volume)
    {
        if (!source.Exists())
            return;
        (source.pitch, source.volume) = (pitch, volume);
        source.doppler = useDoppler ? dopplerLevel : 0;
    }

    void StartSound()
    {
        startedSound = true;
        if (engineSoundStyle == EngineAudioOptions.Simple)
        {
            // The Simple style makes no source of its own but takes the one on this object, and
            // Follow then changes only its pitch.
            highAccel = this.GetComponentSafe<AudioSource>();
            if (highAccel.Exists())
            {
                highAccel.clip = highAccelClip;
                highAccel.Play();
            }
            return;
        }
        Begin(highAccel);
        Begin(lowAccel);
        Begin(lowDecel);
        Begin(highDecel);
    }

    AudioSource MakeSource(AudioClip? clip)
    {
        var source = Object.Add<AudioSource>();
        (source.clip, source.loop, source.spatialBlend) = (clip, true, 1);
        (source.minDistance, source.maxDistance) = (FullVolumeDistance, maxRolloffDistance);
        return source;
    }

    /// <summary>Each begins somewhere else, so that several cars do not sound as one.</summary>
    static void Begin(AudioSource? source)
    {
        if (!source.Exists())
            return;
        // Silent until Follow sets the volume, so that no loop bursts in at full loudness.
        source.volume = 0;
        source.Play();
        source.Time = Chance.Range(0, source.clip?.Length ?? 0);
    }

    void StopSound()
    {
        startedSound = false;
        highAccel.OrNull()?.Stop();
        lowAccel.OrNull()?.Stop();
        lowDecel.OrNull()?.Stop();
        highDecel.OrNull()?.Stop();
    }
}

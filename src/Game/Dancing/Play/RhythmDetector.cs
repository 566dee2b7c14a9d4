namespace App.Dancing;

/// <summary>Listens to a track, heard or not, and tells when its drum strikes, or a chord where there is none.</summary>
public sealed class RhythmDetector : Component
{
    /// <summary>Of a stroke, times the sensibility.</summary>
    const float Threshold = 1.6f;

    /// <summary>Seconds that a stroke takes to be noticed: so far ahead of the track it listens.</summary>
    const float Ahead = 0.045f;

    /// <summary>After a jump of the track only this much before it is listened to, in seconds.</summary>
    const float LongestGap = 0.15f;

    public AudioSource audioSource = null!;

    /// <summary>High values hear more beats.</summary>
    public float sensibility = 46;

    /// <summary>Seconds from one beat to the next at least.</summary>
    public float leastInterval = 0.2f;

    /// <summary>Moves the camera while nobody plays.</summary>
    public Component? cameraMovement;

    readonly Playhead playhead = new();
    readonly DrumEar ear = new();
    readonly float[] heard = new float[(int)(LongestGap * Mixer.Rate)];
    float upTo, lastBeat;

    public Signal Beat { get; } = new();

    public bool MovesCamera
    {
        set => cameraMovement!.Enabled = value;
    }

    protected override void OnFrame()
    {
        playhead.Follow(audioSource);
        if (!audioSource.IsPlaying || audioSource.clip is not { IsReady: true } clip)
            return;
        var now = playhead.Seconds + Ahead;
        if (now < upTo || now - upTo > LongestGap)
            upTo = now - LongestGap;
        var samples = heard.AsSpan(0, Math.Min(heard.Length, (int)((now - upTo) * clip.Rate)));
        clip.Read((int)(upTo * clip.Rate), samples);
        upTo = now;
        if (ear.Listen(samples, clip.Rate) * sensibility < Threshold || Time.RealNow < lastBeat + leastInterval)
            return;
        lastBeat = Time.RealNow;
        Beat.Raise();
    }
}

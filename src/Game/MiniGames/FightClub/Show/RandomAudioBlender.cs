/*
 * Plays random clips endlessly over two sources that swap roles. Each frame the time left on the
 * played one sets both volumes; once that has run out, it gets a new clip and waits for its next
 * turn.
 */
namespace App.Minigames;

/// <summary>Blends from one recording into the next, without end. It needs two at least.</summary>
public sealed class RandomAudioBlender : Component
{
    public AudioClip[] AudioClips = [];
    public AudioSource SourceA = null!, SourceB = null!;

    /// <summary>Seconds in which both are heard.</summary>
    public float BlendTime = 1;

    /// <summary>Of both together.</summary>
    public float Volume { get; set; } = 1;

    bool isPlayingA = true;

    public AudioSource PlayedSource => isPlayingA ? SourceA : SourceB;

    public AudioSource OtherSource => isPlayingA ? SourceB : SourceA;

    protected override void OnFirstFrame()
    {
        Choose(SourceA, other: null);
        Choose(SourceB, other: SourceA.clip);
        PlayedSource.Play();
        OtherSource.Stop();
    }

    protected override void OnFrame()
    {
        var (old, next) = (PlayedSource, OtherSource);
        // The old clip's share: with a BlendTime of 1 and 0.25 seconds left it is 0.25, and the
        // next one gets 0.75. A source that has already stopped counts as 0, so the swap still
        // comes if the end fell between two frames.
        var left = old.IsPlaying ? Math.Clamp((old.clip!.Length - old.Time) / BlendTime, 0, 1) : 0;
        if (left < 1 && !next.IsPlaying)
            next.Play();
        (old.volume, next.volume) = (left * Volume, (1 - left) * Volume);
        if (left > 0)
            return;
        old.Stop();
        Choose(old, other: next.clip);
        isPlayingA = !isPlayingA;
    }

    void Choose(AudioSource source, AudioClip? other)
    {
        // Only a different clip ends the loop; the same one entered twice would keep it running
        // forever.
        do
            source.clip = Chance.Of(AudioClips);
        while (source.clip == other);
    }
}

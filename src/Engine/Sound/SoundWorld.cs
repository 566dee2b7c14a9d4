/*
 * Keeps the voices that play, the sources they belong to and a stock of idle voices. Start sets a
 * voice up and gives it to the mixer; Update then places the sources, steers their voices, mutes
 * the quietest, moves time on when no device does, and returns ended voices to the stock. A
 * released voice loses its source at once but stays in the list until it has ended. The lists have
 * no lock, unlike the mixer's own, so calls must come from one thread.
 */
namespace Engine.Sound;

/// <summary>
/// Everything that sounds right now. Once a frame it tells the mixer where each voice stands to the listener
/// and collects the voices that have ended.
/// </summary>
public static class SoundWorld
{
    /// <summary>More are not told apart by ear; the quietest go on unheard.</summary>
    const int MostHeard = 48;
    const float Inaudible = 0.0005f;
    /// <summary>Seconds after which a device that takes no samples counts as missing.</summary>
    const float DeviceTimeout = 0.5f;

    static readonly List<Voice> playing = new(256);
    /// <summary>
    /// Sources with at least one voice: Start adds one with its first voice, Part removes it when
    /// none is left.
    /// </summary>
    static readonly List<AudioSource> sources = new(256);
    static readonly Stack<Voice> idle = new(Enumerable.Range(0, 256).Select(static _ => new Voice()));
    static float[] ranks = new float[256];

    static long renderedBefore;
    /// <summary>
    /// Infinite at first, so voices advance from the first frame on, without waiting for the
    /// timeout, until a device takes samples.
    /// </summary>
    static float deviceSilence = float.PositiveInfinity;
    static double unheard;

    /// <summary>The runtime makes its sorter with the first sorting.</summary>
    static SoundWorld() => Array.Sort(ranks);

    /// <summary>Where the sound device takes its samples.</summary>
    public static Mixer Mixer { get; } = new();

    internal static Voice Start(
        AudioSource source, AudioClip clip, bool oneShot, float loudness = 1, float from = 0, float delay = 0)
    {
        var voice = idle.TryPop(out var used) ? used : new Voice();
        voice.Clip = clip;
        clip.BeginPlay();
        voice.Source = source;
        voice.OneShot = oneShot;
        voice.Volume = loudness;
        // Counted in frames of the mixer, while the starting point below is counted in frames of
        // the clip.
        voice.Delay = (int)(delay * Mixer.Rate);
        voice.Released = false;
        // With its first voice a source is placed afresh, so its pitch isn't bent by a distance
        // left from an earlier sound.
        if (source.Voices++ == 0)
        {
            sources.Add(source);
            source.Placement.Begin(source, AudioListener.Ears);
        }
        // Must come before the mixer gets the voice, whose thread may render it at once with the
        // values of its last use.
        Steer(voice, source);
        playing.Add(voice);
        Mixer.Add(voice, (double)from * clip.Rate);
        return voice;
    }

    /// <summary>Fades out within a few milliseconds; for its source it is gone at once.</summary>
    internal static void Release(Voice voice)
    {
        voice.Released = true;
        Part(voice);
    }

    internal static void Release(AudioSource source)
    {
        // Part changes the list of sources but not the list walked here.
        if (source.Voices > 0)
            foreach (var voice in playing)
                if (voice.Source == source)
                    Release(voice);
    }

    internal static void Update()
    {
        var ears = AudioListener.Ears;
        // Once a source, not once a voice: a second update in the same frame would measure no
        // movement and spoil the bend. Steer reads the result, so this comes first.
        foreach (var source in sources)
            source.Placement.Update(source, ears, Time.RealDelta);
        foreach (var voice in playing)
            if (voice.Source.OrNull() is AudioSource source)
                Steer(voice, source);
        // Has to follow Steer, which would overwrite the zeros set here.
        MuteQuietest();
        PassTime();
        CollectEnded();
    }

    internal static void Reset()
    {
        // The mixer lets go of the voices before their clips are told that playing is over.
        Mixer.Reset();
        AudioListener.Reset();
        foreach (var voice in playing)
            voice.Clip.EndPlay();
        playing.Clear();
        sources.Clear();
        (deviceSilence, unheard, renderedBefore) = (float.PositiveInfinity, 0, Mixer.Rendered);
    }

    static void Steer(Voice voice, AudioSource source)
    {
        voice.Paused = source.IsPaused || source.restsWithWorld && Time.StandsStill;
        // Else one that begins paused would be heard for a moment.
        var loudness = voice.Paused || source.mute ? 0
            : source.volume * voice.Volume * (source.ignoresListenerVolume ? 1 : AudioListener.Volume);
        voice.Left = loudness * source.Placement.Left;
        voice.Right = loudness * source.Placement.Right;
        // The lower bound keeps a voice moving forward even at pitch 0 or below.
        voice.Pitch = Math.Clamp(source.pitch * source.Placement.Bend, 0.05f, 8);
        voice.Loop = source.loop && !voice.OneShot;
        voice.InWorld = source.spatialBlend > 0;
    }

    static void MuteQuietest()
    {
        if (playing.Count <= MostHeard)
            return;
        if (ranks.Length < playing.Count)
            ranks = new float[playing.Capacity];
        for (var i = 0; i < playing.Count; i++)
            ranks[i] = Rank(playing[i]);
        Array.Sort(ranks, 0, playing.Count);
        // Sorted upwards, so with 50 voices this is ranks[2] and the two below it fall silent.
        // Voices that tie with it stay heard, so more than 48 may sound.
        var lowest = ranks[playing.Count - MostHeard];
        foreach (var voice in playing)
            if (Rank(voice) < lowest)
                voice.Left = voice.Right = 0;
    }

    /// <summary>
    /// Loudness is capped at 1 so that a step of priority outweighs it: priority 0 at loudness 0.1
    /// ranks 0.1, priority 1 at full loudness ranks 0. Lower numbers win. Inaudible and released
    /// voices come last.
    /// </summary>
    static float Rank(Voice voice)
    {
        var loudness = MathF.Max(voice.Left, voice.Right);
        return loudness < Inaudible || voice.Source is not AudioSource source
            ? float.MinValue
            : MathF.Min(loudness, 1) - source.priority;
    }

    static void PassTime()
    {
        deviceSilence = Mixer.Rendered == renderedBefore ? deviceSilence + Time.RealDelta : 0;
        renderedBefore = Mixer.Rendered;
        if (deviceSilence < DeviceTimeout)
            return;
        // The fraction is carried over, else time would drift: 1/144 s is 333.33 frames, of which
        // 333 pass now and a third waits.
        unheard += (double)Time.RealDelta * Mixer.Rate;
        var frames = (int)Math.Round(unheard);
        unheard -= frames;
        Mixer.Advance(frames);
    }

    static void CollectEnded()
    {
        var kept = 0;
        for (var i = 0; i < playing.Count; i++)
        {
            var voice = playing[i];
            if (!voice.Ended)
            {
                playing[kept++] = voice;
                continue;
            }
            // Asked before Part, which clears the source of the voice; a count of 1 means that
            // this is the last one.
            if (voice.Source.OrNull() is AudioSource { VanishesWhenDone: true, Voices: 1 } passing)
                passing.Object.Destroy();
            Part(voice);
            voice.Clip.EndPlay();
            // It may lie there for hours, and a song is heavy.
            voice.Clip = null!;
            idle.Push(voice);
        }
        playing.RemoveRange(kept, playing.Count - kept);
    }

    static void Part(Voice voice)
    {
        // A released voice comes here again when it ends and must not be taken from its source
        // twice.
        if (voice.Source is not AudioSource source)
            return;
        voice.Source = null;
        source.Forget(voice);
        if (source.Voices == 0)
            sources.Remove(source);
    }
}

namespace Engine.Sound;

/// <summary>
/// A recorded or synthesised sound. Its length is known at once; its samples are made on a worker thread from then on,
/// so loading a clip never holds up a frame. Long ones that may never be heard can wait for their first play, and are made
/// anew when somebody plays them again later.
/// </summary>
public sealed class AudioClip : Asset
{
    /// <summary>Copies of the neighbours around the recording, so that interpolating needs no test for its ends.</summary>
    internal const int FramesBefore = 1, FramesAfter = 2;

    static int inTheMaking;

    /// <summary>A long clip takes much memory and all of a core while it is made, so they take turns.</summary>
    static readonly SemaphoreSlim studio = new(1);

    /// <summary>Only of clips on demand: the others need it once, and what it holds can go then.</summary>
    readonly Action<float[]>? makeOnDemand;
    readonly bool isLong;
    readonly Lock gate = new();
    volatile Task<short[]>? making;
    volatile int timesForgotten;
    int players;

    /// <param name="name">What logs and tools call it.</param>
    /// <param name="frames">Samples a channel.</param>
    /// <param name="channels">1 or 2.</param>
    /// <param name="rate">Samples a second.</param>
    /// <param name="make">Fills the interleaved samples (-1..1), on a worker thread.</param>
    /// <param name="onDemand">The samples are there only while somebody plays them.</param>
    public AudioClip(string name, int frames, int channels, int rate, Action<float[]> make, bool onDemand = false)
    {
        ArgumentOutOfRangeException.ThrowIfNegativeOrZero(frames);
        ArgumentOutOfRangeException.ThrowIfNegativeOrZero(rate);
        if (channels is not (1 or 2))
            throw new ArgumentOutOfRangeException(nameof(channels), channels, "A clip has one or two channels.");
        (Name, Frames, Channels, Rate) = (name, frames, channels, rate);
        isLong = onDemand;
        if (onDemand || AreOnDemand)
            makeOnDemand = make;
        else
            making = Begin(make);
    }

    /// <summary>A clip of samples at hand: interleaved when there are two channels.</summary>
    public AudioClip(string name, float[] samples, int channels = 1, int rate = Mixer.Rate)
        : this(name, samples.Length / channels, channels, rate, into => samples.AsSpan(0, into.Length).CopyTo(into)) { }

    /// <summary>Every clip is one on demand. Tests and views load hundreds of sounds that nobody hears.</summary>
    public static bool AreOnDemand { get; set; }

    public int Frames { get; }
    public int Channels { get; }
    public int Rate { get; }

    /// <summary>Seconds at pitch 1.</summary>
    public float Length => (float)((double)Frames / Rate);

    /// <summary>Whether the samples are there already.</summary>
    public bool IsReady => Making.IsCompletedSuccessfully;

    /// <summary>Begins to make the samples now, for a first play without a wait.</summary>
    public void Prepare() => _ = Making;

    /// <summary>Lets go of samples on demand that nobody plays, like those prepared in vain.</summary>
    public void Forget()
    {
        if (players > 0 || makeOnDemand is null)
            return;
        lock (gate)
        {
            making = null;
            timesForgotten++;
        }
    }

    /// <summary>Copies the sound from a frame on, both channels mixed into one; silence before its start and past its end.
    /// Waits when the samples are still being made.</summary>
    public void Read(int firstFrame, Span<float> into)
    {
        var samples = Samples;
        for (var i = 0; i < into.Length; i++)
        {
            var frame = firstFrame + i;
            if (frame < 0 || frame >= Frames)
            {
                into[i] = 0;
                continue;
            }
            var at = (frame + FramesBefore) * Channels;
            into[i] = (Channels == 1 ? samples[at] : (samples[at] + samples[at + 1]) * 0.5f) * FromShort;
        }
    }

    internal const float FromShort = 1f / short.MaxValue;

    /// <summary>Clips whose samples are being made.</summary>
    public static int InTheMaking => Volatile.Read(ref inTheMaking);

    /// <summary>Interleaved, with the extra frames around them.</summary>
    internal short[] Samples => Making.Result;

    Task<short[]> Making => making ?? MakeOnDemand();

    Task<short[]> MakeOnDemand()
    {
        lock (gate)
            return making ??= Begin(makeOnDemand!);
    }

    /// <summary>Told by the sound world of each voice, from its start until the mixer has done with it.</summary>
    internal void BeginPlay() => players++;

    internal void EndPlay()
    {
        players--;
        Forget();
    }

    Task<short[]> Begin(Action<float[]> make)
    {
        Interlocked.Increment(ref inTheMaking);
        var forgotten = timesForgotten;
        return Task.Run(async () =>
        {
            if (isLong)
                await studio.WaitAsync();
            try
            {
                // Whoever leafs through songs waits for none that he has left.
                return forgotten == timesForgotten ? Store(make) : [];
            }
            finally
            {
                if (isLong)
                    studio.Release();
                Interlocked.Decrement(ref inTheMaking);
            }
        });
    }

    short[] Store(Action<float[]> make)
    {
        var loud = new float[Frames * Channels];
        try
        {
            make(loud);
        }
        catch (Exception fault)
        {
            Log.Error($"The sound '{Name}' could not be made and stays silent from where it broke: {fault.Message}");
        }

        var stored = new short[(FramesBefore + Frames + FramesAfter) * Channels];
        for (var i = 0; i < stored.Length; i++)
        {
            var from = (i - FramesBefore * Channels + loud.Length) % loud.Length;
            stored[i] = (short)MathF.Round(Math.Clamp(loud[from], -1, 1) * short.MaxValue);
        }
        return stored;
    }
}

namespace Engine.Sound;

/// <summary>
/// Sums all voices into stereo. The sound device calls <see cref="Render"/> on its own thread; without a device
/// the sound world lets the same voices advance unheard, so that everything ends when it should.
/// </summary>
public sealed class Mixer
{
    /// <summary>Samples a second.</summary>
    public const int Rate = 48000;

    /// <summary>Loudness changes within one block of 5 ms: fast, yet without a click.</summary>
    const int BlockFrames = 240;

    readonly Lock gate = new();
    readonly List<Voice> voices = new(256);
    readonly float[] direct = new float[BlockFrames * 2];
    readonly float[] world = new float[BlockFrames * 2];
    readonly Limiter limiter = new();
    long rendered;

    internal ListenerEffects Effects { get; } = new();

    /// <summary>Frames that a device has taken so far.</summary>
    internal long Rendered => Volatile.Read(ref rendered);

    /// <summary>Fills an interleaved stereo buffer with what comes next.</summary>
    public void Render(Span<float> output)
    {
        lock (gate)
            while (output.Length > 0)
            {
                var length = Math.Min(output.Length, BlockFrames * 2);
                RenderBlock(output[..length]);
                output = output[length..];
            }
    }

    /// <summary>Lets time pass without a listener.</summary>
    internal void Advance(int frames)
    {
        lock (gate)
        {
            foreach (var voice in voices)
                voice.Advance(frames);
            RemoveEnded();
        }
    }

    internal void Add(Voice voice, double from)
    {
        lock (gate)
        {
            voice.Start(from);
            voices.Add(voice);
        }
    }

    internal void Reset()
    {
        lock (gate)
        {
            voices.Clear();
            Effects.Reset();
        }
    }

    void RenderBlock(Span<float> output)
    {
        var placed = world.AsSpan(0, output.Length);
        var plain = direct.AsSpan(0, output.Length);
        placed.Clear();
        plain.Clear();
        foreach (var voice in voices)
            voice.Mix(voice.InWorld ? placed : plain);
        RemoveEnded();

        Effects.Apply(placed);
        for (var i = 0; i < output.Length; i++)
            output[i] = placed[i] + plain[i];
        limiter.Apply(output);
        Volatile.Write(ref rendered, rendered + output.Length / 2);
    }

    void RemoveEnded()
    {
        var kept = 0;
        for (var i = 0; i < voices.Count; i++)
            if (!voices[i].Ended)
                voices[kept++] = voices[i];
        voices.RemoveRange(kept, voices.Count - kept);
    }
}

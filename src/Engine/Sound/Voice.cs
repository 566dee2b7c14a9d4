namespace Engine.Sound;

/// <summary>
/// One clip on its way through the mixer. The game thread sets where it should go (loudness, speed, pause);
/// the mixer moves it there without clicks and alone changes its position.
/// </summary>
sealed class Voice
{
    // Set before it starts.
    public AudioClip Clip = null!;
    public AudioSource? Source;
    public bool OneShot;
    public float Volume = 1;
    /// <summary>Frames until it starts.</summary>
    public int Delay;

    // Written by the game thread, read by the mixer at its next block.
    public volatile float Left, Right, Pitch;
    public volatile bool Loop, Paused, Released;
    /// <summary>Passes through the listener's low-pass and reverb, and is heard from one point.</summary>
    public volatile bool InWorld;

    // Written by the mixer.
    double position;
    float left, right;
    volatile bool ended;

    public bool Ended => ended;

    /// <summary>In frames of the clip.</summary>
    public double Position => Volatile.Read(ref position);

    /// <summary>Started anywhere but at its beginning, a voice fades in.</summary>
    public void Start(double from)
    {
        position = from;
        (left, right) = from > 0 ? (0, 0) : (Left, Right);
        ended = false;
    }

    /// <summary>Adds the next frames to an interleaved stereo buffer.</summary>
    public void Mix(Span<float> into)
    {
        if (!Clip.IsReady)
        {
            // Heard whole a moment later rather than without its attack, unless it has been let go of meanwhile.
            ended = Released;
            return;
        }
        var silent = Paused || Released;
        var (goalLeft, goalRight) = silent ? (0, 0) : (Left, Right);
        if (left == 0 && right == 0 && goalLeft == 0 && goalRight == 0)
        {
            Advance(into.Length / 2);
            return;
        }

        var start = Math.Min(Delay, into.Length / 2);
        Delay -= start;
        var stepLeft = (goalLeft - left) / (into.Length / 2);
        var stepRight = (goalRight - right) / (into.Length / 2);
        if (Clip.Channels == 1)
            MixMono(into[(start * 2)..], stepLeft, stepRight);
        else
            MixStereo(into[(start * 2)..], stepLeft, stepRight);
        (left, right) = (goalLeft, goalRight);
        if (Released)
            ended = true;
    }

    /// <summary>Lets time pass unheard.</summary>
    public void Advance(int frames)
    {
        if (Released)
            ended = true;
        if (Paused || ended)
            return;
        var start = Math.Min(Delay, frames);
        Delay -= start;
        MoveTo(position + (frames - start) * Step);
    }

    double Step => Pitch * (double)Clip.Rate / Mixer.Rate;

    void MoveTo(double next)
    {
        if (next >= Clip.Frames)
        {
            if (Loop)
                next %= Clip.Frames;
            else
                ended = true;
        }
        Volatile.Write(ref position, next);
    }

    void MixMono(Span<float> into, float stepLeft, float stepRight)
    {
        var samples = Clip.Samples;
        var (at, step, length, loop) = (position, Step, (double)Clip.Frames, Loop);
        for (var i = 0; i + 1 < into.Length && at < length; i += 2)
        {
            var frame = (int)at;
            var value = Between(samples, frame, 1, (float)(at - frame));
            into[i] += value * (left += stepLeft);
            into[i + 1] += value * (right += stepRight);
            at += step;
            if (loop && at >= length)
                at %= length;
        }
        MoveTo(at);
    }

    void MixStereo(Span<float> into, float stepLeft, float stepRight)
    {
        var samples = Clip.Samples;
        var (at, step, length, loop, fromOnePoint) = (position, Step, (double)Clip.Frames, Loop, InWorld);
        for (var i = 0; i + 1 < into.Length && at < length; i += 2)
        {
            var frame = (int)at;
            var valueLeft = Between(samples, frame * 2, 2, (float)(at - frame));
            var valueRight = Between(samples, frame * 2 + 1, 2, (float)(at - frame));
            if (fromOnePoint)
                valueLeft = valueRight = (valueLeft + valueRight) * 0.5f;
            into[i] += valueLeft * (left += stepLeft);
            into[i + 1] += valueRight * (right += stepRight);
            at += step;
            if (loop && at >= length)
                at %= length;
        }
        MoveTo(at);
    }

    /// <summary>A smooth curve through four neighbours; the clip keeps spare frames at both ends.</summary>
    static float Between(short[] samples, int index, int stride, float t)
    {
        float a = samples[index], b = samples[index + stride];
        float c = samples[index + 2 * stride], d = samples[index + 3 * stride];
        var curve = b + 0.5f * t * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * (b - c) + d - a)));
        return curve * AudioClip.FromShort;
    }
}

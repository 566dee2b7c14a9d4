namespace Content.Music;

/// <summary>How loud something is to the ear, in decibels below full scale.</summary>
static class Loudness
{
    /// <summary>Decibels below which a block doesn't count.</summary>
    const float Silence = -70;

    /// <summary>Samples of 0.4 seconds.</summary>
    const int Block = Mixer.Rate * 2 / 5;

    /// <summary>Of the parts that count: pauses don't make a piece quieter.</summary>
    public static float Of(ReadOnlySpan<float> sound)
    {
        var blocks = Blocks(sound);
        blocks.RemoveAll(power => Decibels(power) < Silence);
        if (blocks.Count == 0)
            return Silence;
        // Nor do blocks that are ten decibels below the mean.
        var gate = blocks.Average() / 10;
        return Decibels(blocks.Where(power => power >= gate).Average());
    }

    /// <summary>Of the loudest moment, in which a short sound is heard.</summary>
    public static float AtMost(ReadOnlySpan<float> sound)
    {
        const int Step = Block / 4;
        var most = 0.0;
        for (var from = 0; from < Block && from + Block <= sound.Length; from += Step)
            most = Math.Max(most, Blocks(sound[from..]).Max());
        return Decibels(most);
    }

    static List<double> Blocks(ReadOnlySpan<float> sound)
    {
        // The head makes treble louder, and the ear hears little of the deepest bass. Both filters are those with which broadcasters
        // measure, for 48,000 samples a second.
        var head = new Weighting(1.53512486f, -2.69169619f, 1.19839281f, -1.69065929f, 0.73248077f);
        var ear = new Weighting(1, -2, 1, -1.99004745f, 0.99007225f);
        var blocks = new List<double>();
        double sum = 0;
        for (var i = 0; i < sound.Length; i++)
        {
            var heard = ear.Next(head.Next(sound[i]));
            sum += heard * heard;
            if ((i + 1) % Block != 0)
                continue;
            blocks.Add(sum / Block);
            sum = 0;
        }
        return blocks;
    }

    public static float Gain(float decibels) => MathF.Pow(10, decibels / 20);

    static float Decibels(double power) => (float)(10 * Math.Log10(power + 1e-12)) - 0.691f;

    struct Weighting(double b0, double b1, double b2, double a1, double a2)
    {
        /// <summary>What rings on below this is over: processors are slow with numbers that are nearly nothing.</summary>
        const double Nothing = 1e-30;

        double first, second;

        public double Next(double sample)
        {
            if (sample == 0 && first == 0 && second == 0)
                return 0;
            var heard = b0 * sample + first;
            if (Math.Abs(heard) < Nothing)
                heard = 0;
            first = b1 * sample - a1 * heard + second;
            second = b2 * sample - a2 * heard;
            return heard;
        }
    }
}

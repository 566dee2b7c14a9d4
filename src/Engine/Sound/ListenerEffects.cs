namespace Engine.Sound;

/// <summary>What water or a hall between the ears and the world does to everything placed in it.</summary>
sealed class ListenerEffects
{
    /// <summary>Share of the way towards a new setting in one block: diving in takes a tenth of a second.</summary>
    const float Glide = 0.08f;

    readonly Reverb leftRoom = new(), rightRoom = new(spread: 23);
    float low = 1, wet;
    float left1, left2, right1, right2;

    /// <summary>Frequencies above are muffled; 0 lets everything through.</summary>
    public volatile float LowPass;

    /// <summary>Loudness of the echo, 0..1.</summary>
    public volatile float Echo;

    public void Apply(Span<float> sound)
    {
        var openness = LowPass <= 0 ? 1 : 1 - MathF.Exp(-MathF.Tau * LowPass / Mixer.Rate);
        low += (openness - low) * Glide;
        wet += (Echo - wet) * Glide;
        if (low < 0.99f)
            Muffle(sound);
        if (wet > 0.001f)
            AddEcho(sound);
    }

    public void Reset()
    {
        (LowPass, Echo, low, wet) = (0, 0, 1, 0);
        (left1, left2, right1, right2) = (0, 0, 0, 0);
        leftRoom.Clear();
        rightRoom.Clear();
    }

    void Muffle(Span<float> sound)
    {
        for (var i = 0; i + 1 < sound.Length; i += 2)
        {
            left1 += (sound[i] - left1) * low + 1e-18f;
            right1 += (sound[i + 1] - right1) * low + 1e-18f;
            sound[i] = left2 += (left1 - left2) * low;
            sound[i + 1] = right2 += (right1 - right2) * low;
        }
    }

    void AddEcho(Span<float> sound)
    {
        for (var i = 0; i + 1 < sound.Length; i += 2)
        {
            sound[i] += leftRoom.Next(sound[i]) * wet;
            sound[i + 1] += rightRoom.Next(sound[i + 1]) * wet;
        }
    }
}

using Content.Music;
using Engine.Sound.Synthesis;
using static Engine.Sound.Synthesis.Waves;

namespace Content.Sounds;

/// <summary>Cries of people in pain, and laughter: a throat that hums, and a mouth that lets some of it through.</summary>
static class Voices
{
    public static Throat Of(string kind) => new()
    {
        yells = Resources.Load<AudioClipsAsset>($"Sounds/Yells/{kind}")!,
        efforts = Resources.Load<AudioClipsAsset>($"Sounds/Efforts/{kind}")!,
    };

    [Asset("Sounds/Yells/Man")]
    static AudioClipsAsset Men() => new()
    {
        clips =
        [
            Yell("YellDeep", 170, 0.9f, 780, 1180), Yell("YellRough", 190, 0.8f, 700, 1100),
            Yell("YellLong", 210, 1.3f, 720, 1250), Yell("YellShort", 225, 0.5f, 620, 1450),
        ],
    };

    /// <summary>The names tell others that she is a woman.</summary>
    [Asset("Sounds/Yells/Woman")]
    static AudioClipsAsset Women() => new()
    {
        clips =
        [
            Yell("FemaleShriekClear", 400, 0.9f, 980, 1550), Yell("FemaleShriekHigh", 480, 0.7f, 1050, 1750),
            Yell("FemaleShriekLong", 430, 1.2f, 900, 1600), Yell("FemaleShriekShort", 360, 0.5f, 780, 2000),
        ],
    };

    /// <summary>Short, deep and with the mouth nearly closed.</summary>
    [Asset("Sounds/Efforts/Man")]
    static AudioClipsAsset MenAtWork() =>
        new() { clips = [Yell("HeaveDeep", 105, 0.3f, 430, 980), Yell("HeaveShort", 120, 0.2f, 480, 1050)] };

    [Asset("Sounds/Efforts/Woman")]
    static AudioClipsAsset WomenAtWork() =>
        new() { clips = [Yell("HeaveClear", 210, 0.3f, 520, 1200), Yell("HeaveBrief", 235, 0.2f, 560, 1300)] };

    /// <param name="pitch">Hertz at the begin; every "ha" is lower by <paramref name="fall"/>.</param>
    public static AudioClip Laugh(string name, float pitch, float fall, int times)
    {
        const float Beat = 0.17f;
        var all = Ha(pitch);
        for (var i = 1; i < times; i++)
            all += Ha(pitch - i * fall).At(i * Beat);
        return Recording.Once(name, times * Beat + 0.2f, all.LowPass(4200), loudness: 0.65f);
    }

    static Tone Ha(float hertz) =>
        (Saw((hertz * 1.1f, hertz * 0.9f, 0.12f)).BandPass(820, 4) * 1.4f + Saw(hertz).BandPass(1350, 6)).Swell(0.03f, 0.12f)
        + Noise().BandPass(1500, 1).Swell(0.015f, 0.04f) * 0.3f;

    /// <param name="pitch">Hertz; the voice breaks upwards and falls at the end.</param>
    /// <param name="openness">The two tones that make the vowel.</param>
    static AudioClip Yell(string name, float pitch, float seconds, float openness, float brightness)
    {
        var throat = Cry(pitch, seconds) + Cry(pitch * 1.008f, seconds) * 0.5f + Noise().BandPass(1800, 0.6f) * 0.5f;
        return Recording.Once(name, seconds + 0.15f,
            (throat.BandPass(openness, 5) * 1.4f + throat.BandPass(brightness, 7) + throat.BandPass(2700, 8) * 0.5f)
            .Drive(1.6f).Swell(0.09f, seconds + 0.1f).Room(0.15f, 0.12f),
            loudness: 0.5f);
    }

    static Tone Cry(float pitch, float seconds)
    {
        // It rises for about 0.08 s, in whole waves: the fall begins where the last one ends.
        var (low, high) = (pitch * 0.95f, pitch * 1.35f);
        var middle = (high - low) / MathF.Log(high / low);
        var rise = MathF.Round(0.08f * middle) / middle;
        return (Saw((low, high, rise)).Held(rise, 0.0005f) + Saw((high, pitch * 0.85f, seconds - rise)).At(rise)).Vibrato(6.5f, 0.5f);
    }
}

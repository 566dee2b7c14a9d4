/*
 * Makes the sounds for two kinds of falling stone, each as a pair: the howl on the way down and
 * the strike. Both strikes start with the shared Blow and add rolling noise and crackle; Doom is
 * the deeper and longer of the two.
 */
using Engine.Sound.Synthesis;
using static Engine.Sound.Synthesis.Waves;

namespace Content.Powers;

/// <summary>What falls from the sky: a howl; and where it comes down, the blow and what rolls away from it.</summary>
static class StoneSounds
{
    /// <summary>
    /// The Swell times sit near the end of the clip, so the howl grows nearly all the way and
    /// breaks off, leaving room for the strike.
    /// </summary>
    [Asset("Sounds/Powers/Boulder")]
    static AudioClip Boulder() =>
        Recording.Once("Boulder", 1.1f, Noise().BandPass((1600, 400, 0.9f), 3).Swell(0.95f, 1.05f), loudness: 0.3f);

    [Asset("Sounds/Powers/Boulder/Strikes")]
    static AudioClip BoulderStrikes() => Recording.Once("Boulder strikes", 2.1f,
        Blow(110, 0.8f) + Noise(2).BandPass((700, 180, 1.4f), 0.7f).Swell(0.2f, 1.9f) * 2.4f
        + Crackle(46).BandPass(900, 3).Swell(0.25f, 1.9f) * 5, loudness: 1);

    [Asset("Sounds/Powers/Doom")]
    static AudioClip Doom() =>
        Recording.Once("Doom", 1.5f, Noise().BandPass((300, 1500, 1.3f), 1.4f).Swell(1.35f, 1.45f), loudness: 0.35f);

    [Asset("Sounds/Powers/Doom/Strikes")]
    static AudioClip DoomStrikes() => Recording.Once("Doom strikes", 3.8f,
        Blow(90, 1.4f) + Noise(2).BandPass((900, 120, 3), 0.6f).Swell(0.3f, 3.5f) * 3.4f
        + Crackle(30).BandPass(1100, 3).Swell(0.4f, 3.6f) * 4, loudness: 1);

    /// <summary>
    /// The sine falls to 0.35 of its start in half a second: 110 to 38.5 for the boulder, 90 to
    /// 31.5 for doom. The short high noise is added after Drive, so the click stays sharp on top of
    /// the roughened body.
    /// </summary>
    static Tone Blow(float hertz, float seconds) =>
        ((Sine((hertz, hertz * 0.35f, 0.5f)).Decay(seconds) * 2 + Noise(3).LowPass((4200, 260, 0.4f)).Decay(seconds) * 4).Drive(2.2f)
        + Noise(4).HighPass(1800).Decay(0.05f)) * 1.4f;
}

/*
 * Checks that the detector finds a playable number of beats in very different music. A clip is
 * loaded or made by Strike, then played to its end through an AudioSource that a RhythmDetector
 * listens to. Each beat counts as a symbol only if enough time has passed since the last one, and
 * the count is turned into symbols a minute.
 */
using App.Dancing;

namespace Game.Tests.Dancing;

public sealed class BeatTests : GameTest
{
    /// <summary>Songs of the radio, and chords without a drum, two in a second.</summary>
    [Theory]
    [InlineData("Music/06")]
    [InlineData("Music/14")]
    [InlineData("A guitar", 110, 165, 220, 277, 330, 440)]
    [InlineData("A piano", 220, 330, 440, 880)]
    public void Any_song_brings_thirty_to_sixty_symbols_a_minute(string name, params int[] tones)
    {
        var song = tones.Length > 0 ? new AudioClip(name, Strike(tones)) : Resources.Load<AudioClip>(name)!;
        // Waits until it is recorded.
        song.Read(0, new float[1]);
        var source = new AudioSource { clip = song };
        var drum = new RhythmDetector { audioSource = source };
        World.Place(new SceneObject("Song") { Components = { source, drum } });
        var (symbols, last) = (0, -1f);
        drum.Beat.Add(() =>
        {
            // Beats that come sooner than the least delay are left out, as they would bring no
            // symbol of their own.
            if (Time.Now >= last + new DropboxMusic().MinDelayBetweenSymbols)
                (symbols, last) = (symbols + 1, Time.Now);
        });
        source.Play();
        Run(song.Length);
        Assert.InRange(symbols * 60 / song.Length, 30, 60);
    }

    static float[] Strike(int[] tones)
    {
        var samples = new float[Mixer.Rate * 60];
        for (var i = 0; i < samples.Length; i++)
        {
            // The chord's own time starts again every half second, which makes the two strikes a
            // second.
            var (time, chord) = ((float)i / Mixer.Rate, i % (Mixer.Rate / 2) / (float)Mixer.Rate);
            // Each strike swells for 5 milliseconds and then fades to about 8 percent by the next
            // one. Dividing by the number of tones keeps their sum within 0.8.
            var loudness = MathF.Min(1, chord / 0.005f) * MathF.Exp(chord * -5) * 0.8f / tones.Length;
            samples[i] = tones.Sum(tone => MathF.Sin(time * tone * MathF.Tau)) * loudness;
        }
        return samples;
    }
}

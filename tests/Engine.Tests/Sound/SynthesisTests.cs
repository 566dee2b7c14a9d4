/*
 * Checks synthesised sound by its samples: the pitch of a plucked note, the join of a looped clip
 * and the level of a clip played once. The tests turn tones into clips through Recording, and
 * Samples reads a clip in full into an array. The measurements are then made on that array, so
 * nothing has to be played.
 */
using Engine.Sound.Synthesis;
using static Engine.Sound.Synthesis.Waves;

namespace Engine.Tests.Sound;

public sealed class SynthesisTests
{
    [Theory]
    [InlineData("E2", 82.4f)]
    [InlineData("A3", 220)]
    [InlineData("Bb4", 466.2f)]
    [InlineData("F#5", 740)]
    public void Strings_are_in_tune(string note, float hertz)
    {
        var sound = Samples(Recording.Once(note, 0.8f, Guitar.Play(60, new Part(note))));
        // The shifts tried below run from about 0.75 to 1.25 periods, which keeps out zero and two
        // periods, where the wave would match itself as well.
        var period = (int)(Mixer.Rate / hertz);

        // The wave repeats itself best after one period.
        var best = Enumerable.Range(period * 3 / 4, period / 2)
            .MaxBy(shift => Enumerable.Range(4800, 9600).Sum(i => (double)sound[i] * sound[i + shift]));

        // Shifts are whole samples, so even the best one can miss the true period by half a
        // sample.
        Assert.Equal(Mixer.Rate / hertz, best, 0.75f + period * 0.004f);
    }

    [Fact]
    public void Loops_go_round_without_a_seam()
    {
        foreach (var tone in new[] { Sine(333.3f), Noise().LowPass(300), Saw(50).LowPass(400) })
        {
            var sound = Samples(Recording.Loop("Loop", 1, tone));
            var inside = sound.SteepestStep();
            Assert.True(MathF.Abs(sound[0] - sound[^1]) <= inside * 1.01f);
            Assert.Equal(1, sound[..6000].Loudness() / sound[20000..26000].Loudness(), 0.35f);
        }
    }

    [Fact]
    public void Clips_are_equally_loud_whatever_their_tones_add_up_to()
    {
        var quiet = Samples(Recording.Once("Quiet", 0.5f, Sine(500) * 0.01f));
        var loud = Samples(Recording.Once("Loud", 0.5f, Sine(500) * 20));

        Assert.Equal(quiet.Loudness(), loud.Loudness(), 0.001f);
        Assert.InRange(loud.Max(), 0.1f, 0.9f);
        Assert.Equal((0, 0), (loud[0], loud[^1]));
    }

    static float[] Samples(AudioClip clip)
    {
        var sound = new float[clip.Frames];
        clip.Read(0, sound);
        return sound;
    }
}

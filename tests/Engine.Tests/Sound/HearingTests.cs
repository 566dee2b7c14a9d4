/*
 * Checks what reaches the two ears: side, distance, filters, volume, smoothness and the crowding
 * of many sources. Play puts a looping tone at a point, Listen moves the world on and returns both
 * channels, and most tests compare loudness or steepness. A short Listen whose result is dropped
 * lets a change settle before the next one measures.
 */
namespace Engine.Tests.Sound;

public sealed class HearingTests : IDisposable
{
    readonly TestWorld world = new();
    readonly AudioListener listener = World.Place(new SceneObject("Ears")).Add<AudioListener>();

    /// <summary>
    /// At yaw 180 the right ear points to -x, so a source at +10 is heard on the left.
    /// </summary>
    [Theory]
    [InlineData(10, 0, true)]
    [InlineData(-10, 0, false)]
    [InlineData(10, 180, false)]
    public void The_nearer_ear_hears_more(float x, float yaw, bool right)
    {
        listener.Transform.EulerAngles = new(0, yaw, 0);
        Play(new(x, 0, 0));

        var heard = world.Listen(0.2f);

        Assert.Equal(right, heard.Right.Loudness() > heard.Left.Loudness() * 2);
        Assert.Equal(!right, heard.Left.Loudness() > heard.Right.Loudness() * 2);
    }

    /// <summary>
    /// Full loudness holds up to 10 and none is left at 50. Linear at 30 gives (50 - 30) / (50 -
    /// 10) = 0.5, logarithmic at 20 gives 10 / 20 = 0.5.
    /// </summary>
    [Theory]
    [InlineData(Rolloff.Linear, 5, 1)]
    [InlineData(Rolloff.Linear, 30, 0.5f)]
    [InlineData(Rolloff.Linear, 50, 0)]
    [InlineData(Rolloff.Logarithmic, 20, 0.5f)]
    [InlineData(Rolloff.Logarithmic, 50, 0)]
    public void Distance_takes_loudness_away(Rolloff rolloff, float distance, float share)
    {
        var near = Play(Vector3.Zero);
        var full = world.Listen(0.2f).Left.Loudness();

        (near.rolloff, near.minDistance, near.maxDistance) = (rolloff, 10, 50);
        near.Transform.Position = new(0, 0, distance);
        world.Listen(0.1f);
        Assert.Equal(share, world.Listen(0.2f).Left.Loudness() / full, 0.02f);
    }

    [Fact]
    public void Music_ignores_the_listener_volume()
    {
        var music = Play(Vector3.Zero);
        music.ignoresListenerVolume = true;
        AudioListener.Volume = 0;

        Assert.True(world.Listen(0.2f).Left.Loudness() > 0.1f);
        music.ignoresListenerVolume = false;
        world.Listen(0.1f);
        Assert.Equal(0, world.Listen(0.2f).Left.Loudness());
    }

    [Fact]
    public void Water_muffles_the_world_but_not_the_screen()
    {
        var water = listener.Object.Add<LowPassFilter>();
        var source = Play(Vector3.Zero, hertz: 6000);
        world.Listen(0.3f);

        Assert.True(world.Listen(0.2f).Left.Loudness() < 0.02f);
        source.spatialBlend = 0;
        world.Listen(0.1f);
        Assert.True(world.Listen(0.2f).Left.Loudness() > 0.1f);
        source.spatialBlend = 1;
        water.Enabled = false;
        world.Listen(0.3f);
        Assert.True(world.Listen(0.2f).Left.Loudness() > 0.1f);
    }

    [Fact]
    public void Starting_stopping_seeking_and_moving_never_click()
    {
        var source = Play(Vector3.Zero, hertz: 200);
        var smooth = world.Listen(0.2f).Left.SteepestStep();
        // The order counts: Resume needs the pause before it, and Stop needs something that still
        // plays.
        Action[] changes = [() => source.Time = 0.3f, () => source.volume = 0.2f, source.Pause, source.Resume, source.Stop];

        foreach (var change in changes)
        {
            change();
            Assert.True(world.Listen(0.1f).Left.SteepestStep() < smooth * 1.5f);
        }
    }

    [Fact]
    public void A_crowd_of_sounds_neither_clips_nor_drops_the_important_one()
    {
        // At a height of 0.25 each, 150 tones in step could add up to 37.5.
        for (var i = 0; i < 150; i++)
            Play(new(0, 0, 3));
        var speech = Play(new(0, 0, 3), hertz: 3000);
        speech.priority = 0;
        world.Listen(0.5f);

        var heard = world.Listen(0.2f).Left;

        Assert.InRange(heard.Max(), 0.5f, 0.951f);
        var loudness = new float[1024];
        PitchMeter.Measure(heard.AsSpan(0, 2048), loudness);
        // At 48,000 samples a second the results lie 23.44 Hz apart: 128 is the speech at 3000 Hz,
        // 300 about 7031 Hz, where no tone lies.
        Assert.True(loudness[128] > 10 * loudness[300]);
    }

    [Fact]
    public void Steady_sound_allocates_nothing()
    {
        for (var i = 0; i < 100; i++)
            Play(new(i, 0, 3)).doppler = 1;
        var output = new float[1920];
        // This first round may still allocate, for buffers and the like; only the second is
        // measured.
        Listen();

        Assert.Equal(0, NewMemory.TakenBy(Listen));

        void Listen()
        {
            for (var i = 0; i < 100; i++)
            {
                world.Frames();
                SoundWorld.Mixer.Render(output);
            }
        }
    }

    public void Dispose() => world.Dispose();

    /// <summary>
    /// The source is complete before it is placed, so playOnEnable starts it with its clip and no
    /// test has to call Play on it.
    /// </summary>
    static AudioSource Play(Vector3 position, float hertz = 500)
    {
        var source = new AudioSource { clip = Listening.Tone(1, hertz), loop = true, spatialBlend = 1, playOnEnable = true };
        World.Place(new SceneObject("Source") { Transform = { LocalPosition = position }, Components = { source } });
        return source;
    }
}

/*
 * Checks when an AudioSource counts as playing, where its place in the clip stands, and what it
 * keeps hold of. Each test has a fresh world with one object, the radio, whose source plays the
 * clips. Frames and Seconds move the world on, while Listen also takes the sound from the mixer.
 * One world frame is a fiftieth of a second of sound, on which the counted frames rest.
 */
using System.Runtime.CompilerServices;

namespace Engine.Tests.Sound;

public sealed class AudioSourceTests : IDisposable
{
    readonly TestWorld world = new();
    /// <summary>
    /// Fields are set in the order written, so the world exists before the radio is placed in it.
    /// </summary>
    readonly AudioSource source = World.Place(new SceneObject("Radio")).Add<AudioSource>();

    /// <summary>
    /// The clip lasts 50 frames at pitch 1. Pitch 2 halves that, pitch 0.5 doubles it, and half a
    /// second of delay adds 25.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 50)]
    [InlineData(2, 0, 25)]
    [InlineData(0.5f, 0, 100)]
    [InlineData(1, 0.5f, 75)]
    public void Plays_exactly_as_long_as_the_clip_whatever_the_game_clock_does(float pitch, float delay, int frames)
    {
        Time.Scale = 0.0001f;
        (source.clip, source.pitch) = (Listening.Tone(), pitch);
        source.PlayDelayed(delay);

        world.Frames(frames - 1);
        Assert.True(source.IsPlaying);
        world.Frames();
        Assert.False(source.IsPlaying);
        Assert.Equal(0, source.Time);
    }

    [Fact]
    public void What_begins_while_the_world_stands_still_is_heard_from_its_beginning_afterwards()
    {
        Time.Scale = 0.0001f;
        (source.clip, source.restsWithWorld) = (Listening.Tone(), true);
        source.Play();
        Assert.Equal(0, world.Listen(0.5f).Left.Max());

        Time.Scale = 1;
        var (heard, _) = world.Listen(1.1f);
        // Nearly the whole second must come out after the stillness; a sample of exactly zero is
        // not counted, hence the room below 1.
        Assert.InRange(heard.Count(static sample => sample != 0) / (float)Mixer.Rate, 0.95f, 1);
    }

    [Fact]
    public void One_shots_run_beside_the_clip_and_count_as_playing()
    {
        source.clip = Listening.Tone(0.5f);
        source.Play();
        source.PlayOneShot(Listening.Tone(1));

        // The clip ends at 0.5 seconds, so only the one-shot is left.
        world.Seconds(0.6f);
        Assert.True(source.IsPlaying);
        source.Play();
        world.Seconds(0.4f);
        // The second start is 0.4 seconds into its 0.5, so there is still something for Stop to
        // end.
        Assert.True(source.IsPlaying);
        source.Stop();
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void A_pause_holds_the_place_and_play_goes_on_from_there()
    {
        source.clip = Listening.Tone();
        source.Play();
        world.Seconds(0.4f);
        source.Pause();
        // Longer than the clip, so a place that ran on would show.
        world.Seconds(2);

        Assert.False(source.IsPlaying);
        Assert.Equal(0.4f, source.Time, 0.01f);
        source.Play();
        world.Seconds(0.2f);
        Assert.Equal(0.6f, source.Time, 0.01f);
    }

    [Fact]
    public void The_place_can_be_written_before_and_during_play()
    {
        source.clip = Listening.Tone();
        source.Time = 0.5f;
        source.Play();
        world.Seconds(0.2f);
        Assert.Equal(0.7f, source.Time, 0.001f);

        source.Time = 0.1f;
        world.Seconds(0.2f);
        Assert.Equal(0.3f, source.Time, 0.001f);

        var ahead = new float[100];
        source.ReadSamples(ahead, ahead: 0.1f);
        var expected = new float[100];
        // The place is 0.3 seconds, and 0.1 ahead of it is 0.4.
        source.clip.Read((int)(0.4f * Mixer.Rate), expected);
        Assert.Equal(expected, ahead);
    }

    [Fact]
    public void Another_clip_ends_the_running_one_and_an_inactive_object_is_silent()
    {
        (source.clip, source.loop) = (Listening.Tone(), true);
        source.Play();
        world.Seconds(3);
        Assert.True(source.IsPlaying);

        source.clip = Listening.Tone();
        Assert.False(source.IsPlaying);
        source.Play();
        source.Object.Active = false;
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void A_sound_at_a_point_leaves_nothing_behind()
    {
        var passing = AudioSource.PlayAtPoint(Listening.Tone(0.5f), Vector3.UnitX);

        world.Seconds(0.48f);
        Assert.True(passing.Exists());
        // 0.48 seconds are 24 of the clip's 25 frames; the second of these two leaves time for the
        // removal.
        world.Frames(2);
        Assert.False(passing.Exists());
        Assert.Single(World.Roots);
    }

    [Fact]
    public void A_song_on_demand_is_held_only_while_somebody_plays_it()
    {
        var recordings = 0;
        var song = new AudioClip("Song", Mixer.Rate, 1, Mixer.Rate, _ => recordings++, onDemand: true);
        source.clip = song;

        for (var play = 1; play <= 2; play++)
        {
            source.Play();
            song.Read(0, []);
            source.Play();
            world.Frames();
            song.Read(0, []);
            // Two starts in a pass make one recording. The next pass needs another because the
            // clip was let go when it ended.
            Assert.Equal(play, recordings);
            world.Seconds(1.1f);
            Assert.False(source.IsPlaying);
        }
    }

    [Fact]
    public void Whoever_leafs_through_songs_waits_for_none_that_he_has_left()
    {
        var studio = new ManualResetEventSlim();
        var made = new List<string>();
        // Each recording waits at the gate, ten seconds at most, so none can finish while the
        // songs are changed.
        AudioClip[] songs = [.. Enumerable.Range(1, 10).Select(number => new AudioClip($"{number}", Mixer.Rate, 2, Mixer.Rate, _ =>
        {
            studio.Wait(10_000);
            lock (made)
                made.Add($"{number}");
        }, onDemand: true))];
        foreach (var song in songs)
        {
            source.clip = song;
            source.Play();
            world.Listen(0.04f);
        }
        Assert.Empty(made);

        // Nor does the game record them all at once, or after each other.
        studio.Set();
        Assert.True(SpinWait.SpinUntil(() => songs[^1].IsReady, 10_000));
        // Only a recording begun before the gate opened may join the last song's.
        Assert.InRange(made.Count, 1, 2);
    }

    [Fact]
    public void What_has_sounded_is_held_by_nobody()
    {
        var tones = Enumerable.Range(0, 5).Select(_ => Begin()).ToArray();
        world.Seconds(0.4f);
        GC.Collect();
        // One may still lie in some register.
        Assert.InRange(tones.Count(static tone => tone.IsAlive), 0, 1);

        // Kept out of line so that no local of the test itself still refers to the tone.
        [MethodImpl(MethodImplOptions.NoInlining)]
        WeakReference Begin()
        {
            var tone = Listening.Tone(0.2f);
            source.PlayOneShot(tone);
            return new(tone);
        }
    }

    [Fact]
    public void A_sound_device_that_dies_does_not_stop_the_time()
    {
        source.clip = Listening.Tone(2);
        source.Play();
        world.Listen(1);

        // From here the test takes no sound from the mixer, yet 2.6 seconds in all outlast the 2
        // of the clip.
        world.Seconds(1.6f);
        Assert.False(source.IsPlaying);
    }

    public void Dispose() => world.Dispose();
}

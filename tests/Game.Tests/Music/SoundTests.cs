/*
 * Tests the shared sound sources, the pause of all sound, the level of a song and the blending of
 * a crowd's murmur. The clips made here are silent, so those tests look at source states and
 * volumes, and only the song from the resources is measured by its samples.
 */
namespace Game.Tests.Music;

public sealed class SoundTests : GameTest
{
    /// <summary>
    /// Half a second long, so it is still playing while others start and has ended after a run of
    /// 0.8 seconds.
    /// </summary>
    static readonly AudioClip beep = new("Beep", new float[Mixer.Rate / 2]);

    [Fact]
    public void World_sounds_share_sources_that_come_free_again()
    {
        var template = new SceneObject("Source") { Components = { new AudioSource() } };
        var manager = new AudioManager { template = template };
        var pool = World.Place(new SceneObject("Sounds") { Components = { manager }, Children = { template } });

        // No frame passes between the calls, so no source comes free and each of the seven sounds
        // needs its own.
        for (var i = 0; i < 7; i++)
            manager.Play(beep, Vector3.One, 1, 10);
        Assert.Equal(["Audio_0", "Audio_1", "Audio_2", "Audio_3", "Audio_4", "Audio_5", "Audio_7"],
            pool.Children.Where(source => source.Active).Select(source => source.Name).Order());

        Run(0.8f);
        Assert.DoesNotContain(pool.Children, source => source.Active);
    }

    /// <summary>
    /// A volume set during a pause must stay unheard but be remembered, so 0.6 shows up only when
    /// the pause ends.
    /// </summary>
    [Fact]
    public void A_pause_silences_sounds_and_keeps_their_volume()
    {
        var volumes = Place(new AudioVolumeManager());
        volumes.IsPaused = true;
        volumes.SetSoundsVolume(0.6f);
        Assert.Equal(0, AudioListener.Volume);
        volumes.IsPaused = false;
        Assert.Equal(0.6f, AudioListener.Volume);
    }

    [Fact]
    public void A_song_of_the_game_is_loud_enough_and_never_clips()
    {
        var song = Resources.Load<AudioClip>("Music/14")!;
        var sound = new float[song.Frames];
        song.Read(0, sound);

        // The root mean square stands for loudness over the whole song, while the peak below 0.95
        // leaves room before clipping at 1.
        Assert.InRange(MathF.Sqrt(sound.Average(sample => sample * sample)), 0.06f, 0.25f);
        Assert.True(sound.Max(MathF.Abs) < 0.95f);
        Assert.True(sound[^100..].Max(MathF.Abs) < 0.01f, "It ends in silence.");
    }

    [Fact]
    public void A_crowd_that_murmurs_without_end_is_as_loud_as_before_after_a_pause()
    {
        AudioClip[] murmurs = [.. Enumerable.Range(0, 3).Select(static i => new AudioClip($"Murmur {i}", new float[Mixer.Rate * 4]))];
        var crowd = new RandomAudioBlender { AudioClips = murmurs, SourceA = new(), SourceB = new() };
        World.Place(new SceneObject("Crowd") { Components = { crowd, crowd.SourceA, crowd.SourceB } });
        Run(1);
        // Slows time almost to a halt for five seconds, longer than a murmur of four, so the clips
        // can run out while the blending hardly moves.
        Time.Scale = 0.0001f;
        Run(5);
        Time.Scale = 1;
        // Twelve seconds span several murmurs, so the check meets a number of changes from one
        // source to the other. At each moment both volumes together must make 1.
        for (var time = 0f; time < 12; time += 0.1f)
        {
            Run(0.1f);
            // One that ends between two pictures takes its last whisper along.
            Assert.Equal(1, Loudness(crowd.SourceA) + Loudness(crowd.SourceB), Picture + 0.01f);
        }

        // A source that has stopped keeps its last volume, so it must count as 0 here or the sum
        // would be too high.
        static float Loudness(AudioSource source) => source.IsPlaying ? source.volume : 0;
    }
}

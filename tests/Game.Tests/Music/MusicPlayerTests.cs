/*
 * Tests who may be heard when the player's own music, a car radio, a band in a house and the menu
 * theme compete. PlaceMusic places the MusicPlayer that the others give way to or take over from,
 * and each test then places its rival beside it. The sources react in their updates, so nearly
 * each change is followed by a short Run before the check. Songs are known by their index in the
 * shared songs array, which is also the index for disabling them.
 */
using Game.Tests.Boot;

namespace Game.Tests.Music;

public sealed class MusicPlayerTests : GameTest
{
    /// <summary>
    /// Silent clips of Mixer.Rate samples, one second each, so that songs end and change within a
    /// short run.
    /// </summary>
    readonly AudioClip[] songs = [.. Enumerable.Range(0, 4).Select(i => new AudioClip($"Song {i}", new float[Mixer.Rate]))];
    readonly SaveEntities saves;

    /// <summary>
    /// Gives each test enough memory for music. The settings are also saved, because EnterCity
    /// brings in a SaveEntities of its own that has to read them.
    /// </summary>
    public MusicPlayerTests()
    {
        saves = Place(new SaveEntities());
        saves.SettingsSave.memoryRam = 4000;
        saves.SettingsSave.Save();
    }

    /// <summary>
    /// Song 1 is disabled and song 3 must come first. Six seconds are enough for the three others
    /// to be heard, as each lasts one.
    /// </summary>
    [Fact]
    public void The_city_begins_with_the_last_song_and_goes_on_with_all_that_are_liked()
    {
        saves.SettingsSave.disabledSongIndexes = [1];
        saves.SettingsSave.Save();
        var player = PlaceMusic();
        EnterCity();
        Assert.True(player.IsPlaying(songs[3]));

        var heard = new HashSet<AudioClip>();
        for (var time = 0f; time < 6; time += 0.1f)
        {
            Run(0.1f);
            heard.Add(player.Find<AudioSource>()!.clip!);
        }
        Assert.Equal([songs[0], songs[2], songs[3]], songs.Where(heard.Contains));
    }

    /// <summary>
    /// Either reason is enough alone: music switched off with plenty of memory, or switched on with
    /// 1599.
    /// </summary>
    [Theory]
    [InlineData(false, 4000)]
    [InlineData(true, 1599)]
    public void No_music_where_it_is_not_wanted_or_memory_is_short(bool isWanted, int memory)
    {
        (saves.SettingsSave.musicEnabled, saves.SettingsSave.memoryRam) = (isWanted, memory);
        saves.SettingsSave.Save();
        var player = PlaceMusic();
        EnterCity();
        Assert.False(player.IsAutoplay);
    }

    [Fact]
    public void The_radio_skips_stations_without_liked_songs_and_hands_the_music_back()
    {
        var player = PlaceMusic();
        player.Play();
        // Takes away the only song of station B, so the step after A must land on C.
        player.RemoveFromPlaylist(1);
        var radio = new RadioPlayer
        {
            stations =
            [
                new() { Name = "A", Clips = [songs[0]] }, new() { Name = "B", Clips = [songs[1]] },
                new() { Name = "C", Clips = [songs[2]] },
            ],
        };
        World.Place(new SceneObject("Radio") { Components = { new AudioSource(), radio } });
        Run(0.1f);
        Assert.Equal("OFF", radio.Name);

        radio.SetNextStation();
        Run(0.1f);
        Assert.Equal(("A", false), (radio.Name, player.IsAutoplay));
        radio.SetNextStation();
        Assert.Equal("C", radio.Name);

        // A song chosen by hand silences the radio without switching it off. When the song is
        // stopped the radio resumes with its own clip, and only radio.Stop gives autoplay back to
        // the player.
        player.Play(songs[3]);
        Run(0.1f);
        Assert.False(radio.Find<AudioSource>()!.IsPlaying);
        player.Stop();
        Run(0.1f);
        Assert.Equal((true, songs[2]), (radio.Find<AudioSource>()!.IsPlaying, radio.Find<AudioSource>()!.clip));

        radio.Stop();
        Assert.Equal(("OFF", true), (radio.Name, player.IsAutoplay));
    }

    [Fact]
    public void The_radio_rests_while_the_game_does_and_goes_on_with_its_song_unless_that_was_taken_off()
    {
        var player = PlaceMusic();
        var volumes = Place(new AudioVolumeManager());
        var radio = new RadioPlayer { stations = [new() { Name = "A", Clips = songs }] };
        // This source ignores the listener's volume, so a pause that only turns that volume down
        // would not silence it. The radio has to stop it by itself.
        World.Place(new SceneObject("Radio") { Components = { new AudioSource { ignoresListenerVolume = true }, radio } });
        Run(0.1f);
        radio.SetNextStation();
        Run(0.5f);
        var source = radio.Find<AudioSource>()!;
        var song = source.clip;

        Rest();
        Assert.Equal((true, song), (source.IsPlaying, source.clip));
        // The song is taken off while the radio still has it as its clip, so the next resume must
        // pick another one.
        player.RemoveFromPlaylist(Array.IndexOf(songs, song));
        Rest();
        Assert.True(source.IsPlaying);
        Assert.NotEqual(song, source.clip);

        // The pause of two seconds outlasts a song of one second. A clip that ran on unheard would
        // have ended by then, and the radio would come back with a different one.
        void Rest()
        {
            volumes.IsPaused = true;
            Run(2);
            Assert.False(source.IsPlaying);
            volumes.IsPaused = false;
            Run(0.1f);
        }
    }

    /// <summary>
    /// Each station has one song and bears its name, so the name tells which station plays.
    /// StarRadio must return to the one chosen before Stop, and the next round steps on from there
    /// through all four.
    /// </summary>
    [Fact]
    public void The_radio_goes_on_with_the_station_of_before()
    {
        PlaceMusic();
        var radio = new RadioPlayer { stations = [.. songs.Select(song => new RadioPlayer.Station { Name = song.Name, Clips = [song] })] };
        World.Place(new SceneObject("Radio") { Components = { new AudioSource(), radio } });
        Run(0.02f);
        foreach (var song in songs)
        {
            radio.SetNextStation();
            radio.Stop();
            radio.StarRadio(0, randomStation: false);
            Run(0.02f);
            Assert.Equal(song.Name, radio.Name);
        }
    }

    [Fact]
    public void Where_a_band_plays_the_own_music_waits_until_one_leaves_also_after_a_pause()
    {
        var player = PlaceMusic();
        player.Play();
        var band = World.Place(HouseMusic.Build("Band", new() { clip = songs[0] }));
        Run(0.1f);
        // Ending a pause normally resumes the music, which must not happen while the band plays.
        player.IsPaused = true;
        player.IsPaused = false;
        Run(0.1f);
        Assert.False(player.Find<AudioSource>()!.IsPlaying);

        // One may listen into songs all the same.
        player.Stop();
        player.Play(songs[1]);
        Run(0.1f);
        Assert.Equal((true, false), (player.IsPlaying(songs[1]), band.Find<AudioSource>()!.IsPlaying));
        // Autoplay is background music and yields to the band again, unlike the song picked by
        // hand just before.
        player.IsAutoplay = true;
        Run(0.1f);
        Assert.Equal((false, true), (player.IsHeard, band.Find<AudioSource>()!.IsPlaying));

        band.Destroy();
        Run(0.1f);
        Assert.True(player.Find<AudioSource>()!.IsPlaying);
    }

    /// <summary>
    /// The theme loops, so it falls silent only when something makes it. A song on trial does so
    /// for its own length, and switching music off does so for good.
    /// </summary>
    [Fact]
    public void The_theme_of_the_menu_makes_way_for_songs_that_one_tries_and_ends_with_all_music()
    {
        var (player, theme) = (PlaceMusic(), new AudioSource { clip = songs[0], loop = true });
        World.Place(new SceneObject("Theme") { Components = { theme, new MenuMusic() } });
        Hear(isTheme: true);
        player.Play(songs[1]);
        Hear(isTheme: false);
        player.Stop();
        Hear(isTheme: true);
        saves.SettingsSave.musicEnabled = false;
        Hear(isTheme: false);

        void Hear(bool isTheme)
        {
            Run(0.05f);
            Assert.Equal(isTheme, theme.IsPlaying);
        }
    }

    MusicPlayer PlaceMusic()
    {
        var player = new MusicPlayer { Clips = songs };
        World.Place(new SceneObject("Music") { Tag = Tags.MusicPlayer, Components = { new AudioSource(), player } });
        return player;
    }

    /// <summary>
    /// Loads a small scene with only a SaveEntities in place of the real city. The replacement
    /// lasts until the method returns, so loading and the first frames must happen inside it.
    /// </summary>
    static void EnterCity()
    {
        using var city = new StandInScene(SceneNames.GameScene, new SaveEntities());
        SceneLoader.Load(SceneNames.GameScene);
        Run(0.02f);
    }
}

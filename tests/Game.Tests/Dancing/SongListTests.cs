/*
 * Checks the list of songs from the folder on the disk to the dance floor: finding, fetching,
 * buying, playing and deleting them. Tests write files into SongFolder.Place, call Refresh so that
 * the explorer reads the folder again, and Fetch a song by its name. The fetched songs lie in
 * DropboxMusic.Folder, where some tests put an empty file to pass for one. Reading and fetching go
 * on beside the game, so results are waited for with Await. The base class deletes both folders
 * after each test.
 */
using App.Dancing;
using Content.Places.Club.Songs;
using Engine.Sound.Files;

namespace Game.Tests.Dancing;

public sealed class SongListTests : DanceFloor
{
    static DropboxFileExplorer Explorer => World.Find<DropboxFileExplorer>()!;

    static string List => Path.Combine(SongFolder.Place, "music_list.txt");

    /// <summary>
    /// The songs of the house stand first in the library, so whatever follows them is the player's.
    /// They are sorted to make the comparison independent of the order in the list.
    /// </summary>
    static IEnumerable<string> OwnSongs => Library.songs.Skip(Repertoire.All.Length).Select(static song => song.MusicName).Order();

    /// <summary>Enter chooses the song first, and from then on whatever comes next.</summary>
    [Theory]
    [InlineData(Key.E)]
    [InlineData(Key.Enter)]
    public void A_song_is_fetched_taken_and_danced_to(Key key)
    {
        Run(0.1f);
        Assert.Equal("Sugar Comet", Library.selectedSong!.MusicName);
        if (key == Key.Enter)
            Press(key);
        Press(key);
        Run(0.1f);
        Assert.True(IsOpen("Fetching"));
        // Escape must not close the dialog while the song is still being fetched.
        Press(Key.Escape);
        Assert.True(IsOpen("Fetching"), "It was left before the song had come.");
        Await(() => Library.selectedSong.Downloaded);
        Run(0.1f);
        Assert.Equal("\"Sugar Comet\" is here. Listen!", Game.dancingPopupManager.songDownloadingText.text);
        // The same key leads through all the steps: this press leaves the message, the next buys
        // the song and the last one begins the dance.
        Press(key);
        Run(0.5f);

        Assert.True(Library.selectedSong.Locked);
        Press(key);
        Assert.False(Library.selectedSong.Locked);
        Press(key);
        Run(4);
        Assert.True(World.Find<DancingView>().Exists());
        // The source may hold another clip at first, so its name is waited for as well as its
        // playing.
        Await(() => Game.mainAudioSource.clip?.Name == "Sugar Comet" && Game.mainAudioSource.IsPlaying);
    }

    [Fact]
    public void Whoever_comes_back_from_a_dance_sees_his_song_in_the_list()
    {
        // Takes the last row found, which may lie outside the visible part until the list scrolls
        // to it.
        var row = World.FindAll<DancingSongGridRow>()[^1];
        Selection.Select(row.Object);
        Run(0.2f);
        var panels = World.Find<DancingUITransitionsManager>()!.PanelManager!;
        panels.OpenPanel(PanelType.DancingMiniGame, playOutro: false);
        Run(1);
        panels.OpenPanel(PanelType.DancingMiniGameMenu, playOutro: false);
        Run(1);
        Assert.Same(row.Object, Selection.Current);
        var window = row.FindAbove<ScrollView>()!.content!.Object.Parent!.Find<UiRect>()!;
        // The row's centre is taken to world coordinates first, so that it can be compared with
        // the window around the scrolled content.
        Assert.True(window.Contains(row.Transform.TransformPoint(new(row.Find<UiRect>()!.Area.Center, 0))));
    }

    [Fact]
    public void A_song_that_is_too_dear_stays_where_it_is_and_help_is_offered()
    {
        var song = Library.selectedSong = Library.songs[1];
        Directory.CreateDirectory(DropboxMusic.Folder);
        // The empty file makes the song pass for fetched, so only its price stands in the way.
        File.WriteAllText(song.FileLocalPath, "");
        ServiceLocator.SendMessage(MessageID.DancingMiniGame.BuyMusicPressed, null);
        Run(0.1f);
        Assert.True(song.Locked);
        Assert.True(World.Find<ViewsManager>()!.CompareActiveViewType(PanelType.NoIAPOffers));
        Assert.Contains(World.Find<App.GUI.HUD.HUDText>()!.FindAllBelow<Label>(),
            static line => line.text.Contains("more needed", StringComparison.Ordinal));
    }

    [Fact]
    public void Whoever_throws_his_songs_away_no_longer_reads_that_one_is_here()
    {
        Fetch("Sugar Comet");
        // Both the file and the message about it must be there first, or their disappearance would
        // prove nothing.
        Await(static () => Library.selectedSong!.Downloaded && Explorer.fileStatusText.text != "");
        Run(0.1f);
        ServiceLocator.SendMessage(MessageID.DancingMiniGame.DeleteCachedMusicConfirmed, null);
        Assert.Equal((false, ""), (Library.selectedSong!.Downloaded, Explorer.fileStatusText.text));
    }

    [Fact]
    public void A_file_that_is_no_music_leaves_nobody_alone_on_the_floor()
    {
        var song = Library.selectedSong = Library.songs[0];
        song.Locked = false;
        Directory.CreateDirectory(DropboxMusic.Folder);
        // The song is unlocked and its file exists, so the trouble shows only when the file is
        // read. The game must then end in the dialog instead of waiting for music.
        File.WriteAllText(song.FileLocalPath, "");
        ServiceLocator.SendMessage(MessageID.DancingMiniGame.PlayMusicPressed, null);
        Await(static () => IsOpen("Failed"));
    }

    [Fact]
    public void Whatever_the_player_puts_into_the_folder_stands_in_the_list_and_is_refused_in_words_where_it_is_no_music()
    {
        Put("My Tune.wav");
        File.WriteAllText(Path.Combine(SongFolder.Place, "Broken.mp3"), "");
        File.WriteAllText(Path.Combine(SongFolder.Place, "歌.mp3"), "");
        Refresh();
        // The third file gets a number for a name, counted over the whole list: after ten songs of
        // the house it would be "No. 13".
        Assert.Equal(["Broken", "My Tune", $"No. {Repertoire.All.Length + 3}"], OwnSongs);

        Fetch("My Tune");
        Await(static () => Library.selectedSong!.mainAudioClip is not null);
        Fetch("Broken");
        Await(static () => Explorer.fileStatusText.text == "\"Broken\" can't be played: it is empty");
        Assert.False(Library.selectedSong!.Downloaded);
    }

    [Fact]
    public void An_own_song_may_have_a_colon_in_its_name()
    {
        // Windows allows no colon in a file name, so there is nothing to test there.
        if (OperatingSystem.IsWindows())
            return;
        Put("Night: Part 2.wav");
        Refresh();
        Assert.Contains("Night: Part 2", OwnSongs);
    }

    /// <param name="list">As it was kept by an earlier version.</param>
    [Theory]
    [InlineData("")]
    [InlineData("""{ "music": [{ "FileName": "My Tune.wav", "MusicName": "My Tune", "DifficultyMultiplier": 1.4 }] }""")]
    public void A_symbol_of_an_own_song_can_be_hit_when_its_beat_is_heard(string list)
    {
        // The empty case writes no list at all, and the song is then found by its file alone.
        if (list != "")
            File.WriteAllText(List, list);
        Put("My Tune.wav");
        Refresh();
        Fetch("My Tune");
        Await(static () => Library.selectedSong!.mainAudioClip is not null);
        World.Find<DancingUITransitionsManager>()!.PanelManager!.OpenPanel(PanelType.DancingMiniGame, playOutro: false);
        Library.StartDancing();
        // The hidden source runs ahead of the one that is heard. Waiting for a lead of more than 2
        // seconds skips the start, when the audible one may not be playing yet.
        Await(static () => Game.hiddenAudioSource.Time > Game.mainAudioSource.Time + 2 && Game.mainAudioSource.IsPlaying);
        // The time a symbol needs to the middle of its ring. Beats are found in the hidden source,
        // so its lead must be just as long for the symbol to arrive when the beat is heard. A
        // speed of 3 and a multiplier of 1 would make it 2.7 seconds.
        var seconds = 0.9f * Game.symbolAppearingSpeed / Game.globalSpeedMultiplier;
        Assert.Equal(seconds, Game.hiddenAudioSource.Time - Game.mainAudioSource.Time, 0.1f);
    }

    [Fact]
    public void An_own_song_that_is_gone_leaves_the_list_unless_it_was_fetched_and_comes_back_on_its_old_terms()
    {
        Put("Old.wav");
        Put("Kept.wav");
        Refresh();
        Fetch("Kept");
        Await(static () => Library.selectedSong!.mainAudioClip is not null);
        // The quotes confine the change to the song's title; the file name "Old.wav" stays, and by
        // it the entry is found again.
        File.WriteAllText(List, File.ReadAllText(List).Replace("\"Old\"", "\"My Oldest\""));
        File.Move(Path.Combine(SongFolder.Place, "Old.wav"), Path.Combine(SongFolder.Place, "New.wav"));
        File.Delete(Path.Combine(SongFolder.Place, "Kept.wav"));
        Refresh();
        // "New" is a new song to the list, since its file name is unknown there. "Kept" stays
        // without its file because it was fetched.
        Assert.Equal(["Kept", "New"], OwnSongs);

        Put("Old.wav");
        Refresh();
        // The changed title can only come from the old entry, so that must outlast the time when
        // its file was missing.
        Assert.Contains("My Oldest", OwnSongs);
    }

    [Fact]
    public void Whoever_fills_the_folder_before_his_first_visit_finds_his_songs_beside_those_of_the_house()
    {
        // Removes what the opening of the scene has put there, so the folder holds the player's
        // file but no list.
        Directory.Delete(SongFolder.Place, recursive: true);
        Directory.CreateDirectory(SongFolder.Place);
        Put("My Tune.wav");

        Refresh();

        Assert.Equal("", Explorer.fileStatusText.text);
        Assert.Equal(Repertoire.All.Length + 1, Explorer.list.Children.Count);
        Assert.Contains(Library.songs, static song => song.MusicName == "My Tune");
    }

    [Fact]
    public void Where_the_song_folder_cannot_be_written_the_songs_of_the_house_play_all_the_same()
    {
        // A file now has the folder's name, so neither the folder nor a list inside it can be
        // created.
        Directory.Delete(SongFolder.Place, recursive: true);
        // Not even a folder can be made there.
        File.WriteAllText(SongFolder.Place, "");
        try
        {
            Explorer.RefreshSongList();
            Await(() => !Explorer.isRefreshing);
            Assert.Equal(Repertoire.All.Length, Explorer.list.Children.Count);

            (Library.selectedSong = Library.songs[0]).downloadSongAction!();
            Await(static () => Library.selectedSong!.Downloaded);
        }
        finally
        {
            // The clean-up of the base class deletes folders only. This file would stay behind and
            // spoil the tests that follow.
            File.Delete(SongFolder.Place);
        }
    }

    [Fact]
    public void Nothing_in_a_list_is_taken_on_trust()
    {
        // Entries that are null, have no file name or name a path instead of a plain file are
        // dropped, which leaves only "fine.wav".
        var songs = DropboxMusicList.Parse("""
            { "music": [
                { "FileName": "../progress.json", "MusicName": "Above" }, { "FileName": "/etc/passwd" }, { "FileName": "a\\b.wav" },
                { "FileName": ".." }, { "FileName": null }, null,
                { "FileName": "fine.wav", "Price": -500, "DifficultyMultiplier": 0, "MinDelayBetweenSymbols": 1e30, "ScoreMultiplier": 1e39 }
            ] }
            """);
        var song = Assert.Single(songs);
        // Values out of range fall back one by one without costing the song its place: -500
        // becomes 0, a difficulty of 0 becomes 1.4, and 1e39, too large for a float, becomes 1.
        Assert.Equal((0, 1.4f, 1, 1), (song.Price, song.DifficultyMultiplier, song.MinDelayBetweenSymbols, song.ScoreMultiplier));
    }

    /// <summary>What becomes of the list, what the player reads, and whether a fetched song that no list names is thrown away.</summary>
    [Theory]
    [InlineData("{ \"music\": [] }", "", false)]
    [InlineData("{ \"music\": [", "Failed to download Music list", true)]
    public void A_broken_list_is_told_in_words_and_leaves_the_fetched_songs_alone(string list, string words, bool isKept)
    {
        Directory.CreateDirectory(DropboxMusic.Folder);
        var fetched = Path.Combine(DropboxMusic.Folder, "Old Song.WAV");
        File.WriteAllText(fetched, "");
        File.WriteAllText(List, list);

        // This call is not waited for, so the one in Refresh may come while the first is still at
        // work.
        Explorer.RefreshSongList();
        Refresh();

        Assert.StartsWith(words, Explorer.fileStatusText.text);
        // A list that can be read and names no song lets the fetched file go. One that can't be
        // read says nothing about the file, so it must stay.
        Assert.Equal(isKept, File.Exists(fetched));
        Assert.Equal(isKept, Explorer.dancingView.noInternetSection.Active);
        // A valid empty list is shown as it is, without songs of the house; these step in only
        // where the list is broken.
        Assert.Equal(isKept ? Repertoire.All.Length : 0, Explorer.list.Children.Count);

        // The folder is as new again, and so is the list.
        Directory.Delete(SongFolder.Place, recursive: true);
        // With the broken or empty list gone, a fresh one with the songs of the house takes its
        // place.
        Refresh();
        Assert.Equal(Repertoire.All.Length, Explorer.list.Children.Count);
    }

    /// <summary>
    /// Writes silence, as a new array is all zeros. The file is closed on return, so a Refresh
    /// right after it can read it.
    /// </summary>
    static void Put(string name)
    {
        using var file = File.Create(Path.Combine(SongFolder.Place, name));
        WavFile.Write(file, new float[20 * Mixer.Rate], channels: 2);
    }

    /// <summary>
    /// Returns only when the explorer has finished; before that the library may still hold the old
    /// songs.
    /// </summary>
    static void Refresh()
    {
        Explorer.RefreshSongList();
        Await(static () => !Explorer.isRefreshing);
    }

    /// <summary>
    /// Selects the song and starts fetching, but doesn't wait for it: the caller must Await the
    /// result. The name must be in the list, or the call throws.
    /// </summary>
    static void Fetch(string name) =>
        (Library.selectedSong = Library.songs.Find(song => song.MusicName == name)!).downloadSongAction!();
}

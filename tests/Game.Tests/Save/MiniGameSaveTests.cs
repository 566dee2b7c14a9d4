/*
 * Covers two kinds of saved state outside the player's own save: progress in dancing songs and the
 * last teleports. Song progress is copied from the save entity into whatever objects implement
 * ISongProgress, here the nested Song. Teleports are kept in static members of SaveEnterPoint, so
 * the test removes what it has saved.
 */
namespace Game.Tests.Save;

public sealed class MiniGameSaveTests : GameTest
{
    [Fact]
    public void Songs_get_their_progress_back_however_often_the_list_is_refreshed()
    {
        var dancing = new DancingMinigameSaveEntity("root", "dancing");
        dancing.LoadSongs([new Song("Sunrise")]);
        (dancing.GetSongSave("Sunrise")!.isOwned, dancing.GetSongSave("Sunrise")!.highScore) = (true, 900);
        dancing.Save();
        var (known, unknown, fileless) = (new Song("Sunrise"), new Song("Noon"), new Song("Sunset", file: ""));
        dancing.LoadSongs([known, unknown, fileless]);
        // A repeated refresh must neither add songs again nor reset what was copied: Sunrise, Noon
        // and Sunset remain three entries after three loads.
        dancing.LoadSongs([known, unknown, fileless]);

        Assert.Equal(3, dancing.songs.Count);
        Assert.Equal((false, 900), (known.Locked, known.HighScore));
        Assert.Equal((true, 0), (unknown.Locked, unknown.HighScore));
        // A song with an empty file name is unlocked although nobody owns it.
        Assert.False(fileless.Locked);
    }

    [Fact]
    public void The_way_back_leads_to_where_the_player_came_from()
    {
        var there = new TeleportData
        {
            from = new() { position = Vector3.One, sceneType = SceneType.Game },
            to = new() { sceneType = SceneType.CasinoMiniGame },
        };
        var back = there.WayBack();
        SaveEnterPoint.SaveUsedTeleport(there);
        SaveEnterPoint.LastUsedTeleport = back;
        // SetPosition takes effect once: 5 is accepted even after this direct assignment, and 6 is
        // ignored. The start of the way there keeps its One, so the way back must hold a point of
        // its own.
        back.to.position = Vector3.Zero;
        back.to.SetPosition(new(5, 0, 0));
        back.to.SetPosition(new(6, 0, 0));

        Assert.Equal((SceneType.CasinoMiniGame, SceneType.Game), (back.from.sceneType, back.to.sceneType));
        Assert.Equal((new(5, 0, 0), Vector3.One), (back.to.position, there.from.position));
        // With the way back as the last used teleport, the search returns the very object saved
        // for the way there, not a copy.
        Assert.Same(there, SaveEnterPoint.FindUsedTeleportByArrival());
        SaveEnterPoint.RemoveUsedTeleport(there);
        Assert.Null(SaveEnterPoint.FindUsedTeleportByArrival());
    }

    sealed class Song(string name, string file = "song.ogg") : ISongProgress
    {
        public string MusicName => name;
        public string? FileName => file;
        public bool Locked { get; set; }
        public int Stars { get; set; }
        public int HighScore { get; set; }
    }
}

using App.Dancing;
using Content.Music;
using Content.Places.Club.Songs;

namespace Content;

/// <summary>The door to everything authored: scenes, templates, catalogues, sounds and keys.</summary>
public static class GameContent
{
    /// <summary>Where a player begins.</summary>
    public const string FirstScene = "LoadingStart";

    /// <param name="cache">A folder for what takes long to make. Without one it is made again in every run.</param>
    /// <param name="data">A folder for what is the player's own; wanted where there is a cache.</param>
    public static void Register(string? cache = null, string? data = null)
    {
        if (cache is not null && data is not null)
        {
            KeepWhatTakesLong(cache);
            DropboxMusic.Folder = Path.Combine(cache, "dance songs");
            SongFolder.MoveTo(Path.Combine(data, "songs"), before: Path.Combine(cache, "song folder"));
        }
        Resources.Register(typeof(GameContent).Assembly);
        Hud.KeyMap.Apply();
    }

    /// <summary>The ground that people walk on, and songs: made once, and again after every change to the game.</summary>
    public static void KeepWhatTakesLong(string folder) =>
        (NavigationSurface.CacheFolder, SongShelf.Folder) = (Path.Combine(folder, "ground"), Path.Combine(folder, "songs"));
}

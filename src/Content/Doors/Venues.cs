/*
 * Lists the scenes that have doors, with the spot, text, icon and surroundings of each. Doorways
 * asks Of for both ends of a way, so one entry here serves the way in and the way out.
 */
namespace Content.Doors;

static class Venues
{
    public static readonly Venue City = new(SceneType.Game, TeleportSpawnPointType.None, 31100, "Map");

    /// <summary>
    /// City must stay declared above this array: static fields are initialized in textual order,
    /// and otherwise its entry would be null and the search in Of would fail on it.
    /// </summary>
    static readonly Venue[] all =
    [
        City,
        new(SceneType.Menu, TeleportSpawnPointType.MenuSpawnPoint, 31101, "Menu"),
        new(SceneType.HairDressingMiniGame, TeleportSpawnPointType.HairDresserSpawnPoint, 31102, "Scissors"),
        new(SceneType.CasinoMiniGame, TeleportSpawnPointType.CasinoSpawnPoint, 31103, "Dice"),
        new(SceneType.RouletteMiniGame, TeleportSpawnPointType.RouletteSpawnPoint, 31104, "Dice", SceneType.CasinoMiniGame),
        new(SceneType.BlackJackMiniGame, TeleportSpawnPointType.BlackJackSpawnPoint, 31105, "Cards", SceneType.CasinoMiniGame),
        new(SceneType.LootScene, TeleportSpawnPointType.LootSpawnPoint, 31106, "Gift", IsAnywhere: true),
        new(SceneType.DancingMiniGame, TeleportSpawnPointType.DancingGameSpawnPoint, 31107, "Music"),
        new(SceneType.AirTracksMinigame, TeleportSpawnPointType.AirTracksSpawnPoint, 31108, "Plane"),
        new(SceneType.PrisonFightClub, TeleportSpawnPointType.PrisonFightSpawnPoint, 31109, "Punch"),
    ];

    /// <summary>
    /// A scene that is not listed yields City instead of null, so callers need no check.
    /// </summary>
    public static Venue Of(SceneType scene) => Array.Find(all, venue => venue.Scene == scene) ?? City;
}

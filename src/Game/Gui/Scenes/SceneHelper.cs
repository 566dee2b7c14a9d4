/*
 * One table written by hand gives the name for each scene type, and a second, made from it, leads
 * back from name to type. A new scene is added to the first only. Both lookups log an error when
 * they fail, but one then answers Game and the other null.
 */
namespace App.GUI;

/// <summary>Translates between scene types and the names of scenes.</summary>
public static class SceneHelper
{
    static readonly Dictionary<SceneType, string> names = new()
    {
        [SceneType.Game] = SceneNames.GameScene,
        [SceneType.Menu] = SceneNames.MenuScene,
        [SceneType.HairDressingMiniGame] = SceneNames.HairdressingSaloonScene,
        [SceneType.RouletteMiniGame] = SceneNames.RouletteScene,
        [SceneType.CasinoMiniGame] = SceneNames.Casino,
        [SceneType.BlackJackMiniGame] = SceneNames.BlackJackScene,
        [SceneType.LootScene] = SceneNames.LootScene,
        [SceneType.MenuAndroid] = SceneNames.AndroidMenuScene,
        [SceneType.MenuHuawei] = SceneNames.HuaweiMenuScene,
        [SceneType.DancingMiniGame] = SceneNames.DancingMinigameScene,
        [SceneType.AirTracksMinigame] = SceneNames.AirTracksMinigameScene,
        [SceneType.PrisonFightClub] = SceneNames.PrisonFightClubScene,
    };

    /// <summary>
    /// Has to stand below names, since static fields are set in the order of the text. ToDictionary
    /// throws on a repeated key, so no two types may share a scene name.
    /// </summary>
    static readonly Dictionary<string, SceneType> types = names.ToDictionary(pair => pair.Value, pair => pair.Key);

    public static SceneType GetActiveSceneType() => GetSceneTypeBySceneName(SceneLoader.ActiveScene.Name);

    /// <summary>
    /// An unknown name counts as Game, so a caller can't tell it from the real one but by the log.
    /// </summary>
    public static SceneType GetSceneTypeBySceneName(string name)
    {
        if (types.TryGetValue(name, out var type))
            return type;
        Log.Error($"Not defined Scene name: {name}, default return Game.");
        return SceneType.Game;
    }

    /// <summary>
    /// Null for a type without a name, which the caller has to check.
    /// </summary>
    public static string? GetSceneNameBySceneType(SceneType type)
    {
        if (names.TryGetValue(type, out var name))
            return name;
        Log.Error(EnumErrors.GetEnumNotDefinedError(type));
        return null;
    }
}

/*
 * Holds one table of types and names and searches it from the top in both directions, so the order
 * of its rows matters. Several names may share a type, and the way there and back can end
 * elsewhere: TestRoads gives Game, but Game gives GameScene. A failed search logs an error; an
 * unknown name then counts as Game, while an unknown type has no name.
 */
namespace App.GUI;

/// <summary>Translates between scene types and the names of scenes.</summary>
public static class SceneHelper
{
    /// <summary>Who asks for a type gets the first scene of it.</summary>
    static readonly (SceneType Type, string Name)[] scenes =
    [
        (SceneType.Game, SceneNames.GameScene),
        (SceneType.Menu, SceneNames.MenuScene),
        (SceneType.HairDressingMiniGame, SceneNames.HairdressingSaloonScene),
        (SceneType.RouletteMiniGame, SceneNames.RouletteScene),
        (SceneType.CasinoMiniGame, SceneNames.Casino),
        (SceneType.BlackJackMiniGame, SceneNames.BlackJackScene),
        (SceneType.LootScene, SceneNames.LootScene),
        (SceneType.MenuAndroid, SceneNames.AndroidMenuScene),
        (SceneType.MenuHuawei, SceneNames.HuaweiMenuScene),
        (SceneType.DancingMiniGame, SceneNames.DancingMinigameScene),
        (SceneType.AirTracksMinigame, SceneNames.AirTracksMinigameScene),
        (SceneType.PrisonFightClub, SceneNames.PrisonFightClubScene),
        (SceneType.Game, SceneNames.ProvingGround),
        (SceneType.Game, SceneNames.BossArena),
        (SceneType.Game, SceneNames.TestRoads),
        // Like in a menu, there is no hero to steer.
        (SceneType.Menu, SceneNames.Showpieces),
    ];

    public static SceneType GetActiveSceneType() => GetSceneTypeBySceneName(SceneLoader.ActiveScene.Name);

    /// <summary>
    /// The name must match exactly, upper and lower case included.
    /// </summary>
    public static SceneType GetSceneTypeBySceneName(string name)
    {
        foreach (var scene in scenes)
            if (scene.Name == name)
                return scene.Type;
        Log.Error($"Not defined Scene name: {name}, default return Game.");
        return SceneType.Game;
    }

    /// <summary>None when another one is loaded.</summary>
    public static SceneInfo? GetSceneByType(SceneType type) =>
        SceneLoader.ActiveScene is var loaded && loaded.Name == GetSceneNameBySceneType(type) ? loaded : null;

    /// <summary>
    /// Returns the topmost row's name. GetSceneByType compares the loaded scene with it, so asking
    /// for Game while BossArena is loaded gives null.
    /// </summary>
    public static string? GetSceneNameBySceneType(SceneType type)
    {
        foreach (var scene in scenes)
            if (scene.Type == type)
                return scene.Name;
        Log.Error(EnumErrors.GetEnumNotDefinedError(type));
        return null;
    }
}

/*
 * Answers questions about a scene type from fixed lists, except for its name, which SceneHelper
 * looks up. A new type must be added to IsRequiredPlayerModel, or it logs an error there and
 * counts as having no hero; the other checks just say no.
 */
namespace App.GUI;

using static SceneType;

public static class SceneTypeExt
{
    public static string? GetSceneName(this SceneType type) => SceneHelper.GetSceneNameBySceneType(type);

    public static bool IsMenuScene(this SceneType type) => type is Menu or MenuAndroid or MenuHuawei;

    /// <summary>Scenes that every edition may enter.</summary>
    public static bool IsAlwaysAllowedSceneType(this SceneType type) =>
        type is SceneType.Game or SceneType.LootScene || type.IsMenuScene();

    /// <summary>Scenes in which there is a hero.</summary>
    public static bool IsRequiredPlayerModel(this SceneType type)
    {
        switch (type)
        {
            case SceneType.Game or HairDressingMiniGame or CasinoMiniGame:
            case SceneType.DancingMiniGame or AirTracksMinigame or PrisonFightClub:
                return true;
            case SceneType.LootScene or RouletteMiniGame or BlackJackMiniGame or Menu or MenuAndroid or MenuHuawei:
                return false;
            // Numbers without a name, such as 10, land here too, since a cast to an enum checks
            // nothing.
            default:
                Log.Error(EnumErrors.GetEnumNotDefinedError(type));
                return false;
        }
    }
}

/*
 * Sorts scenes into kinds for the lookups in SceneHelper and the rules in SceneTypeExt; several
 * scenes may share one.
 */
namespace App.GUI;

/// <summary>The game's scenes.</summary>
public enum SceneType
{
    /// <summary>The city.</summary>
    Game = 0,
    Menu = 1,
    HairDressingMiniGame = 2,
    RouletteMiniGame = 3,
    CasinoMiniGame = 4,
    BlackJackMiniGame = 5,
    LootScene = 6,
    MenuAndroid = 7,
    MenuHuawei = 8,
    DancingMiniGame = 9,
    AirTracksMinigame = 14,
    PrisonFightClub = 15,
}

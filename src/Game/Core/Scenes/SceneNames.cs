/*
 * Gives SceneHelper the strings it compares with the active scene's name. Each must equal that
 * name to the letter, blanks and brackets included, or the lookup logs an error and answers Game.
 */
namespace App.GUI;

/// <summary>The names under which the scenes are built and loaded.</summary>
public static class SceneNames
{
    public const string GameScene = "SmallCity (Simple)";
    public const string MenuScene = "Menu";
    public const string HairdressingSaloonScene = "HairdressingSaloon";
    public const string RouletteScene = "RouletteCasinoMiniGame";
    public const string Casino = "Casino";
    public const string BlackJackScene = "BlackJackCasinoMiniGame";
    public const string LootScene = "LootScene";
    public const string AndroidMenuScene = "Menu android";
    public const string HuaweiMenuScene = "Menu huawei";
    public const string DancingMinigameScene = "DancingMiniGameScene";
    public const string AirTracksMinigameScene = "AirTracksMinigame";
    public const string PrisonFightClubScene = "PrisonFightClubMiniGame";
    /// <summary>
    /// This and the next three share their types with earlier rows of SceneHelper's table, so a
    /// search by type never returns them.
    /// </summary>
    public const string ProvingGround = "ProvingGround";
    public const string BossArena = "BossArena";
    public const string TestRoads = "TestRoads";
    public const string Showpieces = "Showpieces";
}

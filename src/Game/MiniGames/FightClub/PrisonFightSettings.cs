/*
 * Holds the tunable numbers of the fight club; PrisonFightManager reads the tournament's prize
 * before each bout and builds its fighter pool from the opponent templates.
 */
namespace App.Minigames;

/// <summary>Fees, prizes and opponents of the fight club.</summary>
public sealed class PrisonFightSettings : Asset
{
    public int TournamentEnterFee = 400;
    public int TournamentWinMoney = 1600;
    public int TournamentWinExp = 4000;

    /// <summary>
    /// At all three levels the defaults pay twice the fee in money and ten times the fee in
    /// experience: 50 brings 100 and 500.
    /// </summary>
    public int QuickFight_EasyEnterFee = 50;
    public int QuickFight_EasyWinMoney = 100;
    public int QuickFight_EasyWinExp = 500;

    public int QuickFight_ModerateEnterFee = 100;
    public int QuickFight_ModerateWinMoney = 200;
    public int QuickFight_ModerateWinExp = 1000;

    public int QuickFight_HardEnterFee = 200;
    public int QuickFight_HardWinMoney = 400;
    public int QuickFight_HardWinExp = 2000;

    /// <summary>Templates of the opponents' bodies.</summary>
    public SceneObject[] opponentTemplates = [];

    /// <summary>
    /// One entry is one team, as large as its fightedEnemies is long.
    /// </summary>
    public PrisonFightSettingsItem[] easyDifficultyFights = [];
    public PrisonFightSettingsItem[] moderateDifficultyFights = [];
    public PrisonFightSettingsItem[] hardDifficultyFights = [];

    /// <summary>Only seen in fights to bet on.</summary>
    public PrisonFightSettingsItem[] proDifficultyFights = [];
}

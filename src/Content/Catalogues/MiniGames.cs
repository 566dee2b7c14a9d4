/*
 * Fills in the settings of two mini-games, the air tracks and the prison fights. Each method
 * marked with Asset builds the object for the path it names. The sounds and opponents come from
 * Resources, the prizes from Economy, and the line-ups of the fights from Team.
 */
using Content.Money;
using Content.Places.RingHall.Fighters;

namespace Content.Catalogues;

using static FightDifficulty;

static class MiniGames
{
    [Asset(SettingsManager.AirTracksGlobalSettingsPath)]
    static AirTracksGlobalSettings AirTracks() => new()
    {
        checkpointClip = Resources.Load<AudioClip>("Sounds/Interface/Coin"),
        respawnClip = Resources.Load<AudioClip>("Sounds/Fighting/Whoosh"),
        areYouReadyClip = Resources.Load<AudioClip>("Sounds/Tracks/Ready"),
        letsGoClip = Resources.Load<AudioClip>("Sounds/Tracks/Go"),
        endClip = Resources.Load<AudioClip>("Sounds/Tracks/End"),
        successSounds = [.. Resources.LoadAll<AudioClip>("Sounds/Tracks/Success")],
    };

    /// <summary>
    /// The templates keep the order of Contenders.Paths. The exclamation mark only quiets the
    /// compiler, so a path that loads nothing would leave a null among them.
    /// </summary>
    [Asset(SettingsManager.PrisonFightSettingsPath)]
    static PrisonFightSettings FightClub() => new()
    {
        opponentTemplates = Array.ConvertAll(Contenders.Paths, static path => Resources.Load<SceneObject>(path)!),
        // Any two teams of a line may meet for a bet. The larger one would win nearly every time, so they are equal in number.
        easyDifficultyFights = [Team(Easy)],
        moderateDifficultyFights = [Team(Moderate, Easy), Team(Moderate, Moderate)],
        hardDifficultyFights = [Team(Hard, Hard, Moderate), Team(Hard, Hard, Hard)],
        proDifficultyFights =
        [
            Team(Pro, Hard, Hard, Moderate, Moderate), Team(Pro, Pro, Moderate, Moderate, Moderate), Team(Hard, Hard, Hard, Hard, Moderate),
        ],
        QuickFight_EasyWinMoney = Economy.EasyFight, QuickFight_ModerateWinMoney = Economy.FairFight,
        QuickFight_HardWinMoney = Economy.HardFight,
    };

    /// <summary>
    /// The number of arguments is the size of the team: Team(Hard, Hard, Moderate) gives three
    /// fighters.
    /// </summary>
    static PrisonFightSettingsItem Team(params FightDifficulty[] fighters) => new() { fightedEnemies = fighters };
}

/*
 * Names the mini games' messages as constant texts, grouped in nested classes that put a private
 * Root before each id. Messages uses these texts as dictionary keys, so sender and subscriber meet
 * only on exactly the same text, and two ids with equal text would share one audience. The class
 * is one with the general MessageID groups, so a group name can be used only once across both
 * halves.
 */
namespace App.Core;

/// <summary>The messages of the mini games.</summary>
public static partial class MessageID
{
    public static class AirTracks
    {
        /// <summary>
        /// The dot is part of this root, so ids are added without one: ShowAirTracksView reads
        /// "airTracks.showView".
        /// </summary>
        const string Root = "airTracks.";

        public const string ShowAirTracksView = Root + "showView";
        public const string ShowAirTracksSelectionView = Root + "showSelectionView";
        public const string SelectionChanged = Root + "selectionChanged";
        public const string NextClicked = Root + "nextClicked";
        public const string PreviousClicked = Root + "previousClicked";
        public const string StartClicked = Root + "startClicked";
        public const string BackClicked = Root + "backClicked";
        public const string ExitClicked = Root + "exitClicked";
        public const string Respawn = Root + "respawn";
        public const string GoalReached = Root + "goalReached"; // the clock answers with the time
        public const string TrackFinished = Root + "finished"; // and the player has seen it
        public const string StartCountingTime = Root + "startCountingTime";
        /// <summary>
        /// The float travels boxed in an object; a direct cast to int or double throws, while
        /// Cast.To converts it.
        /// </summary>
        public const string SaveTime = Root + "saveTime"; // float: the finish time
        public const string ResetTime = Root + "resetTime";
        public const string ShowCheckpointSkip = Root + "showCheckpointSkip";
        public const string CheckpointSkipped = Root + "checkpointSkipped";
    }

    public static class CasinoMiniGames
    {
        const string Root = "casinoMiniGame.";

        /// <summary>
        /// Reads "casinoMiniGame.exit" and so stays apart from "dancingMinigame.exit", although
        /// both constants are called Exit.
        /// </summary>
        public const string Exit = Root + "exit";
    }

    public static class DancingMiniGame
    {
        /// <summary>
        /// Written with a small g, unlike the class name; the dictionary compares keys with regard
        /// to case, so a text typed by hand must match it.
        /// </summary>
        const string Root = "dancingMinigame.";

        public const string CirclePress = Root + "circle";
        public const string SquarePress = Root + "square";
        public const string TrianglePress = Root + "triangle";
        public const string CrossPress = Root + "cross";
        public const string MusicSelected = Root + "musicSelected";
        public const string PlayMusicPressed = Root + "playMusic";
        public const string BuyMusicPressed = Root + "buyMusic";
        public const string DownloadMusicPressed = Root + "downloadMusic";
        public const string RefreshSongListPressed = Root + "refreshSongList";
        public const string BackToMusicMenuPressed = Root + "backToMusicMenu";
        /// <summary>
        /// This id, ExitDancingScenePressed, LeaveDancingPressed and Exit are four separate keys; a
        /// subscriber to one is not called for the others.
        /// </summary>
        public const string ExitDancingPressed = Root + "exitDancing";
        public const string ExitDancingScenePressed = Root + "exitDancingScene";
        public const string LeaveDancingPressed = Root + "leaveDancing";
        public const string DeleteCachedMusic = Root + "deleteCachedMusic";
        /// <summary>
        /// A key of its own beside DeleteCachedMusic, so the request and its confirmation can have
        /// different subscribers.
        /// </summary>
        public const string DeleteCachedMusicConfirmed = Root + "deleteCachedMusicConfirmed";
        public const string Exit = Root + "exit";
    }

    public static class HairDressing
    {
        /// <summary>
        /// Holds no dot, so only ids that bring their own have one: LoadLevel reads
        /// "hairDressing.loadLevel", GameCompleted "hairDressinggameCompleted".
        /// </summary>
        const string Root = "hairDressing";

        public const string LoadLevel = Root + ".loadLevel"; // the level settings
        public const string ResultAccept = Root + ".resultAccept"; // the result screen's context
        public const string ProgressDataChange = Root + ".progressDataChange"; // the level progress
        public const string GameCompleted = Root + "gameCompleted";
        public const string ExitGameOnCompleted = Root + "exitGameOnCompleted";
        public const string CustomerCutted = Root + "customerCutted"; // the haircut result
        /// <summary>
        /// The text ends in "customerCutting", not in the constant's name, and differs from
        /// CustomerCutted only in its last letters.
        /// </summary>
        public const string CustomerStartCutting = Root + "customerCutting";
    }

    public static class Minigame
    {
        const string Root = "minigame";

        public const string Start = Root + ".start";
    }

    public static class PlayerSkillLevelUp
    {
        const string Root = "playerSkillLevelUp";

        /// <summary>
        /// Joined without a separator: the key is "playerSkillLevelUphairDresser".
        /// </summary>
        public const string HairDresser = Root + "hairDresser"; // the level-up display context
    }

    public static class PrisonFightClub
    {
        const string Root = "prisonFightClub";

        public const string BackToMenu = Root + ".backToMenu";
        public const string UnsubscribeRespawn = Root + ".unsubscribeRespawn";
        public const string EntranceDone = Root + ".entranceDone";
        public const string RefreshRank = Root + ".refreshRank";
    }

    public static class Roulette
    {
        const string Root = "roulette.";

        public const string Spin = Root + "spin";
    }
}

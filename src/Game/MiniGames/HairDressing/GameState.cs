namespace App.Minigames.HairDressing;

/// <summary>How far a visit to the salon has come.</summary>
public enum GameState
{
    CheckingIsReadyToStart = 0,
    IsReadyToStart = 1,
    LoadFirstLevel = 2,
    Play = 3,
    ExitGameCompleted = 4,
    Stop = 5,
}

namespace App.Minigames;

/// <summary>What is hacked.</summary>
public interface IHackingMinigameContext : IEngineObject
{
    /// <summary>Seconds that a wrong pick costs.</summary>
    float Penalization { get; }

    /// <summary>Seconds.</summary>
    float TimeLimit { get; }

    void FinishMinigame(MinigameResult result);
}

namespace App.Minigames;

public enum MinigameResult
{
    /// <summary>Still running, or given up.</summary>
    None = 0,
    Completed = 1,
    Failed = 2,
}

namespace App.Quests;

/// <summary>One thing to do in a quest.</summary>
public abstract class GameplayObjective : Component, INavigationItem
{
    /// <summary>Whether the map shows it.</summary>
    public bool isVisbleOnMap = true;

    /// <summary>Whether the player is not told how much time is left.</summary>
    public bool hideTimeLimit;

    public enum State
    {
        Inactive = 0,
        Active = 1,
        Finished = 2,
        Failed = 3,
    }

    /// <summary>One listener: whoever shows the text.</summary>
    public Action? TextChanged { get; set; }

    public State currentState { get; protected set; } // open

    public string shortDescription { get; protected set; } = ""; // open
    public string longDescription { get; protected set; } = ""; // open

    /// <summary>Seconds; 0 without a limit.</summary>
    public float RemainingTime => 0; // open

    public virtual Vector3 Position => Transform.Position;

    public virtual bool ShowOnMap => isVisbleOnMap;
}

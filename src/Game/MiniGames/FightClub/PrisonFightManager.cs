namespace App.Minigames;

/// <summary>Runs the fights in the ring.</summary>
public sealed class PrisonFightManager : Component
{
    /// <summary>The first living fighter of a side.</summary>
    public BaseFighter? FindNextTarget(bool targetLeftSide) => null; // open
}

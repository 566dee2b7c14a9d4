namespace Engine.Navigation;

/// <summary>For whom the ground is measured, in metres and degrees.</summary>
public sealed record NavigationSettings
{
    public float AgentRadius { get; init; } = 0.4f;
    public float AgentHeight { get; init; } = 1.8f;

    /// <summary>The highest kerb or stair that is simply walked over.</summary>
    public float StepHeight { get; init; } = 0.4f;

    public float SteepestSlope { get; init; } = 45;

    /// <summary>Smaller walkable spots that lead nowhere (crates, car roofs) are left out. Square metres.</summary>
    public float SmallestIsland { get; init; } = 4;

    /// <summary>The ground is measured in squares of this size.</summary>
    internal float CellSize => AgentRadius * 0.4f;
}

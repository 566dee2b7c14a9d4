namespace Engine.Navigation;

/// <summary>Kinds of ground, 0 to 31. A mask has one bit for each.</summary>
public static class NavigationAreas
{
    public const int Count = 32;
    public const int Walkable = 0;
    public const int NotWalkable = 1;
    public const int All = -1;

    /// <summary>Every kind of ground feels as long as it is.</summary>
    internal static float[] PlainCosts { get; } = [.. Enumerable.Repeat(1f, Count)];
}

namespace Engine.Navigation.Routes;

/// <summary>Where someone may walk, and how much longer than it is each kind of ground feels to him.</summary>
internal sealed class WayCosts
{
    public static readonly WayCosts Plain = new();

    readonly float[] costs = [.. Enumerable.Repeat(1f, NavigationAreas.Count)];

    public float this[int area]
    {
        get => costs[area];
        set => costs[area] = MathF.Max(0, value);
    }
}

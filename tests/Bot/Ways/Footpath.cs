namespace Bots;

/// <summary>The way that feet can take.</summary>
public sealed class Footpath
{
    readonly NavigationPath path = new();

    /// <summary>Where it bends next; the goal itself where there is no way.</summary>
    public Vector3 NextCorner(Vector3 from, Vector3 goal)
    {
        NavigationMesh.CalculatePath(from, goal, NavigationAreas.All, path);
        foreach (var corner in path.Corners)
            if (Maths.Flat(corner - from).Length() > 0.7f)
                return corner;
        return goal;
    }
}

using System.Runtime.InteropServices;
using Engine.Navigation.Ground;

namespace Engine.Navigation.Routes;

/// <summary>Answers one path request after the other, each in one go or spread over frames.</summary>
/// <param name="ground">On which he will be asked first, so that nobody waits for room then.</param>
internal sealed class RouteFinder(WalkMesh? ground = null)
{
    /// <summary>How far beside or above the ground someone may stand or point and still be meant to be on it.</summary>
    public const float Reach = 3;

    readonly RouteSearch search = new(ground);
    readonly List<int> links = new(1024);
    readonly List<(Vector2 Point, int Gate)> corners = new(256);
    WalkMesh mesh = null!;
    NavigationPath path = null!;
    Vector3 start, goal;
    bool isGoalCutOff;

    /// <summary>False if there is nothing to search: then the path is invalid already.</summary>
    public bool Begin(WalkMesh on, Vector3 from, Vector3 to, int areaMask, float[] costs, NavigationPath into)
    {
        (mesh, path, goal) = (on, into, to);
        path.Clear();
        path.MeshVersion = mesh.Version;
        if (!NearestGround.TryFind(mesh, from, Reach, areaMask, out var startPolygon, out start)
            || !NearestGround.TryFind(mesh, to, Reach, NavigationAreas.All, out var goalPolygon, out goal))
            return false;
        var island = mesh.Polygon(startPolygon).Island;
        isGoalCutOff = mesh.Polygon(goalPolygon).Island != island || (areaMask >> mesh.Polygon(goalPolygon).Area & 1) == 0;
        if (isGoalCutOff)
            NearestGround.TryFind(mesh, to, float.MaxValue, areaMask, out goalPolygon, out goal, island);
        search.Begin(mesh, startPolygon, Flat(start), goalPolygon, Flat(goal), areaMask, costs);
        return true;
    }

    /// <summary>Goes on with the search; true when the path is filled.</summary>
    public bool Continue(ref int steps)
    {
        if (!search.Continue(ref steps))
            return false;
        Finish();
        return true;
    }

    /// <summary>Ends the search with the best that was found so far.</summary>
    public void Finish()
    {
        path.Status = search.IsFound && !isGoalCutOff ? NavigationPathStatus.Complete : NavigationPathStatus.Partial;
        if (search.IsFound)
            search.Trace(links);
        else
        {
            (var last, goal) = search.Nearest(goal);
            search.Trace(links, last);
        }
        path.Start = search.Start;
        foreach (var id in links)
        {
            ref readonly var link = ref mesh.Link(id);
            path.Gates.Add(new Gate(link.Left, link.Right, link.Target));
        }
        corners.Clear();
        Funnel.Pull(Flat(start), CollectionsMarshal.AsSpan(path.Gates), Flat(goal), corners);
        path.CornerList.Add(start);
        foreach (var (point, gate) in corners)
            path.CornerList.Add(gate == path.Gates.Count ? goal : mesh.OnGround(path.Gates[gate].Polygon, point));
    }

    static Vector2 Flat(Vector3 point) => new(point.X, point.Z);
}

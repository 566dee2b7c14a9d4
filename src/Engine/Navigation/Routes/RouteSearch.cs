using System.Runtime.Intrinsics;
using Engine.Navigation.Ground;

namespace Engine.Navigation.Routes;

/// <summary>
/// Finds the cheapest way from link to link. It can stop at any moment and go on in a later frame, and keeps its memory for the
/// next search.
/// </summary>
internal sealed class RouteSearch
{
    /// <summary>
    /// Trusting the estimate a little too much saves most of the search; the ways are about 4 % longer than need be.
    /// </summary>
    const float Trust = 1.2f;

    const int Goal = int.MaxValue;

    readonly PriorityQueue<int, float> open = new(8192);
    readonly List<int> closed = new(8192);
    SearchNotes<Node> nodes = null!;
    SearchNotes<(float Cost, Vector2 Point)> entries = null!;
    WalkMesh mesh = null!;
    float[] costs = [];
    int areaMask;
    Vector2 end;
    int endPolygon;
    Vector128<ushort> endLandmarks;
    float goalCost;
    int goalParent;

    public RouteSearch(WalkMesh? ground)
    {
        if (ground is not null)
            MakeRoom(ground);
    }

    public int Start { get; private set; }

    public bool IsFound { get; private set; }

    public void Begin(WalkMesh on, int start, Vector2 from, int goal, Vector2 to, int mask, float[] areaCosts)
    {
        if (mesh != on)
            MakeRoom(on);
        (costs, areaMask, Start, endPolygon, end) = (areaCosts, mask, start, goal, to);
        nodes.Clear();
        entries.Clear();
        open.Clear();
        closed.Clear();
        (IsFound, goalCost, goalParent) = (false, float.MaxValue, WalkMesh.None);
        endLandmarks = Landmarks.From(mesh.Tile(goal), mesh.Polygon(goal).Surface, to);
        Reach(start, from, 0, WalkMesh.None, WalkMesh.None);
    }

    /// <summary>For the whole city at once, so that nobody who walks where nobody was yet needs memory.</summary>
    void MakeRoom(WalkMesh on)
    {
        mesh = on;
        nodes = new(on.Tiles.Length, on.Tiles.Sum(static tile => tile?.Links.Length ?? 0), new Node { Cost = float.MaxValue });
        entries = new(on.Tiles.Length, on.Tiles.Sum(static tile => tile?.Polygons.Length ?? 0), (float.MaxValue, default));
    }

    /// <summary>Looks at up to so many more links; true when the search is over.</summary>
    public bool Continue(ref int steps)
    {
        for (; steps > 0; steps--)
        {
            if (!open.TryDequeue(out var id, out _))
                return true;
            if (id == Goal)
                return IsFound = true;
            ref var node = ref NodeOf(id);
            if (node.IsClosed)
                continue;
            node.IsClosed = true;
            closed.Add(id);
            if (IsNoBetter(mesh.Link(id).Target, node))
                continue;
            Reach(mesh.Link(id).Target, node.Point, node.Cost, id, node.From);
        }
        return false;
    }

    /// <summary>The links to cross, in order, up to the goal or up to the given last link.</summary>
    public void Trace(List<int> links, int last = WalkMesh.None)
    {
        links.Clear();
        for (var id = last == WalkMesh.None ? goalParent : last; id != WalkMesh.None; id = NodeOf(id).Parent)
            links.Add(id);
        links.Reverse();
    }

    /// <summary>After a search without success: the reachable point nearest to the goal, and the link that leads there.</summary>
    public (int Link, Vector3 Point) Nearest(Vector3 goal)
    {
        var ground = new Vector2(goal.X, goal.Z);
        var (link, point) = (WalkMesh.None, mesh.OnGround(Start, mesh.Polygon(Start).Closest(ground)));
        foreach (var id in closed)
        {
            var polygon = mesh.Link(id).Target;
            var candidate = mesh.OnGround(polygon, mesh.Polygon(polygon).Closest(ground));
            if (Vector3.DistanceSquared(candidate, goal) < Vector3.DistanceSquared(point, goal))
                (link, point) = (id, candidate);
        }
        return (link, point);
    }

    /// <summary>
    /// Whoever entered the same polygon earlier and could have walked over to here for less reaches everything beyond for less.
    /// </summary>
    bool IsNoBetter(int polygon, in Node node)
    {
        ref var first = ref entries.Of(polygon, mesh.Tile(polygon).Polygons.Length);
        var way = Vector2.Distance(first.Point, node.Point) * costs[mesh.Polygon(polygon).Area];
        if (first.Cost + way <= node.Cost)
            return true;
        if (node.Cost < first.Cost)
            first = (node.Cost, node.Point);
        return false;
    }

    /// <summary>Someone stands in a polygon, having crossed a link into it: looks at all ways on.</summary>
    void Reach(int polygon, Vector2 point, float cost, int parent, int from)
    {
        ref readonly var here = ref mesh.Polygon(polygon);
        var tile = mesh.Tile(polygon);
        var areaCost = costs[here.Area];
        if (polygon == endPolygon)
        {
            var total = cost + Vector2.Distance(point, end) * areaCost;
            if (total < goalCost)
            {
                (goalCost, goalParent) = (total, parent);
                open.Enqueue(Goal, total);
            }
        }
        for (var i = here.FirstLink; i < here.FirstLink + here.LinkCount; i++)
        {
            ref readonly var link = ref tile.Links[i];
            if (link.Target == from || (areaMask >> link.TargetArea & 1) == 0)
                continue;
            var crossing = Crossing(link, point);
            var total = cost + Vector2.Distance(point, crossing) * areaCost;
            var id = WalkMesh.Id(WalkMesh.TileOf(polygon), i);
            ref var node = ref NodeOf(id);
            // Looking at a closed link again for every few centimetres saved would take for ever among many small polygons.
            if (node.IsClosed || total >= node.Cost)
                continue;
            node = new Node { Cost = total, Parent = parent, From = polygon, Point = crossing };
            open.Enqueue(id, total + Estimate(link, crossing) * Trust);
        }
    }

    float Estimate(in WalkLink link, Vector2 point) =>
        MathF.Max(Vector2.Distance(point, end), Landmarks.Between(link.Landmarks, endLandmarks));

    /// <summary>Where one would cross a link on the way to the goal if nothing else stood in between.</summary>
    Vector2 Crossing(in WalkLink link, Vector2 from)
    {
        if (link.Left.Y == link.Right.Y)
        {
            var (before, after) = (MathF.Abs(link.Left.Y - from.Y), MathF.Abs(end.Y - link.Left.Y));
            var x = before + after == 0 ? from.X : from.X + (end.X - from.X) * before / (before + after);
            return new(Math.Clamp(x, MathF.Min(link.Left.X, link.Right.X), MathF.Max(link.Left.X, link.Right.X)), link.Left.Y);
        }
        var (left, right) = (MathF.Abs(link.Left.X - from.X), MathF.Abs(end.X - link.Left.X));
        var z = left + right == 0 ? from.Y : from.Y + (end.Y - from.Y) * left / (left + right);
        return new(link.Left.X, Math.Clamp(z, MathF.Min(link.Left.Y, link.Right.Y), MathF.Max(link.Left.Y, link.Right.Y)));
    }

    ref Node NodeOf(int id) => ref nodes.Of(id, mesh.Tile(id).Links.Length);

    struct Node
    {
        public float Cost;
        public int Parent;

        /// <summary>The polygon one comes from.</summary>
        public int From;

        public Vector2 Point;
        public bool IsClosed;
    }
}

namespace Engine.Rendering;

/// <summary>
/// Makes a mesh with fewer triangles for things seen from afar: one end of an edge after the other slips onto the other end, as
/// long as the shape stays within an error. Every corner keeps the colour, normal and bones it had; a picture stays where it lies.
/// </summary>
internal sealed class MeshThinning
{
    /// <summary>The error grows to its limit in steps, so that the flattest places go first.</summary>
    const int Rounds = 5;

    /// <summary>Cosine of the angle by which a triangle may tilt at most when one of its corners slips away.</summary>
    const float MostTilt = 0.3f;

    readonly Mesh mesh;
    readonly Vector3[] places;

    /// <summary>For each corner of a triangle its place; corners at one place move together.</summary>
    readonly int[] corners;
    readonly Quadric[] shapes;
    readonly List<int>[] triangles;
    readonly bool[] rods;

    MeshThinning(Mesh mesh, float error)
    {
        this.mesh = mesh;
        var known = new Dictionary<Vector3, int>();
        corners = Array.ConvertAll(mesh.Indices, index =>
        {
            var position = mesh.Positions[index];
            return known.TryGetValue(position, out var place) ? place : known[position] = known.Count;
        });
        places = [.. known.Keys];
        shapes = new Quadric[places.Length];
        triangles = [.. places.Select(_ => new List<int>())];
        for (var corner = 0; corner < corners.Length; corner++)
            triangles[corners[corner]].Add(corner / 3 * 3);
        rods = Rods.Find(places, corners, error);
        KeepFaces();
        KeepRims();
    }

    /// <param name="error">In metres: how far the surface may move about.</param>
    public static Mesh Thin(Mesh mesh, float error)
    {
        var thinning = new MeshThinning(mesh, error);
        for (var round = 1; round <= Rounds; round++)
            thinning.Collapse(error * error * round * round / (Rounds * Rounds));
        return thinning.Result();
    }

    void KeepFaces()
    {
        for (var first = 0; first < corners.Length; first += 3)
        {
            var plane = PlaneOf(places[corners[first]], Normal(first, -1, default));
            for (var corner = first; corner < first + 3; corner++)
                shapes[corners[corner]] += plane;
        }
    }

    /// <summary>
    /// Nothing goes on in the same look beyond a rim: where a sleeve or a skirt ends, and where two colours or materials meet.
    /// </summary>
    void KeepRims()
    {
        var edges = new HashSet<(int, int, Color, Color, int)>();
        for (var corner = 0; corner < corners.Length; corner++)
            edges.Add(Edge(corner, Next(corner)));
        for (var corner = 0; corner < corners.Length; corner++)
        {
            if (edges.Contains(Edge(Next(corner), corner)))
                continue;
            var (from, to) = (corners[corner], corners[Next(corner)]);
            var wall = PlaneOf(places[from], Maths.SafeNormalize(
                Vector3.Cross(places[to] - places[from], Normal(corner / 3 * 3, -1, default))));
            shapes[from] += wall;
            shapes[to] += wall;
        }
    }

    (int, int, Color, Color, int) Edge(int from, int to) => (corners[from], corners[to], ColorAt(from), ColorAt(to),
        Array.FindIndex(mesh.Submeshes, part => from >= part.Start && from < part.Start + part.Count));

    Color ColorAt(int corner) => mesh.Colors.Length == 0 ? Color.White : mesh.Colors[mesh.Indices[corner]];

    void Collapse(float error)
    {
        for (var corner = 0; corner < corners.Length; corner++)
        {
            var (from, to) = (corners[corner], corners[Next(corner)]);
            // Where one colour runs into another, it would run another way.
            if (from == to || IsGone(corner / 3 * 3) || ColorAt(corner) != ColorAt(Next(corner)))
                continue;
            var shape = shapes[from] + shapes[to];
            if (shape.ErrorAt(places[to]) < error && !Folds(from, to) && !Flattens(from, to))
                Move(from, to, shape);
            else if (shape.ErrorAt(places[from]) < error && !Folds(to, from) && !Flattens(to, from))
                Move(to, from, shape);
        }
    }

    void Move(int from, int to, in Quadric shape)
    {
        foreach (var first in triangles[from])
        {
            for (var corner = first; corner < first + 3; corner++)
                if (corners[corner] == from)
                    corners[corner] = to;
            if (!IsGone(first))
                triangles[to].Add(first);
        }
        triangles[from].Clear();
        shapes[to] = shape;
    }

    /// <summary>A triangle that stays would turn over.</summary>
    bool Folds(int from, int to)
    {
        foreach (var first in triangles[from])
            if (!IsGone(first) && corners[first] != to && corners[first + 1] != to && corners[first + 2] != to
                && Vector3.Dot(Normal(first, -1, default), Normal(first, from, places[to])) < MostTilt)
                return true;
        return false;
    }

    /// <summary>Two sides of a rod would come to lie on each other, and in the end it would be gone.</summary>
    bool Flattens(int from, int to)
    {
        if (!rods[from])
            return false;
        foreach (var first in triangles[from])
            if (!IsGone(first) && !Has(first, to))
                foreach (var other in triangles[to])
                    if (!IsGone(other) && !Has(other, from) && AreLike(first, other))
                        return true;
        return false;

        bool AreLike(int first, int other)
        {
            for (var corner = first; corner < first + 3; corner++)
                if (corners[corner] != from && !Has(other, corners[corner]))
                    return false;
            return true;
        }
    }

    bool Has(int first, int place) => corners[first] == place || corners[first + 1] == place || corners[first + 2] == place;

    bool IsGone(int first) =>
        corners[first] == corners[first + 1] || corners[first + 1] == corners[first + 2] || corners[first + 2] == corners[first];

    /// <param name="moved">A place that is taken to lie elsewhere, or -1.</param>
    Vector3 Normal(int first, int moved, Vector3 elsewhere)
    {
        var (a, b, c) = (At(first), At(first + 1), At(first + 2));
        return Maths.SafeNormalize(Vector3.Cross(b - a, c - a));

        Vector3 At(int corner) => corners[corner] == moved ? elsewhere : places[corners[corner]];
    }

    static int Next(int corner) => corner % 3 == 2 ? corner - 2 : corner + 1;

    static Quadric PlaneOf(Vector3 point, Vector3 normal) => new(new(normal, -Vector3.Dot(normal, point)));

    Mesh Result()
    {
        // A corner is the look of an old one at a place.
        var known = new Dictionary<(int Look, int Place), int>();
        var (indices, parts, uvs) = (new List<int>(), new List<Submesh>(), new List<Vector2>());
        foreach (var part in mesh.Submeshes)
        {
            var start = indices.Count;
            for (var first = part.Start; first < part.Start + part.Count; first += 3)
                for (var corner = first; corner < first + 3 && !IsGone(first); corner++)
                {
                    var key = (mesh.Indices[corner], corners[corner]);
                    if (!known.TryGetValue(key, out var index))
                    {
                        known[key] = index = known.Count;
                        if (mesh.Uvs.Length > 0)
                            uvs.Add(PictureAt(corner));
                    }
                    indices.Add(index);
                }
            parts.Add(new(start, indices.Count - start));
        }
        var looks = known.Keys.Select(key => key.Look).ToArray();
        return new(mesh)
        {
            Positions = [.. known.Keys.Select(key => places[key.Place])],
            Normals = Pick(mesh.Normals),
            Uvs = [.. uvs],
            Colors = Pick(mesh.Colors),
            BoneWeights = Pick(mesh.BoneWeights),
            Indices = [.. indices],
            Submeshes = [.. parts],
        };

        T[] Pick<T>(T[] from) => from.Length == 0 ? from : Array.ConvertAll(looks, look => from[look]);
    }

    /// <summary>Where in the picture a corner lies that may have moved, going on as on its triangle of old.</summary>
    Vector2 PictureAt(int corner)
    {
        var (at, next) = (mesh.Indices[corner], mesh.Indices[Next(corner)]);
        var last = mesh.Indices[Next(Next(corner))];
        var (one, other) = (mesh.Positions[next] - mesh.Positions[at], mesh.Positions[last] - mesh.Positions[at]);
        var way = places[corners[corner]] - mesh.Positions[at];
        var normal = Vector3.Cross(one, other);
        var area = normal.LengthSquared();
        if (way == Vector3.Zero || area == 0)
            return mesh.Uvs[at];
        return mesh.Uvs[at] + (mesh.Uvs[next] - mesh.Uvs[at]) * (Vector3.Dot(Vector3.Cross(way, other), normal) / area)
            + (mesh.Uvs[last] - mesh.Uvs[at]) * (Vector3.Dot(Vector3.Cross(one, way), normal) / area);
    }
}

using System.Runtime.CompilerServices;

namespace Content.Things;

/// <summary>
/// Takes things apart along the parts that they were put together from: boards, legs, leaves. Each thing is taken apart once,
/// when the first of its kind is placed. A piece that flies before the lens thins out there.
/// </summary>
static class Shattering
{
    const int MostPieces = 8;

    /// <summary>Some places build their things anew for every visit: their meshes go with them.</summary>
    static readonly ConditionalWeakTable<Mesh, Lazy<FragmentableObject>> made = [];

    /// <param name="mass">Of all pieces together.</param>
    public static FragmentableObject Pieces(Mesh mesh, float mass) => made.GetValue(mesh, mesh => new(() => TakeApart(mesh, mass))).Value;

    static FragmentableObject TakeApart(Mesh mesh, float mass)
    {
        var pieces = new FragmentableObject
        {
            totalMass = mass, explosionUpwardsMod = 1, burnEffectPrefab = Resources.Load<SceneObject>("Effects/PieceFire"),
            burnedMaterial = Palette.Ink.Lighter(0.08f),
        };
        var thing = new SceneObject($"Pieces of {mesh.Name}") { Components = { pieces } };
        foreach (var part in Joined(Parts(mesh)))
        {
            var center = part.Bounds.Center;
            thing.Children.Add(new SceneObject("Piece")
            {
                Transform = { LocalPosition = center },
                Components =
                {
                    new MeshRenderer { mesh = part.Moved(-center.X, -center.Y, -center.Z).Vanishing(), material = Color.White },
                },
            });
        }
        return pieces;
    }

    /// <summary>The smallest parts hang on to their neighbours until few enough are left.</summary>
    static List<Mesh> Joined(List<Mesh> parts)
    {
        while (parts.Count > MostPieces)
        {
            var small = parts.MinBy(part => part.Bounds.Size.Length())!;
            parts.Remove(small);
            var neighbour = parts.MinBy(part => part.Bounds.Distance(small.Bounds.Center))!;
            parts.Remove(neighbour);
            parts.Add(Shapes.Combine(neighbour, small));
        }
        return parts;
    }

    /// <summary>Triangles that share a corner belong together.</summary>
    static List<Mesh> Parts(Mesh mesh)
    {
        var (corners, owners) = (new Dictionary<Vector3, int>(), new int[mesh.Positions.Length]);
        for (var i = 0; i < owners.Length; i++)
        {
            // In whole millimetres.
            var place = mesh.Positions[i] * 1000;
            place = new(MathF.Round(place.X), MathF.Round(place.Y), MathF.Round(place.Z));
            owners[i] = corners.TryGetValue(place, out var same) ? same : corners[place] = i;
        }
        for (var i = 0; i < mesh.Indices.Length; i += 3)
        {
            var first = Root(owners, mesh.Indices[i]);
            owners[Root(owners, mesh.Indices[i + 1])] = first;
            owners[Root(owners, mesh.Indices[i + 2])] = first;
        }

        var builders = new Dictionary<int, MeshBuilder>();
        for (var i = 0; i < mesh.Indices.Length; i += 3)
        {
            var part = Root(owners, mesh.Indices[i]);
            if (!builders.TryGetValue(part, out var builder))
                builders[part] = builder = new MeshBuilder();
            for (var corner = 0; corner < 3; corner++)
            {
                var at = mesh.Indices[i + corner];
                builder.Color = mesh.Colors.Length > 0 ? mesh.Colors[at] : Color.White;
                builder.Vertex(mesh.Positions[at], mesh.Normals[at]);
            }
            builder.Face(builder.VertexCount - 3, builder.VertexCount - 2, builder.VertexCount - 1);
        }
        return [.. builders.Values.Select(builder => builder.Build(mesh.Name))];
    }

    /// <summary>The corner that stands for the whole part. Every search shortens the way for the next.</summary>
    static int Root(int[] owners, int corner)
    {
        while (owners[corner] != corner)
        {
            owners[corner] = owners[owners[corner]];
            corner = owners[corner];
        }
        return corner;
    }
}

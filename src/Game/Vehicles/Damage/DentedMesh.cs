namespace App.Vehicles;

/// <summary>
/// The form of a part that has been hit: a copy of its mesh, borrowed with the first dent, so that whole vehicles share theirs.
/// </summary>
/// <param name="part">Says how far and in which way its mesh gives.</param>
sealed class DentedMesh(ImpactDeformable part)
{
    MeshCache? rest;
    Color[] originalColors = [];
    Bounds moved = Bounds.Empty;
    float? damage;

    /// <summary>None while there are no dents.</summary>
    public Mesh? Mesh { get; private set; }

    /// <summary>The mean way of its vertices, in metres, more along its thin axes.</summary>
    public float Damage => Mesh is null ? 0 : damage ??= Measure();

    public bool IsPainted => originalColors.Length > 0;

    public void Borrow(Mesh shared)
    {
        rest = MeshCache.Of(shared);
        Mesh = rest.LendCopy();
    }

    /// <returns>The shared mesh.</returns>
    public Mesh GiveBack()
    {
        rest!.TakeBack(Mesh!);
        (Mesh, damage) = (null, null);
        return rest.Shared;
    }

    /// <summary>All in the mesh's own space.</summary>
    /// <returns>Whether anything was near enough to be moved.</returns>
    public bool Dent(Vector3 point, Vector3 force, float radius, Quaternion space)
    {
        var changed = false;
        var crumple = Chance.Value;
        var isScaled = part.DeformationsScale != Vector3.One;
        for (var i = 0; i < Mesh!.Positions.Length; i++)
        {
            ref var vertex = ref Mesh.Positions[i];
            var distance = Vector3.DistanceSquared(vertex, point);
            if (distance > radius * radius)
                continue;
            var move = force * (1 - distance / (radius * radius));
            if (part.RandomFactorDeformation > 0)
                move *= 1 - part.RandomFactorDeformation + part.RandomFactorDeformation * Luck(rest!.Vertices[i], crumple);
            if (isScaled)
                move = Vector3.Transform(Vector3.Transform(move, space) * part.DeformationsScale, Quaternion.Conjugate(space));
            vertex = Limited(vertex + move, i);
            moved = moved.With(vertex);
            changed = true;
        }
        if (changed)
            damage = null;
        return changed;
    }

    /// <summary>The dents of another mesh of the same kind.</summary>
    public void Take(ReadOnlySpan<Vector3> form)
    {
        for (var i = 0; i < form.Length; i++)
        {
            Mesh!.Positions[i] = Limited(form[i], i);
            moved = moved.With(Mesh.Positions[i]);
        }
        damage = null;
    }

    /// <param name="share">Of the way back, 0 to 1.</param>
    /// <param name="radius">Only what lies closer to the point is mended; 0 for all.</param>
    public bool Mend(float share, Vector3 point, float radius)
    {
        var changed = false;
        for (var i = 0; i < Mesh!.Positions.Length; i++)
        {
            ref var vertex = ref Mesh.Positions[i];
            if (vertex == rest!.Vertices[i] || radius > 0 && Vector3.DistanceSquared(vertex, point) >= radius * radius)
                continue;
            vertex = share >= 1 ? rest.Vertices[i] : Vector3.Lerp(vertex, rest.Vertices[i], share);
            if (part.ColorDeformationDistance > 0)
                Mesh.Colors[i] = Color.Lerp(Mesh.Colors[i], ColorAtRest(i), share);
            moved = moved.With(vertex);
            changed = true;
        }
        return changed;
    }

    /// <summary>All changes since the last time come into the picture.</summary>
    public void Show()
    {
        damage = null;
        if (part.RecalculateNormals)
            Mesh!.RenewNormals(moved);
        moved = Bounds.Empty;
        Mesh!.Changed();
    }

    public void Paint(Color color)
    {
        Mesh!.Colors.AsSpan().Fill(color);
        Mesh.Changed();
    }

    public void KeepColors() => originalColors = [.. Mesh!.Colors];

    /// <summary>0 to 1, the same for all vertices at one place, or the mesh would tear at its edges.</summary>
    static float Luck(Vector3 place, float seed)
    {
        // Any large numbers do that have nothing in common.
        var noise = MathF.Sin(Vector3.Dot(place, new(127.1f, 311.7f, 74.7f)) + seed * 61) * 43758.55f;
        return noise - MathF.Floor(noise);
    }

    Vector3 Limited(Vector3 vertex, int index)
    {
        if (part.LimitDeformationToMeshBounds)
            vertex = rest!.Bounds.ClosestPoint(vertex);
        var offset = vertex - rest!.Vertices[index];
        var way = offset.Length();
        var tint = part.DeformedColor;
        if (part.ColorDeformationDistance > 0 && part.Tints(ref tint))
            Mesh!.Colors[index] = Color.Lerp(ColorAtRest(index), tint with { A = ColorAtRest(index).A },
                Math.Clamp(way * way / (part.ColorDeformationDistance * part.ColorDeformationDistance), 0, 1) * part.DeformedColor.A);
        if (part.MaxVertexMov <= 0 || way <= part.MaxVertexMov)
            return vertex;
        // What was crushed deeper stays there.
        var most = MathF.Max(part.MaxVertexMov, Vector3.Distance(Mesh!.Positions[index], rest.Vertices[index]));
        return rest.Vertices[index] + offset * MathF.Min(1, most / way);
    }

    Color ColorAtRest(int vertex) => IsPainted ? originalColors[vertex] : rest!.ColorOf(vertex);

    float Measure()
    {
        var sum = Vector3.Zero;
        for (var i = 0; i < Mesh!.Positions.Length; i++)
            sum += Vector3.Abs(Mesh.Positions[i] - rest!.Vertices[i]);
        return (sum / Math.Max(1, Mesh.Positions.Length) * rest!.SizeFactor).Length();
    }
}

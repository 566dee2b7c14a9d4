namespace App.Vehicles;

/// <summary>Remembers the point of a car's body that lies next to a seat or a wheel, to see whether it is pushed in.</summary>
readonly struct BodyAnchor
{
    readonly int vertex;
    readonly Vector3 atRest;

    public BodyAnchor(ImpactDeformable body, Vector3 point)
    {
        var (local, vertices) = (body.MeshFilter!.Transform.InverseTransformPoint(point), body.Vertices);
        var nearest = float.MaxValue;
        for (var i = 0; i < vertices.Length; i++)
            if (Vector3.DistanceSquared(vertices[i], local) is var distance && distance < nearest)
                (nearest, vertex) = (distance, i);
        atRest = vertices[vertex];
    }

    /// <summary>Metres in the world.</summary>
    public float MovedBy(ImpactDeformable body) =>
        body.MeshFilter!.Transform.TransformVector(body.Vertices[vertex] - atRest).Length();
}

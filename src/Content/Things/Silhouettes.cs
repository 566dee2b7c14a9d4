namespace Content.Things;

/// <summary>Lets bullets find what one sees beyond the solid colliders, where nobody shall bump into it or get caught on it.</summary>
static class Silhouettes
{
    /// <summary>
    /// Whatever is drawn of a machine or a monster, part by part. What is hidden at first is a sign or a light, and no part.
    /// </summary>
    /// <param name="tag">Tells whose parts they are.</param>
    public static SceneObject Shootable(this SceneObject thing, string tag)
    {
        foreach (var part in thing.FindAllBelow<MeshRenderer>())
            if (part.Enabled && part.Object.Children.All(static child => child.Layer != Layers.Silhouette))
                part.Object.Shootable(tag, part.mesh!);
        return thing;
    }

    /// <param name="tag">As above.</param>
    /// <param name="shapes">Each is filled out where it bends inwards.</param>
    public static SceneObject Shootable(this SceneObject part, string tag, params Mesh[] shapes)
    {
        part.Children.Add(Of(tag, [.. shapes.Select(Filled)]));
        return part;
    }

    /// <summary>A vehicle that is ridden. The rider's collider is off until somebody sits in the saddle.</summary>
    /// <param name="tag">As above.</param>
    /// <param name="frame">All that one sees of the vehicle, wheels included, in one piece.</param>
    /// <param name="figure">As far as the rider reaches, elbows and knees included.</param>
    public static SceneObject OfRide(string tag, Bounds frame, Bounds figure, out Collider rider)
    {
        var (half, middle) = (figure.Extents, figure.Center);
        rider = Filled(Shapes.Sphere(1, 12).Scaled(half.X, half.Y, half.Z).Moved(middle.X, middle.Y, middle.Z));
        rider.Enabled = false;
        return Of(tag, rider, new BoxCollider { center = frame.Center, size = frame.Size, isTrigger = true });
    }

    static MeshCollider Filled(Mesh shape) => new() { mesh = shape, isTrigger = true };

    static SceneObject Of(string tag, params Collider[] shapes)
    {
        var silhouette = new SceneObject("Silhouette") { Tag = tag, Layer = Layers.Silhouette };
        silhouette.AddAll(shapes);
        return silhouette;
    }
}

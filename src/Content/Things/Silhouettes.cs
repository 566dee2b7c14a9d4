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

    static MeshCollider Filled(Mesh shape) => new() { mesh = shape, isTrigger = true };

    static SceneObject Of(string tag, params Collider[] shapes)
    {
        var silhouette = new SceneObject("Silhouette") { Tag = tag, Layer = Layers.Silhouette };
        silhouette.AddAll(shapes);
        return silhouette;
    }
}

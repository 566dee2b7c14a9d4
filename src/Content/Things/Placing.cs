namespace Content.Things;

/// <summary>Short words for things that stand still, so that a scene reads like a list of them.</summary>
static class Placing
{
    /// <summary>To look at only.</summary>
    public static SceneObject Scenery(string name, Mesh mesh) => new(name)
    {
        Components = { new MeshRenderer { mesh = mesh, isStatic = true } },
    };

    /// <summary>Lies on the ground, where it cannot throw a shadow.</summary>
    public static SceneObject Flat(string name, Mesh mesh) => Scenery(name, mesh).Unshading();

    /// <summary>As solid as a box that stands on the ground.</summary>
    public static SceneObject Solid(string name, Mesh mesh, Vector3 size) =>
        Scenery(name, mesh).With(new BoxCollider { center = new(0, size.Y / 2, 0), size = size });

    /// <summary>As solid as it looks.</summary>
    public static SceneObject Shaped(string name, Mesh mesh) => Scenery(name, mesh).With(new MeshCollider { mesh = mesh });

    /// <summary>Neither it nor anything on it throws a shadow.</summary>
    public static SceneObject Unshading(this SceneObject thing)
    {
        foreach (var renderer in thing.FindAllBelow<Renderer>(includeInactive: true))
            renderer.castsShadow = false;
        return thing;
    }

    /// <summary>Exchanges its surface; the colours of its mesh stay.</summary>
    public static SceneObject Coated(this SceneObject thing, Material surface)
    {
        thing.Find<MeshRenderer>()!.material = surface;
        return thing;
    }

    public static SceneObject At(this SceneObject thing, float x, float y, float z, float yaw = 0) =>
        thing.At(new(x, y, z), yaw);

    public static SceneObject At(this SceneObject thing, Vector3 place, float yaw = 0)
    {
        thing.Transform.SetLocalPose(place, Maths.Euler(0, yaw));
        return thing;
    }
}

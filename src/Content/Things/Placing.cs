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
    public static SceneObject Flat(string name, Mesh mesh)
    {
        var thing = Scenery(name, mesh);
        thing.Find<MeshRenderer>()!.castsShadow = false;
        return thing;
    }

    /// <summary>As solid as a box that stands on the ground.</summary>
    public static SceneObject Solid(string name, Mesh mesh, Vector3 size) =>
        Scenery(name, mesh).With(new BoxCollider { center = new(0, size.Y / 2, 0), size = size });

    /// <summary>As solid as it looks.</summary>
    public static SceneObject Shaped(string name, Mesh mesh) => Scenery(name, mesh).With(new MeshCollider { mesh = mesh });

    public static SceneObject At(this SceneObject thing, float x, float y, float z, float yaw = 0)
    {
        thing.Transform.SetLocalPose(new(x, y, z), Maths.Euler(0, yaw));
        return thing;
    }
}

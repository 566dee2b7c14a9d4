namespace Engine.Tests.Physics;

/// <summary>Places simple things for physics tests.</summary>
static class PhysicsScene
{
    public static SceneObject Place(string name, Vector3 at, params Component[] components)
    {
        var made = new SceneObject(name) { Transform = { LocalPosition = at } };
        foreach (var component in components)
            made.Components.Add(component);
        return World.Place(made);
    }

    /// <summary>A wide floor whose top is at height 0.</summary>
    public static SceneObject Floor(PhysicsMaterial? material = null) =>
        Place("Floor", new(0, -0.5f, 0), new BoxCollider { size = new(200, 1, 200), material = material });

    public static SceneObject Ball(Vector3 at, float mass = 1) =>
        Place("Ball", at, new SphereCollider(), new Body { mass = mass });
}

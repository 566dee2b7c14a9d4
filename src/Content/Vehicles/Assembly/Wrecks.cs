using static Content.Things.Placing;

namespace Content.Vehicles.Assembly;

/// <summary>What is left of a vehicle that has exploded. It comes with the bang and goes on burning.</summary>
static class Wrecks
{
    [Asset("BurnedMaterial")]
    static Material Burned() => new() { Name = "Burned", color = Palette.Ink.Lighter(0.12f) };

    /// <param name="looks">Everything that does not burn, in its own colours.</param>
    public static SceneObject Of(Mesh looks, float mass, Bounds solid, Vector3 fireAt)
    {
        var fire = new SceneObject("Wreck fire") { Children = { Resources.Load<SceneObject>("Effects/Fire")!.Copy() } }.At(fireAt);
        fire.Transform.LocalScale = new(1.6f);
        return new("Wreck")
        {
            Tag = Tags.FallenVehiclePart, Layer = Layers.Impact,
            Components =
            {
                new MeshRenderer
                {
                    mesh = looks, materials = [.. looks.Submeshes.Select(_ => Resources.Load<Material>("BurnedMaterial")!)]
                },
                new BoxCollider { center = solid.Center, size = solid.Size },
                new Body { mass = mass, angularDrag = 0.6f, movesSmoothly = true },
                new WreckDestroyer(), new DeformationLowQuality { isWreck = true }, new FireManager { wreckFire = fire },
            },
            Children = { fire, Resources.Load<SceneObject>("Effects/Explosion")!.Copy().At(solid.Center) },
        };
    }
}

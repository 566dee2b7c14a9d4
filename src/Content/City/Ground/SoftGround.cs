using App.Weapons;
using Content.City.Plan;
using Content.Things;

namespace Content.City.Ground;

/// <summary>Grass, sand and soil: tyres sound different on it, and shots throw it up.</summary>
static class SoftGround
{
    public static readonly PhysicsMaterial Material = new() { Name = "Soft ground" };

    /// <summary>Null where the ground is hard.</summary>
    public static PhysicsMaterial? Of(District use) => use is District.Park or District.Beach or District.Landfill ? Material : null;

    /// <summary>A lawn on ground that is hard elsewhere: shots throw it up. In the frame of what it lies on.</summary>
    public static SceneObject Lawn(Area area) =>
        Zone(new BoxCollider { size = new(area.Width, 1, area.Depth), isTrigger = true }, new()).At(area.Center);

    public static SceneObject RoundLawn(float radius) => Zone(new SphereCollider { radius = radius, isTrigger = true }, new());

    /// <summary>A hard place on a lawn.</summary>
    public static SceneObject RoundPaving(float radius) =>
        Zone(new SphereCollider { radius = radius, isTrigger = true }, new() { isPaved = true });

    /// <summary>Whether a block has soft ground inside its pavement. Where houses stand, too little of it is free for tyres.</summary>
    public static bool IsInside(District use) => Of(use) is not null || use is District.Housing or District.Villas;

    static SceneObject Zone(Collider reach, Soil soil) => new("Lawn") { Layer = Layers.IgnoreRaycast, Components = { reach, soil } };
}

using Content.City.Plan;

namespace Content.City.Ground;

/// <summary>Grass, sand and soil: tyres sound different on it.</summary>
static class SoftGround
{
    public static readonly PhysicsMaterial Material = new() { Name = "Soft ground" };

    /// <summary>Null where the ground is hard.</summary>
    public static PhysicsMaterial? Of(District use) => use is District.Park or District.Beach or District.Landfill ? Material : null;
}

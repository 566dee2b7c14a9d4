using Content.City.Plan;

namespace Content.City.Ground;

/// <summary>Grass, sand and soil: tyres sound different on it, and shots throw it up.</summary>
static class SoftGround
{
    public static readonly PhysicsMaterial Material = new() { Name = "Soft ground" };

    /// <summary>Null where the ground is hard.</summary>
    public static PhysicsMaterial? Of(District use) => use is District.Park or District.Beach or District.Landfill ? Material : null;

    /// <summary>Whether a block has soft ground inside its pavement. Where houses stand, too little of it is free for tyres.</summary>
    public static bool IsInside(District use) => Of(use) is not null || use is District.Housing or District.Villas;
}

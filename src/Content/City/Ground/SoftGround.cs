namespace Content.City.Ground;

/// <summary>Grass, sand and soil: tyres sound different on it.</summary>
static class SoftGround
{
    public static readonly PhysicsMaterial Material = new() { Name = "Soft ground" };
}

namespace Content.City.Plan;

/// <summary>Land between streets, or an open ground outside the grid.</summary>
/// <param name="Outer">Everything inside the kerbs, pavements included.</param>
/// <param name="Ground">Everything inside the building lines.</param>
public sealed record Block(string Name, District District, Area Outer, Area Ground)
{
    public bool HasLots => District <= District.Warehouses;
}

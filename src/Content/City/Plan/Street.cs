namespace Content.City.Plan;

/// <summary>A straight street through the whole grid. Big blocks interrupt it.</summary>
/// <param name="At">The x of a street that runs north, the z of one that runs east.</param>
public sealed record Street(string Name, float At, StreetKind? Section = null)
{
    public StreetKind Kind => Section ?? StreetKind.Street;
}

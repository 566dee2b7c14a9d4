namespace Content.City.Plan;

/// <summary>
/// Ground for one building. In the lot's own frame (<see cref="Frontage"/>) the street lies before z 0, the building stands
/// at z from <see cref="Forecourt"/> to Depth and x from -Width / 2 to Width / 2, its ground floor at height 0.
/// </summary>
/// <param name="Seed">The same on every start: <c>new Random(lot.Seed)</c> decides what varies.</param>
/// <param name="OpenLeft">The wall at least x stands free and is seen; otherwise a neighbour hides it.</param>
/// <param name="Site">What the plan asks for here; null for any building of the district.</param>
public sealed record Lot(District District, Frontage Ground, int Seed, bool OpenLeft, bool OpenRight, Site? Site = null)
{
    public float Width => Ground.Width;

    public float Depth => Ground.Depth;

    /// <summary>Stays free and flat in front of the building.</summary>
    public float Forecourt => Site?.Forecourt ?? 0;
}

namespace Content.City.Plan;

/// <summary>What a building owes to those beside it.</summary>
static class Neighbourhood
{
    /// <summary>Their buildings stand back from the street and show the walls next to them.</summary>
    static readonly Lot[] withForecourt = Array.FindAll(CityLayout.Lots, lot => lot.Forecourt > 0);

    /// <summary>
    /// Goes through the choices from lot to lot, so that neighbours never look the same. Their
    /// number must not be a multiple of 3.
    /// </summary>
    public static T Pick<T>(this Lot lot, IReadOnlyList<T> choices, int turn = 0)
    {
        var narrowest = LotRules.Of(lot.District).Narrowest;
        var (column, row) = ((int)(lot.Ground.Origin.X / narrowest), (int)(lot.Ground.Origin.Z / narrowest));
        var facing = (int)(lot.Ground.Yaw / 90);
        return choices[(column * 3 + row * 2 + facing * 3 + turn) % choices.Count];
    }

    /// <summary>A neighbour covers this side of the building, counted from the front to the right: 0 to 3.</summary>
    public static bool IsHidden(this Lot lot, int side)
    {
        // Nobody builds against a front or a back.
        if (side is 0 or 2 || (side == 1 ? lot.OpenRight : lot.OpenLeft))
            return false;
        return !Array.Exists(withForecourt, other => Touches(lot, side, other));
    }

    /// <summary>Who builds against this side, counted from the front to the right: 0 to 3.</summary>
    public static Lot? Neighbour(this Lot lot, int side) => Array.Find(CityLayout.Lots, other => Touches(lot, side, other));

    static bool Touches(Lot lot, int side, Lot other)
    {
        var half = side == 1 ? 0.5f : -0.5f;
        return Vector3.Distance(other.Ground.Point(-other.Width * half, 0), lot.Ground.Point(lot.Width * half, 0)) < 0.5f;
    }
}

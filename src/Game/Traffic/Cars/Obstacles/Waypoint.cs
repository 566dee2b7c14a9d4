namespace App.Traffic;

/// <summary>Where a car's rear axle is to be, and whether it comes there ahead, 1, or back, -1.</summary>
readonly record struct Waypoint(Vector3 Rear, Vector3 Heading, int Gear)
{
    /// <summary>Metres at which it counts as reached.</summary>
    const float Close = 0.15f;

    public bool IsPassedBy(Vector3 rear) => Vector3.Dot(Rear - rear, Heading) * Gear < Close;
}

namespace App.Dogs;

/// <summary>Ground beside the city on which nobody has laid out ways.</summary>
public static class Hills
{
    /// <summary>Metres beside a way that belong to it.</summary>
    const float Verge = 1;

    /// <summary>Metres up and down to the ground on a slope.</summary>
    const float Slope = 3;

    public static bool AreAt(Vector3 place) => !NavigationMesh.SamplePosition(place, Verge, out _)
        && TryFindGround(place, out var ground) && ground.Collider.TryFind<Soil>(out _)
        && ground.Collider.TryFindAbove<NavigationArea>(out var area) && area.area == NavigationAreas.NotWalkable;

    /// <summary>Where the last street ends on the straight way into the hills.</summary>
    public static Vector3 StreetBefore(Vector3 place, Vector3 from)
    {
        for (var end = place with { Y = from.Y }; ; end = Maths.MoveTowards(end, from, Verge))
        {
            if (NavigationMesh.SamplePosition(end, Verge, out var street))
                return street.Position;
            if (end == from)
                return place;
        }
    }

    public static bool TryFindGround(Vector3 place, out RayHit ground) =>
        PhysicsQuery.Ray(place + Vector3.UnitY * Slope, -Vector3.UnitY, out ground, Slope * 2, Layers.Mask(Layers.Ground), Triggers.Ignore);
}

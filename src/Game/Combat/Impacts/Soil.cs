namespace App.Weapons;

/// <summary>
/// This ground is grass, sand or earth: shots throw it up and leave no holes. A trigger with it is a lawn on ground that is hard elsewhere.
/// </summary>
public sealed class Soil : Component
{
    static readonly Collider[] zones = new Collider[16];

    /// <summary>In the world; what lies beside it is paved. Null where nothing is.</summary>
    public Bounds? within;

    /// <summary>A trigger for something hard that lies on a lawn.</summary>
    public bool isPaved;

    public static bool LiesAt(in RayHit hit)
    {
        if (hit.Collider.TryFind(out Soil? soil) && soil.within?.Contains(hit.Point) != false)
            return true;
        if (hit.Collider.Object.Layer != Layers.Ground)
            return false;
        var count = PhysicsQuery.OverlapSphere(hit.Point, 0.01f, zones, Layers.Mask(Layers.IgnoreRaycast));
        var isLawn = false;
        for (var i = 0; i < count; i++)
            if (zones[i].TryFind(out Soil? zone))
            {
                if (zone.isPaved)
                    return false;
                isLawn = true;
            }
        return isLawn;
    }
}

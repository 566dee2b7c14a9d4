namespace App.Traffic;

/// <summary>Drops enemy mechs where nothing is in their way down.</summary>
public sealed class AIMechSpawner : AIVehicleSpawner
{
    /// <summary>Metres.</summary>
    public float AirborneOffset = 30;

    /// <summary>Metres around its way down.</summary>
    const float FreeRoom = 4;

    /// <summary>Metres around it in which it would come down on something, and above the ground from which that counts.</summary>
    const float Girth = 2, LowestBridge = 5;

    static readonly int layerMask = Layers.Mask(Layers.Ground, Layers.Climbable, Layers.Impact);
    static readonly int bridges = Layers.Mask(Layers.Default, Layers.Ground);

    readonly RayHit[] hits = new RayHit[4];

    protected override VehicleCategory GetCategory() => VehicleCategory.MechAI;

    protected override Vector3 FindPosition(AIController template, NavMeshUtils.ScanInput input)
    {
        var isAirborne = template.Find<MechJetpack>().Exists();
        input.Validate = isAirborne ? CanLand : null;
        var place = base.FindPosition(template, input);
        return isAirborne && place != Vector3.Zero ? place + Vector3.UnitY * AirborneOffset : place;
    }

    /// <summary>The first thing that it would touch is the ground, and not the railway, from which no way leads down.</summary>
    bool CanLand(Vector3 place)
    {
        var start = place + Vector3.UnitY * AirborneOffset;
        if (PhysicsQuery.SphereCast(start, Girth, -Vector3.UnitY, out _, AirborneOffset - LowestBridge - Girth, bridges,
            Triggers.Ignore))
            return false;
        var count = PhysicsQuery.SphereCastAll(start, FreeRoom, -Vector3.UnitY, hits, AirborneOffset,
            layerMask, Triggers.Ignore);
        Collider? first = null;
        var nearest = float.MaxValue;
        for (var i = 0; i < count; i++)
            if (hits[i].Distance <= nearest)
                (first, nearest) = (hits[i].Collider, hits[i].Distance);
        return first.Exists() && first.Object.Layer == Layers.Ground;
    }
}

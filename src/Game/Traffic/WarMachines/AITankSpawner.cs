namespace App.Traffic;

/// <summary>Puts enemy tanks on free ground, rather ahead of the player than behind him.</summary>
public sealed class AITankSpawner : AIVehicleSpawner
{
    /// <summary>Metres around it.</summary>
    const float FreeRoom = 3;

    static readonly int obstacles = Layers.Mask(Layers.Climbable, Layers.Impact, Layers.Enemy, Layers.Player);

    readonly Collider[] colliders = new Collider[32];

    protected override VehicleCategory GetCategory() => VehicleCategory.TankAI;

    protected override Vector3 FindPosition(AIController template, NavMeshUtils.ScanInput input)
    {
        input.Validate = IsFree;
        return base.FindPosition(template, input);
    }

    bool IsFree(Vector3 place) =>
        PhysicsQuery.OverlapSphere(place, FreeRoom, colliders, obstacles, Triggers.Ignore) == 0 && !HasTree(place)
        // Whoever looks down or out to sea has the nearest ground close before him.
        && !PlayerView.Sees(place, girth: PlayerView.Car);

    /// <summary>Trees share their layer with the ground that they stand on.</summary>
    bool HasTree(Vector3 place)
    {
        var count = PhysicsQuery.OverlapSphere(place, FreeRoom, colliders, 1 << Layers.Default, Triggers.Ignore);
        for (var i = 0; i < count; i++)
            if (WhoIs.Compare(colliders[i], WhoIs.Entities.DestroyableVegetation))
                return true;
        return false;
    }
}

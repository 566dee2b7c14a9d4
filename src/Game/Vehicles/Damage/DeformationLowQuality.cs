namespace App.Vehicles;

/// <summary>Damage of a vehicle whose meshes stay as they are.</summary>
public sealed class DeformationLowQuality : VehicleDeformationBase
{
    const string SquashArea = "tankSquashArea";

    public bool isWreck;

    /// <summary>What is left of the height.</summary>
    public float yScaleSquashed = 0.5f;

    /// <summary>Metres a second of the hardest hit that costs nothing, and of the one that ends a whole vehicle.</summary>
    public float harmlessSpeed = 4, deadlySpeed = 40;

    /// <summary>Seconds: one crash touches several colliders.</summary>
    const float OneCrash = 0.3f;

    Vector3 localScaleBackup;
    float lastCrash = float.MinValue;

    protected override void Initialize()
    {
        base.Initialize();
        localScaleBackup = Transform.LocalScale;
    }

    /// <summary>Hits cost as much as dents would, and like those only while somebody drives.</summary>
    protected override void OnCollisionEnter(Collision collision)
    {
        if (!Vehicle.Driver.Exists() || Time.PhysicsNow < lastCrash + OneCrash)
            return;
        var speed = Vector3.Dot(collision.RelativeVelocity, collision.Normal) * ImpactDeformable.WeightOf(collision);
        if (speed <= harmlessSpeed)
            return;
        lastCrash = Time.PhysicsNow;
        Health.ApplyDamage(Maths.InverseLerp(harmlessSpeed, deadlySpeed, speed) * Health.MaxHealth, DamageTypes.HitByVehicle, null);
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        if (IsTankCollision || contact.Other.Object.Name != SquashArea)
            return;
        IsTankCollision = true;
        People.Kill();
        DestroyDoors();
        Transform.LocalScale = localScaleBackup with { Y = yScaleSquashed };
        if (!isWreck)
            Invoke(LateDamage, 1);
    }

    protected override void OnRepair() => Transform.LocalScale = localScaleBackup;

    void LateDamage() => Squash();
}

namespace App.Vehicles;

/// <summary>Damage of a vehicle whose meshes stay as they are.</summary>
public sealed class DeformationLowQuality : VehicleDeformationBase
{
    const string SquashArea = "tankSquashArea";

    public bool isWreck;

    /// <summary>Metres a second of the hardest hit that costs nothing, and of the one that ends a whole vehicle.</summary>
    public float harmlessSpeed = 4, deadlySpeed = 40;

    /// <summary>Seconds: one crash touches several colliders.</summary>
    const float OneCrash = 0.3f;

    float lastCrash = float.MinValue;

    /// <summary>Of a wreck nobody is left, nor any door.</summary>
    protected override void Initialize()
    {
        if (!isWreck)
            base.Initialize();
    }

    /// <summary>Hits cost as much as dents would, and like those only while somebody drives.</summary>
    protected override void OnCollisionEnter(Collision collision)
    {
        if (isWreck || !Vehicle.Driver.Exists() || Time.PhysicsNow < lastCrash + OneCrash)
            return;
        var speed = SpeedOfBlow(collision);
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
        PressDown();
        if (isWreck)
            return;
        People.Kill();
        DestroyDoors();
        // It lies on its belly then, or on its side.
        foreach (var wheel in FindAllBelow<Wheel>())
            wheel.Enabled = false;
        Invoke(LateDamage, 1);
    }

    void LateDamage() => Squash();
}

namespace App.Vehicles;

/// <summary>Damage of a vehicle whose meshes stay as they are.</summary>
public sealed class DeformationLowQuality : VehicleDeformationBase
{
    const string SquashArea = "tankSquashArea";

    public bool isWreck;

    /// <summary>What is left of the height.</summary>
    public float yScaleSquashed = 0.5f;

    Vector3 localScaleBackup;

    protected override void Initialize()
    {
        base.Initialize();
        localScaleBackup = Transform.LocalScale;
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

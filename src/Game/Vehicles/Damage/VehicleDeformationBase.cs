using System.Collections;

namespace App.Vehicles;

/// <summary>What happens to people, doors and wheels when a vehicle's body is damaged.</summary>
public abstract class VehicleDeformationBase : Component, IRepairable
{
    /// <summary>What a tank leaves of the height.</summary>
    public float yScaleSquashed = 0.5f;

    /// <summary>Seconds that it takes to roll over something.</summary>
    const float PressingTime = 0.3f;

    Vector3 localScaleBackup;

    protected VehicleComponents Vehicle { get; private set; } = null!;

    protected CharactersInVehicle People { get; private set; } = null!;

    protected Health Health { get; private set; } = null!;

    protected bool IsTankCollision { get; set; }

    bool isInitialized;

    /// <summary>Two wheels are mounted from either side.</summary>
    Transform?[] Doors => field ??= [Vehicle.handleTrigger, Vehicle.rightHandleTrigger, Vehicle.passengerHandleTrigger];

    protected override void OnFirstFrame()
    {
        localScaleBackup = Transform.LocalScale;
        Initialize();
        isInitialized = true;
    }

    public void Repair()
    {
        if (isInitialized)
            OnRepair();
    }

    public void EnableDoors(bool isEnabled)
    {
        foreach (var door in Doors)
            door.SetActiveSafe(isEnabled);
    }

    /// <summary>Nobody gets in or out any more.</summary>
    public void DestroyDoors()
    {
        foreach (var door in Doors)
            door.OrNull()?.Object.Destroy();
    }

    public void LockTheDoor()
    {
        var doorLock = new SceneObject("doorLock");
        doorLock.SetParent(Object);
        Vehicle.doorReservator.OrNull()?.Reserve(doorLock.Transform);
    }

    /// <summary>Metres a second with which a wall would dent it as much. What breaks gives way, and dents less.</summary>
    protected static float SpeedOfBlow(in Collision collision) => Vector3.Dot(collision.RelativeVelocity, collision.Normal)
        * (collision.OtherObject.FindAbove<BreakableItem>().OrNull() is { } prop
            ? ImpactDeformable.ShareOfBlow(prop.mass, collision) : ImpactDeformable.ShareOfBlow(collision));

    protected virtual void Initialize()
    {
        Vehicle = this.GetComponentSafe<VehicleComponents>()!;
        Health = this.GetComponentSafe<Health>()!;
        People = Object.AddUniqueComponent<CharactersInVehicle>();
    }

    protected virtual void OnRepair() => Transform.LocalScale = localScaleBackup;

    /// <summary>Something with tracks has come over the vehicle.</summary>
    protected void Squash() => Health.Squash(isCritical: false, DamageTypes.TankSquash);

    /// <summary>Little by little it becomes flat.</summary>
    protected void PressDown() => StartRoutine(Press());

    IEnumerator Press()
    {
        for (var pressed = 0f; pressed < 1; )
        {
            pressed = MathF.Min(1, pressed + Time.Delta / PressingTime);
            Transform.LocalScale = localScaleBackup with { Y = Maths.Lerp(localScaleBackup.Y, yScaleSquashed, pressed) };
            yield return null;
        }
    }
}

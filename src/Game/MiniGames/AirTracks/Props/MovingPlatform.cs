namespace App.AirTracks;

/// <summary>Takes along the car that stands on it.</summary>
public class MovingPlatform : Component
{
    /// <summary>With fewer wheels on it a car is only passing.</summary>
    const int WheelsToCarry = 3;

    /// <summary>Newtons a metre.</summary>
    const float SoftSpring = 2000;

    /// <summary>It was pushed about by physics, and stands as at first after a fall.</summary>
    public bool ResetToInitTransformations;

    /// <summary>Softens the springs of whoever stands on it.</summary>
    public bool WheelsSpringFix;

    Collider thisCollider = null!;
    Body? rigidbody;
    VehicleComponents? testedCar;
    Wheel[] testedCarWheels = [];
    WheelSpring initSuspensionSpring;
    Vector3 initPosition;
    Quaternion initRotation;

    public TrackManager? AssignedTrack { get; set; }

    bool IsCarrying => testedCar.Exists() && testedCar.Object.Parent == Object;

    public virtual void ResetTransformations()
    {
        if (!ResetToInitTransformations)
            return;
        Transform.SetLocalPose(initPosition, initRotation);
        if (rigidbody.Exists())
            rigidbody.Velocity = rigidbody.AngularVelocity = Vector3.Zero;
    }

    protected override void OnCreated() => Initialize();

    protected virtual void Initialize()
    {
        thisCollider = Find<Collider>()!;
        rigidbody = Find<Body>();
        (initPosition, initRotation) = (Transform.LocalPosition, Transform.LocalRotation);
    }

    /// <summary>Again and again while a car stands on it.</summary>
    protected virtual void OnColisionStarted() { }

    protected override void OnPhysicsStep()
    {
        if ((AssignedTrack.OrNull()?.PlayersCar).OrNull() is not { } car)
            return;
        if (car != testedCar)
            Examine(car);
        if (testedCarWheels.Count(wheel => wheel.Ground.Collider == thisCollider) >= WheelsToCarry)
        {
            if (!IsCarrying)
                Take(car.Object, Object, SoftSpring);
            OnColisionStarted();
        }
        else if (IsCarrying)
            Take(car.Object, null, initSuspensionSpring.force);
    }

    void Examine(VehicleComponents car)
    {
        (testedCar, testedCarWheels) = (car, [.. car.FindAllBelow<Wheel>()]);
        initSuspensionSpring = testedCarWheels[0].spring;
    }

    void Take(SceneObject car, SceneObject? carrier, float spring)
    {
        car.SetParent(carrier);
        if (!WheelsSpringFix)
            return;
        foreach (var wheel in testedCarWheels)
            wheel.spring = initSuspensionSpring with { force = spring };
    }
}

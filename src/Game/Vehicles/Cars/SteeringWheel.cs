namespace App.Vehicles;

/// <summary>The wheel in the driver's hands, which turns with those on the road.</summary>
public sealed class SteeringWheel : Component
{
    /// <summary>Turns of the wheel for one of the road wheels.</summary>
    public float ratio = 4;

    public CarController? car;

    Quaternion straight;
    float shownAngle;

    protected override void OnCreated() => straight = Transform.LocalRotation;

    protected override void OnLateFrame()
    {
        if (!car.Exists() || car.CurrentSteerAngle == shownAngle)
            return;
        shownAngle = car.CurrentSteerAngle;
        Transform.LocalRotation = straight * Maths.Euler(0, 0, -shownAngle * ratio);
    }
}

namespace App.Vehicles;

/// <summary>Turns a bicycle's wheels, pedals and handlebar.</summary>
public sealed class BicycleAnimator : Component
{
    /// <summary>Metres.</summary>
    public float wheelDiameter = 0.5f;

    /// <summary>Turns of the pedals for one of the wheels.</summary>
    public float pedalsRatio = 0.5f;
    public RotateObject? frontWheel, backWheel, pedals;
    public Transform? handles;

    bool initialized;

    protected override void OnCreated()
    {
        if (!initialized)
            SetSpeed(0, 0);
    }

    /// <summary>Metres a second and degrees.</summary>
    public void SetSpeed(float speed, float steerAngle)
    {
        initialized = true;
        // Half as fast as they really roll, which nobody can tell from spokes.
        var rate = speed * 180 / (MathF.PI * wheelDiameter);
        frontWheel!.rate = backWheel!.rate = rate;
        pedals!.rate = rate * pedalsRatio;
        handles!.LocalRotation = Maths.Euler(0, steerAngle);
    }
}

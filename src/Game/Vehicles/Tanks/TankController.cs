namespace App.Vehicles;

/// <summary>What drives a tank on its tracks, and what one hears and sees of it.</summary>
public sealed class TankController : Component
{
    /// <summary>Kilometres an hour.</summary>
    public float maxSpeed = 80;

    /// <summary>The wheels inside the tracks, which turn about x, and their radius in metres.</summary>
    public Transform[] wheels = [];
    public float wheelRadius = 0.35f;
    public AudioSource? engine;

    /// <summary>How high the engine sounds standing and driving, and how fast that changes in a second.</summary>
    const float IdlePitch = 0.7f, DrivingPitch = 1.15f, PitchChange = 0.8f;

    Vector3 lastPosition;

    protected override void OnFirstFrame() => lastPosition = Transform.Position;

    /// <summary>Sound and tracks only: somebody else moves it.</summary>
    /// <param name="v">Throttle, 0 to 1.</param>
    /// <param name="h">Steering.</param>
    public void MoveAI(float v, float h)
    {
        if (engine.Exists())
            engine.pitch = Maths.MoveTowards(engine.pitch, Maths.Lerp(IdlePitch, DrivingPitch, MathF.Abs(v)), PitchChange * Time.Delta);
        var way = Vector3.Dot(Transform.Position - lastPosition, Transform.Forward);
        lastPosition = Transform.Position;
        var turn = Maths.Euler(way / wheelRadius * Maths.RadiansToDegrees, 0);
        foreach (var wheel in wheels)
            wheel.LocalRotation *= turn;
    }
}

namespace App.Fighting;

/// <summary>Shakes the picture for a moment, after everybody else has moved the camera.</summary>
[CreationOrder(1000)]
public sealed class CameraShake : Component
{
    const float Seconds = 0.28f, TurnsASecond = 19;

    /// <summary>Degrees for each metre of shaking.</summary>
    const float Tilt = 20;

    float strength, since;
    Vector3 shift;

    /// <param name="strength">Metres.</param>
    public static void Begin(float strength)
    {
        if (!Camera.Main.Exists())
            return;
        var shake = Camera.Main.Object.AddUniqueComponent<CameraShake>();
        shake.strength = MathF.Max(strength, shake.Left);
        shake.since = Time.Now;
        shake.Enabled = true;
    }

    /// <summary>The camera has been placed anew: there is nothing to take back.</summary>
    public static void Forget(SceneObject camera) => camera.Find<CameraShake>().OrNull()?.shift = Vector3.Zero;

    float Left => strength * MathF.Max(0, 1 - (Time.Now - since) / Seconds);

    protected override void OnFrame()
    {
        // Whoever moves the camera from where it was must not take the shaking along.
        Transform.LocalPosition -= shift;
        Lean(-shift.X);
        shift = Vector3.Zero;
        if (Left <= 0)
            Enabled = false;
    }

    protected override void OnLateFrame()
    {
        var phase = (Time.Now - since) * TurnsASecond * MathF.Tau;
        shift = new Vector3(MathF.Sin(phase * 0.8f) * 0.6f, MathF.Sin(phase), 0) * Left;
        Transform.LocalPosition += shift;
        Lean(shift.X);
    }

    void Lean(float metres) => Transform.LocalRotation *= Maths.Euler(0, 0, metres * Tilt);
}

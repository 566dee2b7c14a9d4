namespace App.Vehicles;

/// <summary>Turns the cabin of a mech on its legs towards whatever it aims at.</summary>
public sealed class MechCabinRotator : Component
{
    /// <summary>How eagerly it turns: degrees a second on the way home.</summary>
    public float horizontalSpeed = 100;

    /// <summary>Degrees to either side.</summary>
    public float maxAngle = 90;

    /// <summary>Marks the aim, below the same object as the cabin.</summary>
    public Transform? localVirtualTarget;

    /// <summary>Seconds for which it is heard after a turn.</summary>
    const float SoundTail = 0.2f;

    Transform? aim;
    AudioSource? sound;
    Vector3 initialEuler;
    float soundLeft;

    public enum ControlType
    {
        Stay = 0,
        Home = 1,
        PlayerControl = 2,
        Target = 3,
    }

    public ControlType Type { get; set; }

    protected override void OnFirstFrame()
    {
        aim = ServiceLocator.GetGameObject(Tags.VirtualTarget).OrNull()?.Transform;
        initialEuler = Transform.LocalEulerAngles;
        sound = Find<AudioSource>();
    }

    protected override void OnPhysicsStep()
    {
        if (Type is ControlType.Stay or ControlType.Home)
            sound.OrNull()?.Stop();
        if (Type == ControlType.Home)
            Transform.LocalRotation =
                Maths.RotateTowards(Transform.LocalRotation, Maths.Euler(initialEuler), Time.PhysicsStep * horizontalSpeed);
        else if (Type == ControlType.PlayerControl && aim.Exists())
            TurnTo(aim.Position);
    }

    public void RotateTo(Vector3 point)
    {
        if (Type == ControlType.Target)
            TurnTo(point);
    }

    void TurnTo(Vector3 point)
    {
        if (!localVirtualTarget.Exists())
            return;
        localVirtualTarget.Position = point;
        var way = localVirtualTarget.LocalPosition - Transform.LocalPosition;
        var yaw = Math.Clamp(MathF.Atan2(way.X, way.Z) * Maths.RadiansToDegrees, -maxAngle, maxAngle);
        var before = Transform.LocalRotation;
        Transform.LocalRotation =
            Quaternion.Slerp(before, Maths.Euler(initialEuler with { Y = yaw }), MathF.Min(1, Time.Delta * horizontalSpeed));
        SoundTurn(Maths.Angle(before, Transform.LocalRotation) > 0.05f);
    }

    void SoundTurn(bool hasTurned)
    {
        soundLeft = hasTurned ? SoundTail : MathF.Max(0, soundLeft - Time.Delta);
        if (!sound.Exists() || sound.IsPlaying == soundLeft > 0)
            return;
        if (soundLeft > 0)
            sound.Play();
        else
            sound.Stop();
    }
}

namespace App.Player;

/// <summary>Swings behind the anchor and stays there.</summary>
public sealed class RigFollowMotor(string name) : RigMotor(name)
{
    /// <summary>The share of the way that is made good in a second, about.</summary>
    public const float PitchRate = 1.5f;

    const float YawRate = 7;

    /// <summary>Seconds in which it gets going: whoever has looked aside sees the street come back, and no whirl.</summary>
    const float SetOff = 1;

    float activeFor;

    /// <summary>Degrees that it looks down when nobody looks around.</summary>
    public float RestingPitch { get; set; } = CameraViewSetting.UsualPitch;

    /// <summary>Whoever drives along a house front looks past it into the street.</summary>
    public bool SeesStreet { get; set; }

    /// <summary>Whoever has looked around in a vehicle that stands goes on doing so until he drives.</summary>
    public bool KeepsLook { get; set; }

    internal override void Begin() => activeFor = 0;

    internal override void Turn(CameraRigController rig, Vector2 look)
    {
        if (look == default && !KeepsLook)
        {
            activeFor += Time.Delta;
            rig.Yaw = Maths.LerpAngle(rig.Yaw, Heading(rig), 1 - MathF.Exp(-YawRate * MathF.Min(1, activeFor / SetOff) * Time.Delta));
            rig.Pitch = Maths.Lerp(rig.Pitch, RestingPitch, 1 - MathF.Exp(-PitchRate * Time.Delta));
        }
        base.Turn(rig, look);
    }

    protected override float Heading(CameraRigController rig) => rig.Anchor!.Transform.EulerAngles.Y;
}

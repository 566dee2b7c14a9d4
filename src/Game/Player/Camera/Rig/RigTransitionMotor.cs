/*
 * Holds the next motor's place for 0.4 seconds, in which the player can still look around, then
 * activates it from within Turn.
 */
namespace App.Player;

/// <summary>Leads over to another motor, so that the picture glides there.</summary>
public sealed class RigTransitionMotor(string name, RigMotor next) : RigMotor(name)
{
    const float Seconds = 0.4f;

    float begun;

    /// <summary>
    /// Copies values once, so a distance that the next motor changes meanwhile shows only after the
    /// handover.
    /// </summary>
    internal override void Begin()
    {
        begun = Time.Now;
        (Distance, MaxDistance, MinPitch, MaxPitch) = (next.Distance, next.MaxDistance, next.MinPitch, next.MaxPitch);
    }

    internal override void Turn(CameraRigController rig, Vector2 look)
    {
        base.Turn(rig, look);
        if (Time.Now - begun >= Seconds)
            rig.ActivateMotor(next);
    }
}

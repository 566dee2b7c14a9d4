namespace Engine.Physics;

/// <summary>Where a wheel touches the ground. All zero, the normal too, while it is in the air.</summary>
/// <param name="ForwardSlip">Positive where it turns faster than it rolls; 1 is a spinning wheel on a standing car.</param>
/// <param name="SidewaysSlip">Positive where it slides to its right.</param>
/// <param name="Load">Newtons that press it to the ground.</param>
public readonly record struct WheelHit(
    Collider? Collider, Vector3 Point, Vector3 Normal, float ForwardSlip, float SidewaysSlip, float Load)
{
    /// <summary>How much it slides, whichever way.</summary>
    public float Slip => MathF.Max(MathF.Abs(ForwardSlip), MathF.Abs(SidewaysSlip));
}

namespace Engine.Physics;

/// <summary>
/// How much of its load a tyre can turn into grip, by how much it slips: the peak up to one slip, less and less up to
/// another, and the lower value from there on.
/// </summary>
public record struct WheelFriction()
{
    public float peakSlip = 0.2f;
    public float peakGrip = 1.2f;
    public float slidingSlip = 0.8f;
    public float slidingGrip = 0.8f;

    /// <summary>Scales the grip; 0 is ice.</summary>
    public float stiffness = 1;

    public readonly float GripAt(float slip) =>
        stiffness * Maths.Lerp(peakGrip, slidingGrip, Maths.InverseLerp(peakSlip, slidingSlip, MathF.Abs(slip)));
}

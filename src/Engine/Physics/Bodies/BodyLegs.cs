namespace Engine.Physics;

/// <summary>What legs do for an upright body. It goes where its velocity is written to; between its steps it stands.</summary>
public sealed partial class Body
{
    /// <summary>Metres a second; slower, it only shifts its weight.</summary>
    const float SlowestStride = 0.1f;

    /// <summary>Friction enough for a slope of 50 degrees.</summary>
    const float FirmStand = 1.2f;

    int lastStride = int.MinValue;

    /// <summary>
    /// What a person takes in his stride: kerbs and stairs up to this height do not hold him up. Such a body walks without
    /// friction and stands firmly on slopes, whatever its colliders are made of. 0 for all that has no legs.
    /// </summary>
    [Authored] public float stepHeight { get; set; }

    internal bool IsWalking => lastStride >= Time.FrameCount - 1;

    /// <summary>The friction of a touch with it.</summary>
    internal float GripFrom(float friction) =>
        stepHeight <= 0 ? friction : IsWalking ? 0 : MathF.Max(friction, FirmStand);

    void NoteStride(Vector3 velocity)
    {
        if (stepHeight > 0 && Maths.Flat(velocity).LengthSquared() > SlowestStride * SlowestStride)
            lastStride = Time.FrameCount;
    }
}

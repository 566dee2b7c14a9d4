namespace Engine.Animation;

/// <summary>
/// How one part of a thing stands against the way it rests: shifted in metres, turned by pitch, yaw and roll, resized.
/// </summary>
public readonly record struct PartPose(Vector3 Move = default, Vector3 Turn = default)
{
    /// <summary>A factor on the resting size.</summary>
    public Vector3 Size { get; init; } = Vector3.One;

    public static PartPose Rest { get; } = new(default);

    public static PartPose Turned(float pitch, float yaw = 0, float roll = 0) => new(default, new(pitch, yaw, roll));

    public static PartPose Moved(float x, float y, float z) => new(new(x, y, z));
}

namespace Engine.Animation;

/// <summary>How hips, torso or head are bent, in degrees: forward, turned to the right, leaning to the right.</summary>
public record struct TrunkPose(float Forward, float Turn = 0, float Lean = 0)
{
    internal readonly TrunkPose Mirrored() => new(Forward, -Turn, -Lean);

    internal readonly Quaternion Rotation(float share) => Maths.Euler(Forward * share, Turn * share, -Lean * share);
}

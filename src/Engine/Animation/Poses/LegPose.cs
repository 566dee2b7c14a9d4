namespace Engine.Animation;

/// <summary>
/// How a leg is held, in degrees: swung forward, spread out, bent at the knee; foot and toes raised; the whole leg twisted so
/// that the toes point outwards. While a foot is planted its angle counts from the ground: 0 is flat, -30 a raised heel.
/// </summary>
public record struct LegPose(float Forward, float Out = 0, float Knee = 0, float Foot = 0, float Twist = 0, float Toes = 0)
{
    /// <param name="upperLeg">The first bone of the leg.</param>
    /// <param name="side">-1 for the left leg, 1 for the right one.</param>
    internal readonly void Write(Span<Quaternion> bones, HumanBone upperLeg, int side)
    {
        var first = (int)upperLeg;
        bones[first] = Swing(Forward, Out, Twist, side);
        bones[first + 2] = Maths.Euler(Knee, 0);
        bones[first + 4] = Maths.Euler(-Foot, 0);
        bones[first + (HumanBone.LeftToes - HumanBone.LeftUpperLeg)] = Maths.Euler(-Toes, 0);
    }

    /// <summary>The twist about the limb comes first, then the spread, then the swing.</summary>
    internal static Quaternion Swing(float forward, float @out, float twist, int side) =>
        Maths.Euler(-forward, 0) * Maths.Euler(0, 0, @out * side) * Maths.Euler(0, twist * side);
}

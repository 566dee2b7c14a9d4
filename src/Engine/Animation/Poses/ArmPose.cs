namespace Engine.Animation;

/// <summary>
/// How an arm is held, in degrees. Forward swings it (90 points ahead, 180 up), out raises it sideways, elbow bends it, twist
/// turns the whole arm so that the bent forearm points outwards (negative: across the belly). Palm turns the hand outwards,
/// wrist bends it towards the palm, shrug lifts the shoulder.
/// </summary>
public record struct ArmPose(
    float Forward, float Out = 0, float Elbow = 0, float Twist = 0, float Palm = 0, float Wrist = 0, float Shrug = 0)
{
    /// <param name="shoulder">The first bone of the arm; the others follow in steps of two.</param>
    /// <param name="side">-1 for the left arm, 1 for the right one.</param>
    internal readonly void Write(Span<Quaternion> bones, HumanBone shoulder, int side)
    {
        var first = (int)shoulder;
        bones[first] = Maths.Euler(0, 0, Shrug * side);
        bones[first + 2] = LegPose.Swing(Forward, Out, Twist, side);
        bones[first + 4] = Maths.Euler(-Elbow, 0);
        bones[first + 6] = Maths.Euler(0, Palm * side, -Wrist * side);
    }
}

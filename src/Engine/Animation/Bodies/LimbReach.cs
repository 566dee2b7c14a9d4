namespace Engine.Animation;

/// <summary>
/// Bends an arm or a leg so that its end reaches a point, keeping the direction of elbow or knee as far as possible.
/// </summary>
internal static class LimbReach
{
    /// <summary>A limb is never stretched fully: the last bit would snap.</summary>
    public const float MostStretch = 0.998f;

    /// <param name="joint">Where the limb begins.</param>
    /// <param name="upper">How the upper bone is turned now, in the space of the points.</param>
    /// <param name="lowerOffset">From the upper to the lower joint, in the upper bone's space.</param>
    /// <param name="endOffset">From the lower joint to the end, in the lower bone's space.</param>
    /// <param name="bendSign">1 for knees, -1 for elbows.</param>
    /// <returns>The upper bone in the space of the points, and the lower bone relative to it.</returns>
    public static (Quaternion Upper, Quaternion Lower) Solve(
        Vector3 joint, Quaternion upper, Vector3 lowerOffset, Vector3 endOffset, int bendSign, Vector3 goal)
    {
        var (a, b) = (lowerOffset.Length(), endOffset.Length());
        var reach = Math.Clamp(Vector3.Distance(joint, goal), MathF.Abs(a - b) + 0.01f * a, (a + b) * MostStretch);
        var inner = MathF.Acos(Math.Clamp((a * a + b * b - reach * reach) / (2 * a * b), -1, 1));
        var lower = Quaternion.CreateFromAxisAngle(Vector3.UnitX, (MathF.PI - inner) * bendSign);
        var end = Vector3.Transform(lowerOffset + Vector3.Transform(endOffset, lower), upper);
        return (Quaternion.Normalize(Maths.FromTo(end, goal - joint) * upper), lower);
    }
}

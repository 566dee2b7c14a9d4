/*
 * Holds the base poses of the casino and turns timed poses into looping controllers. OnFeet and
 * OnSeat each make a new clip and hand it to Play, which fills it through With and wraps it by
 * Solo.Of. They differ only in feetFree. Static fields are set from top to bottom, so Standing
 * must stay above AtRail, which copies it.
 */
using Content.Bystanders;
using Content.Clips;
using Content.Places.Casino.Gaming;

namespace Content.Places.Casino.Company;

/// <summary>How people stand and sit in the casino, and how a few such poses become something to do.</summary>
static class Postures
{
    public static readonly Pose Standing = new() { Torso = new(2), Legs = new(1, 4, 2, 0, 10), Arms = new(2, 9, 15) };

    public static readonly Pose AtRail = Standing with
    {
        Torso = new(20), Head = new(-4), LeftArm = new(44, 16, 36, -8), RightArm = new(42, 14, 40, -10),
    };

    /// <summary>On a high stool, forearms on the table.</summary>
    public static readonly Pose Perched = new()
    {
        Move = new(0, Resting.HipsOn(Stool.Height), 0), Torso = new(12), Head = new(-2), Legs = new(74, 9, 72, 0, 0),
        LeftArm = new(42, 12, 58, -14), RightArm = new(44, 14, 54, -10),
    };

    /// <summary>
    /// The hips take their height from the seat, as those of Perched do from the stool, so the pose
    /// follows when that height changes.
    /// </summary>
    public static readonly Pose Seated = new()
    {
        Move = new(0, Resting.HipsOn(Resting.Seat), -0.08f), Hips = new(-10), Torso = new(4), Head = new(4),
        LeftLeg = new(86, 8, 76, 0, 6), RightLeg = new(84, 6, 70), LeftArm = new(26, 22, 50, -12),
        RightArm = new(28, 20, 56, -12),
    };

    public static readonly ArmPose Glass = new(34, 10, 88, -12), Sip = new(66, 22, 128, -18);

    public static AnimatorController OnFeet(string name, float seconds, params ReadOnlySpan<(float At, Pose Pose)> keys) =>
        Play(new(name, seconds) { loop = true }, keys);

    /// <summary>For people whose feet are not on the ground.</summary>
    public static AnimatorController OnSeat(string name, float seconds, params ReadOnlySpan<(float At, Pose Pose)> keys) =>
        Play(new(name, seconds) { loop = true, feetFree = true }, keys);

    /// <summary>
    /// Adds to the clip it is given, in the order of the keys, and returns that same clip so that
    /// the call can stand inside another.
    /// </summary>
    public static PoseClip With(this PoseClip clip, params ReadOnlySpan<(float At, Pose Pose)> keys)
    {
        foreach (var (at, pose) in keys)
            clip.Keys.Add(at, pose);
        return clip;
    }

    static AnimatorController Play(PoseClip clip, ReadOnlySpan<(float At, Pose Pose)> keys) => Solo.Of(clip.With(keys));
}

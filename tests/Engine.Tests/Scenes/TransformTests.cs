/*
 * Checks the arithmetic of Transform: angles to directions, parent chains to world places, and
 * turning about a point. The transforms belong to scene objects made directly, with no TestWorld.
 * Near compares vectors by distance, so rounding below a thousandth passes.
 */
namespace Engine.Tests.Scenes;

public sealed class TransformTests
{
    [Theory]
    [InlineData(0, 90, 0, 1, 0, 0)]   // positive yaw turns right
    [InlineData(90, 0, 0, 0, -1, 0)]  // positive pitch looks down
    [InlineData(350, 200, 30, -0.3368f, 0.1736f, -0.9254f)]
    public void Euler_angles_read_back_and_point_where_they_say(float pitch, float yaw, float roll, float x, float y, float z)
    {
        var transform = new SceneObject().Transform;
        transform.EulerAngles = new(pitch, yaw, roll);

        Near(new(x, y, z), transform.Forward);
        // Directions are compared rather than angles, since different angles can describe one
        // rotation.
        var again = new SceneObject().Transform;
        again.EulerAngles = transform.EulerAngles;
        Near(transform.Forward, again.Forward);
        Near(transform.Up, again.Up);
        Assert.InRange(transform.EulerAngles.X, 0, 360);
    }

    [Fact]
    public void Children_follow_and_keep_their_place_when_re_parented()
    {
        var child = new SceneObject { Transform = { LocalPosition = new(0, 0, 2) } };
        var parent = new SceneObject { Transform = { LocalPosition = new(10, 0, 0), LocalEulerAngles = new(0, 90, 0),
            LocalScale = new(2) }, Children = { child } };
        // (0, 0, 2) doubled is (0, 0, 4), yaw 90 turns it to (4, 0, 0), and the parent's 10 makes
        // 14.
        Near(new(14, 0, 0), child.Transform.Position);

        parent.Transform.LocalPosition += Vector3.UnitY;
        Near(new(14, 1, 0), child.Transform.Position);

        child.SetParent(null);
        Near(new(14, 1, 0), child.Transform.Position);
        // Without a parent, the inherited scale has to sit in the child itself.
        Near(new(2), child.Transform.LocalScale);
        child.SetParent(parent);
        // (14, 1, 0) less (10, 1, 0) is (4, 0, 0), turned back (0, 0, 4), halved (0, 0, 2).
        Near(new(0, 0, 2), child.Transform.LocalPosition);
    }

    [Fact]
    public void Swinging_around_a_pivot_keeps_the_distance_and_turns_along()
    {
        var transform = new SceneObject { Transform = { LocalPosition = new(0, 0, 3) } }.Transform;
        transform.RotateAround(Vector3.Zero, Vector3.UnitY, 90);
        Near(new(3, 0, 0), transform.Position);
        Near(new(1, 0, 0), transform.Forward);
    }

    static void Near(Vector3 expected, Vector3 actual) =>
        Assert.True(Vector3.Distance(expected, actual) < 1e-3f, $"{actual} is not {expected}");
}

/*
 * Checks two helpers that set poses: GroupSnapperScript, which stores poses of objects under a
 * name and brings them back, and AlignWithSurface, which sets a thing on the ground below it.
 */
using Hero.Respawning.Snap;
using KS;

namespace Game.Tests.Places;

public sealed class PlacingTests : GameTest
{
    [Fact]
    public void A_snap_keeps_the_latest_pose_of_each_object_and_is_found_by_its_name()
    {
        var (moved, late) = (World.Place(new("Moved")), World.Place(new("Late")));
        var snapper = Place(new GroupSnapperScript
        {
            snapData = new() { snapNames = ["Before", "After"] }, snappedObjects = [null, new() { tid = "moved", gameObject = moved }],
        });
        // Index 1 stands for "After". The second call for it must replace the first pose, not add
        // another, and the null entry in the list must do no harm.
        snapper.SnapToIndex(1);
        moved.Transform.LocalPosition = new(3, 0, 0);
        snapper.SnapToIndex(1);
        // Joins only after the last snap, so there is no pose for it and applying "After" must
        // leave it at (9, 9, 9).
        snapper.snappedObjects = [.. snapper.snappedObjects, new() { tid = "late", gameObject = late }];
        moved.Transform.LocalPosition = late.Transform.LocalPosition = new(9, 9, 9);

        snapper.ApplySnap("Never");
        Assert.Equal(["Snap 'Never' was not found."], Log.Errors);
        Assert.Equal(new(9, 9, 9), moved.Transform.LocalPosition);
        snapper.ApplySnap("After");

        Assert.Equal(new(3, 0, 0), moved.Transform.LocalPosition);
        Assert.Equal(new(9, 9, 9), late.Transform.LocalPosition);
        Assert.Single(Assert.Single(snapper.snapData.groups).snaps);
    }

    /// <summary>
    /// At x = 0 the tilted box lies below, so the thing's up axis leans by 30 degrees. At x = 50 it
    /// is far past the box, which reaches 10 to each side, so height 40 and angle 0 stay.
    /// </summary>
    [Theory]
    [InlineData(0, 5, 30)]
    [InlineData(50, 40, 0)]
    public void A_thing_goes_upright_on_the_slope_below_and_looks_where_it_looked(float x, float height, float slope)
    {
        World.Place(new("Slope")
        {
            Transform = { LocalEulerAngles = new(0, 0, 30) }, Components = { new BoxCollider { size = new(20, 0.1f, 20) } },
        });
        var thing = World.Place(new("Thing") { Transform = { LocalPosition = new(x, height, 0) } }).Transform;
        var aligner = Place(new AlignWithSurface { transformToAlign = thing, positionOntoSurface = true, offset = 1 });
        aligner.Transform.Position = thing.Position;

        aligner.Align();

        Assert.Equal(slope, Maths.Angle(thing.Up, Vector3.UnitY), 0.1f);
        // Where there is no ground, nothing moves.
        Assert.Equal(slope > 0 ? 1 : height, thing.Position.Y, 0.1f);
    }
}

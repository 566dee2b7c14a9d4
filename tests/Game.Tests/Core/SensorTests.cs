/*
 * Checks the sensors and the search for a free place against running physics. In the first test a
 * ball falls through a trigger onto a floor, and callbacks note what they see in the order it
 * happens. The second places boxes in the way and asks for a spot where a sphere fits.
 */
namespace Game.Tests.Core;

public sealed class SensorTests : GameTest
{
    [Fact]
    public void A_falling_ball_is_noticed_where_it_passes_and_where_it_lands()
    {
        List<string> seen = [];
        var monitor = new TriggerMonitor();
        var (gate, stay) = (new Trigger(), new TriggerStaySensor());
        var (floor, deaf) = (new CollisionDetector(), new CollisionDetector());
        gate.Enter = ball => seen.Add($"enters {ball.Object.Name}");
        gate.Exit = _ => seen.Add("leaves");
        stay.Stay += monitor.MarkTrigger;
        floor.LayerMask = Layers.Mask(Layers.Impact);
        floor.OnCollision = hit => seen.Add($"lands {hit.Collision.OtherObject.Name}");
        // This detector sits on the same floor but is given no layer mask, so the landing must not
        // reach it.
        deaf.OnCollision = _ => seen.Add("unwanted");
        World.Place(new SceneObject { Components = { new BoxCollider { size = new(4, 1, 4), isTrigger = true }, gate, stay } });
        World.Place(new SceneObject
        {
            Transform = { LocalPosition = new(0, -4, 0) },
            Components = { new BoxCollider { size = new(10, 1, 10) }, floor, deaf },
        });
        World.Place(new SceneObject("ball")
        {
            Layer = Layers.Impact,
            Transform = { LocalPosition = new(0, 2, 0) },
            Components = { new SphereCollider(), new Body() },
        });

        var wasInside = false;
        for (var time = 0f; time < 2; time += Picture)
        {
            // The monitor is not part of the scene, so it is stepped by hand before the world
            // moves. Its state is read after the step, when the stay sensor has had its chance to
            // mark it.
            monitor.FixedUpdate();
            Run(Picture);
            wasInside |= monitor.IsTriggered();
        }

        Assert.Equal(["enters ball", "leaves", "lands ball"], seen);
        // The monitor must have been triggered while the ball was in the gate and be free again at
        // the end.
        Assert.True(wasInside && !monitor.IsTriggered());
    }

    /// <summary>
    /// The first try is 2 ahead, at (0, 0, 2). When the farthest distance is not above the start
    /// distance of 2, no ring is searched and the centre is returned, even with a box there.
    /// </summary>
    [Theory]
    [InlineData(10, 0, 2)]
    [InlineData(0, 0, 0)]
    [InlineData(2, 0, 0)]
    public void A_free_place_is_sought_in_rings_around_the_player(float farthest, float x, float z)
    {
        World.Place(new SceneObject { Components = { new BoxCollider { size = new(1, 1, 1) } } });
        var place = PhysicsUtils.GetValidSpherePosition(
            Vector3.Zero, Vector3.UnitZ, 0.5f, startDistance: 2, farthest, scanAngle: 90, Layers.Mask(Layers.Default));
        Assert.Equal(new(x, 0, z), place);

        World.Place(new SceneObject { Transform = { LocalPosition = new(0, 0, 2) }, Components = { new BoxCollider() } });
        place = PhysicsUtils.GetValidSpherePosition(
            Vector3.Zero, Vector3.UnitZ, 0.5f, startDistance: 2, farthest, scanAngle: 90, Layers.Mask(Layers.Default));
        // With the place ahead taken, the search turns 90 degrees on the same ring and arrives at
        // x = 2; the tolerance allows for rounding in the turn.
        Assert.Equal(farthest > 2 ? 2 : 0, place.X, 0.001f);
    }
}

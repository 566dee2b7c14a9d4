/*
 * Checks the places that TrafficManager offers for new cars around the hero. Each of thirty
 * searches runs over several frames and reports through OnPositionFound, so the handler keeps the
 * pose for the loop to inspect. Every place accepted is then blocked with a car, which makes the
 * street fuller from search to search.
 */
using App.Traffic;
using Game.Tests.Law;

namespace Game.Tests.Traffic;

public sealed class SpawnPlaceTests : EmergencyTest
{
    [Fact]
    public void New_cars_come_on_a_free_piece_of_lane_around_the_hero_and_look_ahead()
    {
        var (manager, scheme) = (World.Find<TrafficManager>()!, World.Find<QualitySchemeManager>()!.GetScheme().vehicleSpawn);
        LanePose? found = null;
        manager.OnPositionFound += pose => found = pose;
        var touched = new Collider[1];
        var places = 0;
        for (var search = 0; search < 30; search++)
        {
            // Cleared each time, or a search without a result would pass off the previous place as
            // its own.
            found = null;
            Assert.True(manager.FindSpawnPosition(1, firstCall: true));
            RunUntil(() => !manager.LookingForSpawnPosition(), 4);
            if (found is not { Segment: { } segment, Route: { } lane } place)
                continue;
            places++;
            Assert.InRange(Vector3.Distance(place.Position, Hero.Transform.Position), scheme.minDistance - 3, scheme.maxDistance + 3);
            Assert.InRange(MathF.Abs(lane.GetSegmentRemainDistance(segment, place.Position).X), 0, 0.1f);
            Assert.InRange(MathF.Abs(lane.GetDistanceAngle(segment, Vector3.Transform(Vector3.UnitZ, place.Rotation))), 0, 1);
            // One slot in touched is enough, because a single hit already makes the count differ
            // from 0.
            Assert.Equal(0, PhysicsQuery.OverlapBox(place.Position + Vector3.UnitY, new(1, 0.5f, 2.2f), place.Rotation, touched,
                Layers.Mask(Layers.Impact, Layers.Enemy), Triggers.Ignore));
            // The next one must find room beside it.
            World.Place(new("Car") { Layer = Layers.Impact, Transform = { LocalPosition = place.Position, LocalRotation = place.Rotation },
                Components = { new BoxCollider { center = new(0, 1, 0), size = new(2, 1, 4) } } });
        }
        // A search may fail, but at least half must succeed.
        Assert.InRange(places, 15, 30);
    }
}

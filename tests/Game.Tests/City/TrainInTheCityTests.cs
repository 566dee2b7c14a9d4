using App.Vehicles;

namespace Game.Tests.City;

public sealed class TrainInTheCityTests : GameTest
{
    /// <summary>Metres before a station from which a train at full speed stops there with its usual brake.</summary>
    const float Way = 120;

    /// <summary>A slow train catches up with whoever doesn't fly far enough.</summary>
    [Fact]
    public void Whoever_is_hit_before_a_station_is_not_pressed_into_the_bed_of_the_rails()
    {
        LoadQuietCity();
        var (hero, train) = (World.FindByTag(Tags.Player)!, World.Find<SplineTrainManager>()!);
        var (ragdoll, health, track) = (hero.Find<RagdollHelper>()!, hero.Find<Health>()!, train.Spline!);
        var stop = train.FindBelow<RailroadStationController>(includeInactive: true)!.stations[1].Distance;
        var step = train.CarSize + train.CarGap;
        // The middle of the train stops at the station's.
        var nose = stop + ((train.Cars.Length - 1) * step + train.CarSize) / 2;
        health.maxHealth = 100_000;
        foreach (var before in (float[])[70, 30, 20])
        {
            for (var i = 0; i < train.Cars.Length; i++)
                train.Cars[i].Position = stop - Way - i * step;
            train.Speed = train.MaxSpeed;
            health.ResetHealth(1);
            hero.Transform.Position = track.PositionAt(nose - before);
            hero.Find<Body>()!.Velocity = default;
            RunUntil(() => ragdoll.Ragdolled);
            RunUntil(() => !ragdoll.Ragdolled);
            Run(3);
            var height = hero.Transform.Position.Y;
            Assert.False(height is > 5.9f and < 7.2f, $"Hit {before} m before the station, he stands at {height} m, in the concrete.");
        }
    }
}

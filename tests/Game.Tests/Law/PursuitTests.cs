/*
 * Lets a bot drive a saloon away along the streets and checks how police cars follow it. The
 * constructor seats the hero in the car, so a test only places its patrols and sets the stars.
 * Time then moves on through Flee, which lets the bot act before it steps the game, and the small
 * helpers at the end judge the distances and directions reached.
 */
using App.Traffic;
using Bots;

namespace Game.Tests.Law;

/// <summary>Somebody at the keys flees fast down the streets; nobody else drives there.</summary>
public sealed class PursuitTests : EmergencyTest
{
    readonly Bot bot;
    readonly VehicleComponents car;

    public PursuitTests()
    {
        bot = new(seed: 1, () => [new Getaway { flight = 100, fast = 16 }]);
        Hero.Find<CarDriver>()!.RunDirectlySitting(car = Put("saloon", 50));
    }

    [Fact]
    public void Two_police_cars_stay_at_the_heels_of_whoever_drives_straight_on()
    {
        VehicleComponents[] police = [Patrol(34), Patrol(22)];
        Want(stars: 2);
        Flee(20);
        for (var second = 0; second < 10; second++)
        {
            Flee(1);
            Assert.All(police, chaser => Assert.InRange(GapTo(chaser), 0, 30));
        }
        Assert.Empty(Log.Errors);
    }

    [Fact]
    public void A_police_car_that_comes_towards_him_is_soon_behind_him_without_a_jump()
    {
        var (place, _) = Lane.GetPosition(100);
        var (next, _) = Lane.GetPosition(101);
        // The direction is turned round, from 101 back to 100, so that the search yields a lane
        // for traffic coming towards the hero.
        var (segment, other) = NearestLane.Find(place, 30, place - next)!.Value;
        var police = Patrol(5);
        police.Transform.SetPose(other.GetClosestPosition(place).Position + new Vector3(0, 0.05f, 0), Maths.LookRotation(place - next));
        police.FindBelow<RoadSeeker>(includeInactive: true)!.Connect(segment, other);
        Want(stars: 2);
        // As long as passedAt is float.MaxValue only the limit of 25 seconds counts. Once the
        // police are behind him, Min keeps the first such moment and they have 6 seconds to turn.
        var (passedAt, longestStep) = (float.MaxValue, 0f);
        for (var end = Time.Now + 25; !IsBehind(police) || !LooksAtHim(police);)
        {
            var before = police.Transform.Position;
            // One physics step at a time, so that longestStep compares neighbouring positions and
            // a leap of more than one unit shows up.
            Flee(Time.PhysicsStep);
            longestStep = MathF.Max(longestStep, Vector3.Distance(before, police.Transform.Position));
            if (IsBehind(police))
                passedAt = MathF.Min(passedAt, Time.Now);
            Assert.True(Time.Now < end && Time.Now < passedAt + 6, $"After {Time.Now - passedAt:0.0} seconds the police haven't turned.");
        }
        Assert.InRange(longestStep, 0, 1);
    }

    [Theory]
    [InlineData("bus")]
    [InlineData("saloon")]
    public void A_police_car_gets_past_what_stands_in_its_way_without_touching_it(string kind)
    {
        var left = Put(kind, 45).Transform;
        car.Transform.Position = Lane.GetPosition(75).Position;
        var police = Patrol(18);
        var bumps = Bumps.Of(police.Object);
        Want(stars: 2);
        // Over once the police are 10 units past the obstacle, measured along its own forward
        // direction.
        for (var end = Time.Now + 15; Vector3.Dot(police.Transform.Position - left.Position, left.Forward) < 10; Flee(0.5f))
            Assert.True(Time.Now < end, $"The police are still at {police.Transform.Position}.");
        Assert.False(bumps.Other.OrNull()?.Tag == Tags.Vehicle, $"They touched {bumps}.");
    }

    VehicleComponents Patrol(float along)
    {
        var police = Put("policeCar", along);
        Crew(police, EnemyType.Police);
        return police;
    }

    void Flee(float seconds)
    {
        // Taking off half a step guards the count against rounding: for exactly one step the limit
        // is 0.5, which gives one frame and not two or none.
        for (var frame = 0; frame < seconds / Time.PhysicsStep - 0.5f; frame++)
        {
            bot.Play();
            Loop.Frame(Time.PhysicsStep);
        }
    }

    float GapTo(VehicleComponents police) => Vector3.Distance(police.Transform.Position, car.Transform.Position);

    bool IsBehind(VehicleComponents police) => car.Transform.InverseTransformPoint(police.Transform.Position).Z < 0;

    /// <summary>
    /// A dot product of 0.7 allows about 45 degrees to either side.
    /// </summary>
    bool LooksAtHim(VehicleComponents police) =>
        Vector3.Dot(police.Transform.Forward, Maths.SafeNormalize(car.Transform.Position - police.Transform.Position)) > 0.7f;
}

/*
 * Watches the loaded game scene as a whole: how many people and cars surround the hero, and
 * whether traffic moves on at a crossing. Each test moves or places the hero, steps simulated time
 * and counts through PassersBy, Drivers or Everybody. The counts are held against the limits set
 * in the spawner and the quality scheme, so changed settings move the expected ranges too.
 */
using App.Traffic;
using Bots;

namespace Game.Tests.Traffic;

/// <summary>The streets around somebody who has just come, and who leaves and comes back.</summary>
public sealed class RoundTripTests : GameTest
{
    /// <summary>Metres, and metres a second.</summary>
    const float Away = 300, Speed = 25;

    /// <summary>Seconds until whoever gets up from a bench and is one too many has made somebody else go home.</summary>
    const int CountedWithin = 3;

    /// <summary>
    /// Filled anew by both PassersBy and Drivers, whose results are evaluated lazily. Use up one
    /// result before calling either again, or it will show the other's objects.
    /// </summary>
    readonly List<SceneObject> found = [];

    public RoundTripTests() => SceneLoader.Load(SceneNames.GameScene);

    static HumanSpawner People => World.Find<HumanSpawner>()!;

    static Transform Hero => World.FindByTag(Tags.Player)!.Transform;

    [Fact]
    public void Whoever_stands_still_in_a_new_city_has_people_around_him_at_once_and_none_too_many()
    {
        // Without cars, the count depends on the pedestrians alone.
        World.Find<VehicleSpawner>()!.Enabled = false;
        Run(0.1f);
        RunUntil(() => People.IsFilled);
        var nearest = PassersBy().Min(static person => Vector3.Distance(person.Transform.Position, Hero.Position));
        // Nobody may appear right beside him: the nearest must be about 70 per cent of the
        // greatest distance away, less 3 m for the steps taken since.
        Assert.InRange(nearest, People.maxDistance * 0.7f - 3, People.maxDistance);
        for (int second = 0, surplus = 0; second < 15; second++)
        {
            var count = PassersBy().Count();
            // Counts the seconds in a row above the limit and falls to 0 once the count is back
            // within it. Up to two too many are tolerated, but not for longer than CountedWithin.
            surplus = count > People.maxHumanCount ? surplus + 1 : 0;
            Assert.InRange(count, People.maxHumanCount * 0.8f, People.maxHumanCount + 2);
            Assert.InRange(surplus, 0, CountedWithin);
            Run(1);
        }
    }

    [Fact]
    public void Whoever_leaves_and_comes_back_meets_others_but_never_too_many_and_nobody_new()
    {
        RunUntil(() => World.Find<VehicleStock>()!.IsFilled);
        Run(8);
        var (cars, people) = (Drivers().ToHashSet(), Everybody());
        var most = World.Find<QualitySchemeManager>()!.GetScheme().vehicleSpawn.maxVehicleCount1;
        var (start, time) = (Hero.Position, 0f);
        // Out for the first 300 m, then back: at way = 400 the offset is 600 - 400 = 200. At 25 m
        // a second the trip takes 24 seconds.
        for (var way = 0f; way < Away * 2; way += Speed * Time.PhysicsStep)
        {
            // Above the avenue.
            Hero.Position = start + new Vector3(0, 20, way < Away ? way : Away * 2 - way);
            Loop.Frame(Time.PhysicsStep);
            // Counts once a second, not in every step.
            if ((time += Time.PhysicsStep) < 1)
                continue;
            time = 0;
            Assert.InRange(Drivers().Count(), 3, most);
        }
        // Cars must have been replaced on the way, while the number of people, pooled ones
        // included, stays as it was: they are used again, not made anew.
        Assert.True(Drivers().Count(car => !cars.Contains(car)) > 3, "The same cars still drive there.");
        Assert.Equal(people, Everybody());
    }

    [Fact]
    public void Whoever_watches_a_crossing_sees_cars_wait_for_each_other_and_go_and_none_jumps_or_turns_on_the_spot()
    {
        const float longest = 300;
        Hero.Position = new(668, 0.3f, 598);
        // Maps each waiting car to the lane it waits for. It counts as gone once it drives on that
        // very lane, and is then removed, so that one wait counts once.
        var (watch, waiting, gone) = (new TrafficWatch(), new Dictionary<RoadSeeker, TrafficRoute>(), 0);
        for (var time = 0f; gone < 3; time += Time.PhysicsStep)
        {
            Assert.True(time < longest, $"{waiting.Count} cars wait, and only {gone} have gone on.");
            Loop.Frame(Time.PhysicsStep);
            watch.Look();
            foreach (var car in Drivers().Select(static car => car.FindBelow<RoadSeeker>()).Where(static car => car.Exists()))
                if (waiting.TryGetValue(car!, out var crossing))
                    gone += car!.Route == crossing && waiting.Remove(car) ? 1 : 0;
                else if (car!.IsOnLastSegment() && car.Speed < 0.1f
                    && car.NextRoute.OrNull() is { mustBeEmptyRoutes.Length: > 0, CanEnter: false } next
                    && car.GetSegmentRemainDistance().Z < 5)
                    waiting[car] = next;
        }
        Assert.DoesNotContain(watch.Faults, static fault => fault.Contains("jumps") || fault.Contains("turns on the spot"));
    }

    /// <summary>Those in the pools, too.</summary>
    static int Everybody()
    {
        // Collects from the pooler, since a search by tag need not show those who are put away.
        var all = new List<Resetor>();
        World.Find<EnemyPooler>()!.GetAllHumans(all);
        return all.Count(static human => human.Exists());
    }

    /// <summary>Also those who ride.</summary>
    IEnumerable<SceneObject> PassersBy()
    {
        // Somebody with a parent counts only if he rides one of the three light vehicles, and
        // somebody on foot only if he has not settled down to a pastime.
        World.FindAllByTag(Tags.Enemy, found);
        return found.Where(static person => person.Parent.Exists() ? person.Root.Tag is Tags.Bicycle or Tags.Gyroboard or Tags.Skateboard
            : person.FindBelow<PastimeAIModule>().OrNull()?.IsSettled != true);
    }

    IEnumerable<SceneObject> Drivers()
    {
        World.FindAllByTag(Tags.Vehicle, found);
        return found.Where(static car => car.Find<VehicleComponents>()!.Driver.Exists());
    }
}

using App.Spawn;
using App.Traffic;
using Bots;

namespace Game.Tests.Traffic;

/// <summary>Long vehicles take more room in a turn than their lane, where others stand.</summary>
public sealed class TightTurnTests : GameTest
{
    /// <summary>Degrees that the bus still has to turn, metres by which its nose is out of the crossing, and beside its lane.</summary>
    const float Askew = 20, Out = 1, Aside = 2;

    /// <summary>Seconds until the bus is past, and metres that it has driven then.</summary>
    const float Longest = 15, Past = 15;

    /// <summary>Metres to the stop line, from the lane behind the turn to an ambulance that has come
    /// the other way, and half of its length.</summary>
    const float RunUp = 20, Opposite = 4.4f, HalfLength = 2.7f;

    /// <summary>Metres from the lane to a motorbike between it and the kerb.</summary>
    const float Inside = 1.8f;

    /// <summary>A bus comes out of its turn too far to the left, and before it a car waits at
    /// the stop line until the bus is gone.</summary>
    [Fact]
    public void Neither_waits_for_the_other_in_vain()
    {
        LoadQuietCity();
        var turn = World.FindAll<TrafficRoute>().Where(static turn => Side(turn) > 0.5f)
            .MinBy(static turn => Vector3.Distance(turn.BeginPosition, new(1043, 0, 602)))!;
        var street = turn.GetNextRoute(0)!;
        var waited = turn.mustBeEmptyRoutes.First(other => Side(other) < -0.5f && From(other).road == street.road);
        var (ahead, right) = (turn.EndSegment!.Transform.Forward, turn.EndSegment.Transform.Right);
        var bus = Put("bus", turn, turn.EndPosition + ahead * Out - right * Aside,
            Maths.LookRotation(ahead) * Maths.Euler(0, -Askew), street);
        var pickup = Put("pickup", From(waited), waited.BeginPosition + ahead / 2, Maths.LookRotation(-ahead), waited.GetNextRoute(0)!);
        var bumps = Bumps.Of(bus);
        Run(1);
        Assert.True(bus.FindBelow<AICarBoxSensor>()!.Hit(), "The bus should feel the other car.");

        Run(Longest);
        Assert.InRange(Vector3.Dot(bus.Transform.Position - turn.EndPosition, ahead), Past, float.MaxValue);
        Assert.NotEqual(From(waited), pickup.FindBelow<RoadSeeker>()!.Route);
        Assert.False(bumps.Other.Exists(), $"The bus touched {bumps}.");
    }

    /// <param name="nose">Metres by which the other has come into the crossing.</param>
    [Theory]
    [InlineData("garbageTruck", 6.6f)]
    [InlineData("bus", 5.6f)]
    public void Who_turns_left_keeps_his_rear_off_whoever_stands_in_the_crossing(string kind, float nose)
    {
        LoadQuietCity();
        var turn = World.FindAll<TrafficRoute>().Where(static turn => Side(turn) < -0.5f)
            .MinBy(static turn => Vector3.Distance(turn.BeginPosition, new(852, 0, 313)))!;
        var (from, to) = (turn.BeginSegment!.Transform, turn.EndSegment!.Transform);
        var car = Put(kind, From(turn), turn.BeginPosition - from.Forward * RunUp, Maths.LookRotation(from.Forward), turn.GetNextRoute(0)!);
        var ambulance = Resources.Load<SceneObject>("Vehicles/ambulance")!
            .Instantiate(turn.EndPosition - to.Forward * (nose - HalfLength) - to.Right * Opposite, Maths.LookRotation(-to.Forward));
        var bumps = Bumps.Of(car);
        RunUntil(() => Vector3.Dot(car.Transform.Position - turn.EndPosition, to.Forward) > Past);
        Assert.False(bumps.Other.Exists(), $"The {kind} touched {bumps}, the ambulance at {ambulance.Transform.Position}.");
    }

    /// <param name="along">Metres of the turn to a motorbike that has been left inside it.</param>
    [Theory]
    [InlineData("fireTruck", 6)]
    [InlineData("bus", 9)]
    public void Who_turns_right_keeps_his_side_off_whatever_stands_inside_the_bend(string kind, float along)
    {
        LoadQuietCity();
        var turn = World.FindAll<TrafficRoute>().Where(static turn => Side(turn) > 0.5f)
            .MinBy(static turn => Vector3.Distance(turn.BeginPosition, new(852, 0, 495)))!;
        var (from, to) = (turn.BeginSegment!.Transform, turn.EndSegment!.Transform);
        var car = Put(kind, From(turn), turn.BeginPosition - from.Forward * RunUp, Maths.LookRotation(from.Forward), turn.GetNextRoute(0)!);
        var (place, segment) = turn.GetPosition(along);
        var motorbike = Resources.Load<SceneObject>("Vehicles/motorbike")!.Instantiate(place + segment.Transform.Right * Inside,
            segment.Transform.Rotation);
        var bumps = Bumps.Of(car);
        RunUntil(() => Vector3.Dot(car.Transform.Position - turn.EndPosition, to.Forward) > Past);
        Assert.False(bumps.Other.Exists(), $"The {kind} touched {bumps}, the motorbike at {motorbike.Transform.Position}.");
    }

    static TrafficRoute From(TrafficRoute turn) => turn.beginConnector!.motherRoute!;

    /// <summary>-1 left, 1 right.</summary>
    static float Side(TrafficRoute lane) => Vector3.Cross(lane.BeginSegment!.Transform.Forward, lane.EndSegment!.Transform.Forward).Y;

    static SceneObject Put(string kind, TrafficRoute lane, Vector3 nose, Quaternion heading, TrafficRoute goal)
    {
        var car = World.Find<VehicleSpawner>()!.SpawnAIVehicle(Resources.Load<SceneObject>($"Vehicles/{kind}")!, nose, heading)!;
        // Far from the hero it would be taken away.
        car.BelongsToTraffic = false;
        var seeker = car.FindBelow<RoadSeeker>()!;
        car.Transform.Position -= car.Transform.Forward * seeker.length / 2;
        seeker.Connect(lane.EndSegment!, lane);
        seeker.Destination = goal.GetPosition(30).Position;
        return car;
    }
}

namespace Game.Tests.Vehicles;

/// <summary>Many of a kind stand at a kerb, on it and half over it, each a little farther, and somebody only holds a key.</summary>
public sealed class KerbTests : DrivingTest
{
    const int Count = 33;

    /// <summary>Metres between two of them, from one place at the kerb to the next, and that count as getting away.</summary>
    const float Apart = 14, Step = 0.25f, Away = 5;

    [Theory]
    [InlineData("hatchback")]
    [InlineData("saloon")]
    [InlineData("pickup")]
    [InlineData("sportsCar")]
    [InlineData("policeCar")]
    [InlineData("van")]
    [InlineData("bus")]
    [InlineData("fireTruck")]
    [InlineData("clownCar")]
    [InlineData("motorbike")]
    [InlineData("bicycle")]
    [InlineData("gyroboard")]
    [InlineData("tank")]
    public void Every_vehicle_gets_over_a_kerb_from_a_standstill_wherever_it_stands(string id)
    {
        foreach (var (key, side) in ((Key, int)[])[(Key.W, 1), (Key.S, -1)])
        {
            var rides = Enumerable.Range(0, Count).Select(i => Vehicle(id, new(i * Apart, 0, 0))).ToArray();
            Run(1);
            var kerbs = Enumerable.Range(0, Count).Select(i => Pavement(i * Apart, (i - Count / 2) * Step, side)).ToArray();
            foreach (var ride in rides)
                TakeTheWheel(ride);
            Run(1);
            var from = rides.Select(static ride => ride.Transform.Position).ToArray();
            Hands.Hold(key);
            Run(5);
            Hands.Release(key);
            var stuck = rides.Index().Where(ride => Vector3.Distance(ride.Item.Transform.Position, from[ride.Index]) < Away)
                .Select(static ride => (ride.Index - Count / 2) * Step);
            Assert.True(!stuck.Any(), $"With {key} it stays where the kerb is {string.Join(", ", stuck)} m ahead of its middle.");
            foreach (var thing in rides.Concat(kerbs))
                thing.DestroyNow();
            Run(0.1f);
        }
    }

    /// <summary>Its wheels hang in the air on both sides of that.</summary>
    [Theory]
    [InlineData("taxi", Key.W)]
    [InlineData("taxi", Key.S)]
    [InlineData("ambulance", Key.S)]
    public void A_car_gets_off_a_ledge_on_which_it_lies(string id, Key key)
    {
        World.Place(new SceneObject("Ledge") { Components = { new BoxCollider { center = new(0, 0.4f, 0), size = new(1, 0.8f, 1.4f) } } });
        var car = Vehicle(id, new(0, 0.7f, 0));
        TakeTheWheel(car);
        Run(2);
        Hands.Hold(key);
        RunUntil(() => MathF.Abs(car.Transform.Position.Z) > 3, 3);
    }

    /// <summary>From the kerb on, ahead or behind.</summary>
    static SceneObject Pavement(float x, float kerb, int side) => World.Place(new SceneObject("Pavement")
    {
        Layer = Layers.Ground, Transform = { LocalPosition = new(x, 0.075f, kerb + side * 50) },
        Components = { new BoxCollider { size = new(Apart, 0.15f, 100) } },
    });
}

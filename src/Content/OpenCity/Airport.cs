using Content.City.Ground;
using Content.City.Plan;
using static Content.Things.Placing;

namespace Content.OpenCity;

/// <summary>Flights that come and go at the airfield. Places are metres from its middle: to the east, up and to the north.</summary>
static class Airport
{
    /// <summary>The runway's middle line, and the place before the terminal where people get in and out.</summary>
    const float Runway = City.Props.Grounds.AirfieldGround.Runway, StandX = 60, StandZ = -12;

    public static SceneObject Build() => new SceneObject("Airport")
    {
        Components =
        {
            // From one end of the city to the other, for whoever flies along with a jet.
            new AirTrafficManager { airplanes = ["trafficPlane"], activationBounds = Bounds.Around(new(0, 210, 0), new(1400, 580, 420)) },
        },
        Children =
        {
            Flight(new TakeOffAirTraffic { maxPassengerSpawnDistance = 160 }, Way(
                    (StandX, 0, StandZ, 0, 0.08f), (StandX, 0, 12, 0, 0.14f), (46, 0, Runway - 2, 0, 0.14f), (20, 0, Runway, 0, 0.2f),
                    (-60, 0, Runway, 0, 0.7f), (-105, 0, Runway, -3, 0.95f), (-130, 0.5f, Runway, -7, 1), (-155, 2.6f, Runway, -10, 1),
                    (-190, 9, Runway, -12, 1), (-320, 46, Runway, -14, 1), (-450, 88, 36, -12, 1),
                    (-650, 140, 70, -8, 1), (-950, 190, 200, -4, 1)))
                .Free(new(-70, 1.5f, Runway), new(300, 2, 16)).Free(new(StandX, 1.5f, StandZ), new(15, 2, 14)).Doors(),
            Flight(new LandingAirTraffic { maxPassengerSpawnDistance = 160, door = new(-2.2f, 0, 4) }, Way(
                    (1000, 190, 120, 4, 1), (700, 130, 60, 6, 1), (520, 88, Runway, 9, 0.9f), (380, 48, Runway, 10, 0.85f),
                    (270, 12, Runway, 3, 0.8f), (235, 3.8f, Runway, -1, 0.78f),
                    (212, 0.7f, Runway, -3, 0.75f), (190, 0, Runway, -2, 0.66f),
                    (150, 0, Runway, 0, 0.4f), (80, 0, Runway, 0, 0.16f), (StandX, 0, 18, 0, 0.13f), (StandX, 0, StandZ, 0, 0.06f)))
                .FreeToLand(),
            // It comes and goes far out, where it is a dot in the haze.
            Flight(new LoopAirTraffic { duration = 80, airplaneDespawnDistance = 1100 }, Round(new(600, 175, -220), new(900, 0, 300)))
                .FreeToLand(),
            Flight(new FlybyAirTraffic(), Way((-1000, 190, -260, 0, 1), (0, 175, -120, 0, 1), (1000, 190, 60, 0, 1))),
        },
    }.At(CityLayout.Block("Airfield").Ground.Center with { Y = BlockSlab.Height });

    static SceneObject Flight(AirTraffic traffic, Spline way) =>
        new(traffic.GetType().Name) { Components = { traffic }, Children = { new SceneObject("Way") { Components = { way } } } };

    /// <param name="points">The nose points down by so many degrees there, and this share of the full speed is flown.</param>
    static Spline Way(params (float X, float Y, float Z, float Pitch, float Speed)[] points) =>
        new() { points = [.. points.Select(point => Point(new(point.X, point.Y, point.Z), point.Pitch, point.Speed))] };

    /// <summary>To the left, leaning into it, from the eastern end.</summary>
    static Spline Round(Vector3 middle, Vector3 radii)
    {
        const int Corners = 12;
        var points = Enumerable.Range(0, Corners).Select(corner =>
        {
            var (sin, cos) = MathF.SinCos(corner * MathF.Tau / Corners);
            var point = Point(middle + new Vector3(cos, 0, sin) * radii, 0, 0.9f);
            point.roll = 24;
            return point;
        });
        return new() { closed = true, points = [.. points] };
    }

    static SplinePoint Point(Vector3 at, float pitch, float speed) => new(at) { vectors = [new(pitch, 0, 0), new(0, 0, speed)] };

    /// <summary>Nothing may stand here when it begins.</summary>
    static SceneObject Free(this SceneObject flight, Vector3 middle, Vector3 size)
    {
        flight.Children.Add(new SceneObject("Free way") { Components = { new BoundsValidator { bounds = Bounds.Around(default, size) } } }
            .At(middle));
        return flight;
    }

    /// <summary>Also for whoever circles: when nobody can land, one flies by.</summary>
    static SceneObject FreeToLand(this SceneObject flight) =>
        flight.Free(new(150, 1.5f, Runway), new(260, 2, 16)).Free(new(StandX, 1.5f, 0), new(14, 2, 24));

    /// <summary>Where passengers come out of the terminal.</summary>
    static SceneObject Doors(this SceneObject flight)
    {
        foreach (var x in (float[])[66, 73, 80])
            flight.Children.Add(new SceneObject("Terminal door") { Components = { new SpawnPoint() } }.At(x, 0, -31));
        return flight;
    }
}

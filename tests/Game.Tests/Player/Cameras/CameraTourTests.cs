using App.Dogs;
using Content.City.Plan;

namespace Game.Tests.Player.Cameras;

/// <summary>Goes everywhere, looks all around, and counts the pictures in which the camera saw the inside of something.</summary>
public sealed class CameraTourTests : GameTest
{
    /// <summary>Only some pictures are looked at: those between show nearly the same.</summary>
    const int FramesBetween = 4;

    readonly InsideWatch watch = new();
    readonly JumpWatch steps = new();
    readonly List<string> sights = [];

    /// <summary>How many more spots are tried, anywhere in the city and on its roofs, when somebody has the time.</summary>
    static readonly int furtherSpots = int.TryParse(Environment.GetEnvironmentVariable("TOUR_SPOTS"), out var spots) ? spots : 0;

    [Theory]
    [InlineData(SceneNames.Casino)]
    [InlineData(SceneNames.DancingMinigameScene)]
    [InlineData(SceneNames.HairdressingSaloonScene)]
    [InlineData(SceneNames.PrisonFightClubScene)]
    [InlineData(SceneNames.AirTracksMinigameScene)]
    [InlineData(SceneNames.LootScene)]
    [InlineData(SceneNames.RouletteScene)]
    [InlineData(SceneNames.BlackJackScene)]
    public void In_every_room_it_stays_outside_of_things(string scene)
    {
        Enter(scene);
        Stroll(new Random(5), seconds: 30);
        Assert.True(sights.Count == 0, string.Join("\n", sights));
    }

    [Fact]
    public void Everywhere_in_the_city_it_stays_outside_of_things()
    {
        Enter(SceneNames.GameScene);
        foreach (var spot in Spots())
            if (FindFloor(spot) is { } floor)
                LookAround(floor);
        foreach (var spot in FurtherSpots())
            if (FindFloor(spot) is { } floor)
            {
                LookAround(floor);
                GetAbout(floor);
            }
        Stroll(new Random(5), seconds: 10);
        Assert.True(sights.Count == 0, string.Join("\n", sights));
    }

    /// <summary>Above the floor on which he is to stand.</summary>
    static IEnumerable<Vector3> Spots()
    {
        // Stairs and platform of the railway, the trunks of trees, the edges of roofs.
        foreach (var name in (string[])["Stairs", "Platform", "Linden", "Plane tree", "Take-off ramp", "Lookout", "Bandstand"])
            if (World.FindByName(name).OrNull() is { } thing)
                foreach (var side in (Vector3[])[new(0.7f, 1.2f, 0), new(-0.7f, 1.2f, -0.5f)])
                    yield return thing.Transform.TransformPoint(side);
        // Down the sea tunnel, on the pier and on the beach below it.
        foreach (var z in (float[])[234, 215, 190, 180])
            yield return new(701, 1.45f - (236 - z) * 0.15f + 1, z);
        yield return new(655, 3, 230);
        yield return new(652, 0, 284);
        // In the pond, close to its bank.
        yield return new(590.1f, 3, 711);
        // Among containers.
        yield return new(845, 1, 262);
        // Between houses that stand close, and in a court.
        yield return new(572, 200, 546);
        foreach (var lot in CityLayout.Lots.Where(lot => lot.OpenLeft || lot.OpenRight).Where((_, number) => number % 25 == 0))
            yield return lot.Ground.Point((lot.OpenLeft ? -1 : 1) * (lot.Width / 2 + 0.6f), lot.Depth * 0.6f, 2);
    }

    static IEnumerable<Vector3> FurtherSpots()
    {
        var (luck, area) = (new Random(furtherSpots), CityLayout.Grid);
        for (var spot = 0; spot < furtherSpots; spot++)
            yield return new(Maths.Lerp(area.West, area.East, luck.NextSingle()), 200,
                Maths.Lerp(area.South - 60, area.North + 40, luck.NextSingle()));
    }

    static Vector3? FindFloor(Vector3 below) =>
        PhysicsQuery.Ray(below, -Vector3.UnitY, out var floor, 300, triggers: Triggers.Ignore) && floor.Normal.Y > 0.7f
            ? floor.Point : null;

    void Enter(string scene)
    {
        HeroTest.UseKeys();
        SceneLoader.Load(scene);
        // His tail may well stand before a camera that lies on the ground.
        World.Find<DogManager>().OrNull()?.disableDogSpawn = true;
        Run(0.5f);
    }

    /// <summary>There and back without a plan. In places that are only looked at, the camera moves by itself.</summary>
    void Stroll(Random luck, float seconds)
    {
        Hands.Hold(Key.W);
        for (var frame = 0; frame < seconds / Time.PhysicsStep; frame++)
        {
            if (frame % 60 == 0)
            {
                Hands.MoveMouse(Input.MousePosition + new Vector2(luck.Next(-900, 900), luck.Next(-60, 70)));
                if (luck.Next(4) == 0)
                    Hands.Tap(Key.Space);
            }
            Hands.MoveMouse(Input.MousePosition + new Vector2(frame / 200 % 2 == 0 ? 3 : -3, 0));
            Look(frame);
        }
    }

    void LookAround(Vector3 at)
    {
        var hero = World.FindByTag(Tags.Player)!;
        hero.Find<Body>()!.Velocity = Vector3.Zero;
        hero.Transform.SetPose(at, hero.Transform.Rotation);
        Run(0.3f);
        for (var frame = 0; frame < 90; frame++)
        {
            Hands.MoveMouse(Input.MousePosition + new Vector2(30, frame < 30 ? -12 : frame < 60 ? 14 : 0));
            Look(frame);
        }
    }

    /// <summary>On foot and up the next wall, in flight, and at the wheel.</summary>
    void GetAbout(Vector3 from)
    {
        var (hero, luck) = (World.FindByTag(Tags.Player)!, new Random((int)(from.X * 7 + from.Z)));
        Stroll(luck, seconds: 3);
        Hands.Tap(Key.F);
        Stroll(luck, seconds: 3);
        Hands.Tap(Key.F);
        Hands.Release(Key.W);
        if (!hero.Exists())
        {
            // He has gone through a door.
            Enter(SceneNames.GameScene);
            return;
        }
        hero.Find<Body>()!.Velocity = Vector3.Zero;
        hero.Transform.SetPose(from, Quaternion.Identity);
        Run(0.5f);
        var car = Resources.Load<SceneObject>("Vehicles/saloon")!.Instantiate(from + Vector3.UnitY * 0.3f, Maths.Euler(0, luck.Next(360)));
        Run(0.1f);
        hero.Find<CarDriver>()!.RunDirectlySitting(car.Find<App.Vehicles.VehicleComponents>()!);
        Run(0.5f);
        Stroll(luck, seconds: 4);
        Hands.Release(Key.W);
        hero.OrNull()?.Find<CarDriver>()!.Stop();
        Run(2);
        car.OrNull()?.Destroy();
    }

    void Look(int frame)
    {
        steps.Begin();
        Loop.Frame(Time.PhysicsStep);
        if (steps.Find() is { } jump)
            sights.Add(jump);
        if (frame % FramesBetween == 0 && watch.Find() is { } thing)
            sights.Add($"{thing}, at {Camera.Main!.Transform.Position}, looking along {Camera.Main.Transform.Forward}.");
    }
}

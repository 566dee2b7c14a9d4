/*
 * Lists the builders that make up the square and holds those for its ground, terrace, middle,
 * plants and corners. The fountain is at the origin, the terrace and town hall lie towards z, and
 * the gate towards -z. Places are written out as numbers and not derived from one another, so
 * moving one thing means checking its neighbours. Around sets things in a ring about the fountain,
 * while At gives a place directly. Prop supplies the ready-made furniture.
 */
using Content.Boot;
using Content.Journeys;
using Content.Plants;
using Content.Things;
using Content.TownSquare.People;
using Content.TownSquare.Railway;
using Content.TownSquare.Screens;
using Content.TownSquare.Things;
using Content.Weapons;
using static Content.Plants.GardenPlants;
using static Content.Things.Placing;
using static Content.Things.Stonework;

namespace Content.TownSquare;

/// <summary>
/// The yard, grown into a small square with people on it. Here anyone can walk around and meet everything that lives.
/// </summary>
static class SquareScene
{
    /// <summary>
    /// The houses and walls in Surroundings stand at 24 and 21, half of these, as plain numbers. A
    /// change here has to be made there too.
    /// </summary>
    const float Width = 48, Depth = 42;

    /// <summary>
    /// Holds functions and not finished objects, so nothing is built until a builder is called.
    /// </summary>
    [Scene("Square")]
    static IReadOnlyList<Func<SceneObject>> Square() =>
    [
        Daylight.Afternoon, Ground, Surroundings.Hills, Surroundings.Houses, Surroundings.Walls, Terrace, Middle, Plants, Corners,
        StuntPlane.Build, SquarePeople.Build, SquarePlayer.Build, Visit.Eye, Progress, FightServices.Build, SquareScreens.Build,
    ];

    /// <summary>
    /// The box is centred half a metre down, which puts its top at exactly 0, the height people
    /// walk on. The layers of the floor are kept apart in height so that they don't flicker: the
    /// meadow at -0.12, the top of the joints at -0.01 and the mosaic at 0.012. The darker joints
    /// show through the gaps in the paving.
    /// </summary>
    static SceneObject Ground() => new("Ground")
    {
        Layer = Layers.Ground,
        Components = { new BoxCollider { center = new(0, -0.5f, 0), size = new(Width, 1, Depth) }, new NavigationSurface() },
        Children =
        {
            Flat("Meadow", Shapes.Plane(400, 400, 8).Tinted(Palette.Grass)).At(0, -0.12f, 0),
            Flat("Joints", Shapes.Box(Width, 0.1f, Depth).Tinted(Palette.Sand.Darker(0.16f))).At(0, -0.06f, 0),
            Flat("Paving", Paving.Floor(Width, Depth, 1.5f, 0.75f)),
            Flat("Mosaic", Paving.Mosaic(2.75f, 0.5f, 5)).At(0, 0.012f, 0),
        },
    };

    static SceneObject Progress() => new("Progress") { Components =
    {
        new ConfigContainer { gameConfig = Editions.Shipped }, new FragmentableObjectCache(), new SmartPooler(),
        new SettingsContainer { settings = [Resources.Load<DogSettings>("Settings/DogSettings")] }, new SaveEntities(),
    } };

    /// <summary>A café before the town hall. Stairs in the middle and a ramp at either end lead up.</summary>
    static SceneObject Terrace() => new("Terrace")
    {
        Layer = Layers.Ground,
        Children =
        {
            Slab("Floor", Width, 1.2f, 6).At(0, 0, 18),
            Flat("Paving", Paving.Floor(Width - 0.4f, 5.6f, 1.4f, 0.7f)).At(0, 1.212f, 18),
            Shaped("Stairs", Shapes.Stairs(9, 1.2f, 2.2f, 6).Standing().Tinted(Palette.Chalk.Darker(0.06f))).At(0, 0, 13.9f),
            Shaped("Ramp", Shapes.Wedge(3, 1.2f, 5.5f).Standing().Tinted(Palette.Sand)).At(-21, 0, 12.25f),
            Shaped("Ramp", Shapes.Wedge(3, 1.2f, 5.5f).Standing().Tinted(Palette.Sand)).At(21, 0, 12.25f),
            Seats.Cafe(Palette.Red).At(-8.5f, 1.2f, 17.4f, yaw: 20), Seats.Cafe(Palette.Teal).At(-13, 1.2f, 17, yaw: -40),
            Seats.Cafe(Palette.Orange).At(-17.5f, 1.2f, 17.5f, yaw: 80),
            Seats.Cafe(Palette.Blue).At(9, 1.2f, 17.2f, yaw: 130), Seats.Cafe(Palette.Yellow).At(14, 1.2f, 17.4f, yaw: 10),
            FlowerPot(Palette.Red).At(-5.2f, 1.2f, 15.5f), FlowerPot(Palette.Rose).At(5.2f, 1.2f, 15.5f),
        },
    };

    /// <summary>
    /// Rings about the fountain: places to watch from at 4.4, benches at 7 and lanterns at 9.5. The
    /// watchers' angles keep clear of the benches' diagonals, so nobody stands right before a seat.
    /// </summary>
    static SceneObject Middle() => new("Middle")
    {
        Children =
        {
            Fountain.Build(), Water().At(0, 0.5f, 0),
            Seats.Bench().Around(45, 7), Seats.Bench().Around(135, 7), Seats.Bench().Around(225, 7),
            Seats.Bench().Around(315, 7),
            Watcher().Around(20, 4.4f), Watcher().Around(100, 4.4f), Watcher().Around(190, 4.4f), Watcher().Around(280, 4.4f),
            Prop("Lantern").Around(70, 9.5f), Prop("Lantern").Around(110, 9.5f), Prop("Lantern").Around(250, 9.5f),
            Prop("Lantern").Around(290, 9.5f),
        },
    };

    /// <summary>
    /// The surface is the pool's own height: the box reaches from 0.4 below it up to 0, which at
    /// 0.5 in Middle means from 0.1 to 0.5. It is a trigger, so things sink in and are not held up
    /// by it.
    /// </summary>
    static SceneObject Water() => new("Pool")
    {
        Layer = Layers.Water,
        Components =
        {
            new BoxCollider { center = new(0, -0.2f, 0), size = new(3.5f, 0.4f, 3.5f), isTrigger = true },
            new Pool
            {
                splash = Resources.Load<SceneObject>("Effects/Splash")!,
                sound = Resources.Load<AudioClip>("Sounds/Movement/Splash"),
            },
        },
    };

    /// <summary>
    /// Plants at a height of 1.2 stand on the terrace, whose floor is that high. The cypresses
    /// beyond z -21 are outside the wall and only seen over it.
    /// </summary>
    static SceneObject Plants() => new("Plants")
    {
        Children =
        {
            Trees.Plane().At(-9.5f, 0, 8.5f), Trees.Plane().At(9.5f, 0, -8), Trees.Blossom().At(-18.5f, 0, 5),
            Trees.Blossom().At(19, 0, -1),
            LemonTree().At(-22, 0, -3), LemonTree().At(-22, 0, -14.5f), LemonTree().At(22.3f, 0, -14.5f),
            LemonTree().At(5.6f, 1.2f, 20), LemonTree().At(-5.6f, 1.2f, 20),
            FlowerPot(Palette.Violet).At(-5.3f, 0, 12.5f), FlowerPot(Palette.Yellow).At(5.3f, 0, 12.5f),
            FlowerPot(Palette.Chalk).At(-4.9f, 0, -20.2f), FlowerPot(Palette.Red).At(4.9f, 0, -20.2f),
            Cypress(9).At(-19, 0, -27),
            Cypress(7.5f).At(-12.5f, 0, -28.5f),
            Cypress(8.5f).At(-7, 0, -27.5f),
            Cypress(8).At(7, 0, -27.5f),
            Cypress(9.5f).At(13, 0, -29),
            Cypress(7).At(19, 0, -27),
            Bunting.Build(21).At(-10, 5.4f, 5, yaw: 30),
            Bunting.Build(21).At(10, 5.4f, 5, yaw: -30),
        },
    };

    /// <summary>
    /// Watchers and customers are turned by hand towards what they came for. At yaw 180 a customer
    /// at z -16.4 looks at the stall at -18.2, and the watcher at x -8 looks along -x to the
    /// railway, whose bed ends at -9.2.
    /// </summary>
    static SceneObject Corners() => new("Corners")
    {
        Children =
        {
            Bandstand.Build().At(15.5f, 0, 7.5f, yaw: 50),
            GardenRailway.Build().At(-14, 0, -10.5f), Watcher().At(-8, 0, -10, yaw: -90), Watcher().At(-13, 0, -5.8f, yaw: 180),
            Watcher().At(-16, 0, -5.8f, yaw: 180),
            Prop("FruitStall").At(-8, 0, -18.2f), Customer().At(-8, 0, -16.4f, yaw: 180),
            Prop("MarketStall").At(-12.5f, 0, -18.2f), Customer().At(-12.5f, 0, -16.4f, yaw: 180),
            Prop("Kiosk").At(15, 0, -16, yaw: -20), NoticeBoard.Build().At(7.5f, 0, -15, yaw: 150),
            IceCream().At(19.5f, 0, -10.5f, yaw: -70),
            Customer().At(14.4f, 0, -14, yaw: 160), Customer().At(17.8f, 0, -9.9f, yaw: 110),
            Prop("PosterColumn").At(-19, 0, -17.5f),
        },
    };

    static SceneObject IceCream()
    {
        var stand = Prop("IceCreamStand");
        // A child of the stand, so the balloons keep their place on it when Corners turns it.
        stand.Children.Add(Balloons.Build().At(-0.88f, 1.1f, 0.4f));
        return stand;
    }

    /// <summary>
    /// The resting place has to stay the first component, since Around tells people from furniture
    /// by it.
    /// </summary>
    static SceneObject Watcher() => new("Watcher") { Components = { new RestingPlace() } };

    /// <summary>
    /// Stays between 6 and 14, where Watcher keeps the defaults.
    /// </summary>
    static SceneObject Customer() => new("Customer") { Components = { new RestingPlace { shortestStay = 6, longestStay = 14 } } };

    /// <summary>
    /// Gives a copy each time, so that the same prop can stand in several places and be added to
    /// without changing the loaded one.
    /// </summary>
    public static SceneObject Prop(string name) => Resources.Load<SceneObject>("City/Props/" + name)!.Copy();

    /// <summary>On a circle about the fountain, looking at it. Furniture looks towards -z, people towards z.</summary>
    static SceneObject Around(this SceneObject thing, float degrees, float distance)
    {
        // Angles run from z towards x: 90 degrees at 7 gives x 7, z 0. A bench there gets yaw 90
        // and a watcher 270, and both face the middle. The thing needs at least one component, as
        // the first is looked at.
        var (sin, cos) = MathF.SinCos(degrees * Maths.DegreesToRadians);
        return thing.At(sin * distance, 0, cos * distance, thing.Components[0] is RestingPlace ? degrees + 180 : degrees);
    }
}

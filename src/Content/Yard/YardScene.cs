using static Content.Yard.Placing;

namespace Content.Yard;

/// <summary>
/// A courtyard on a warm afternoon with things to drive over, knock down and look at. Here anyone tries the engine.
/// </summary>
static class YardScene
{
    [Scene("Yard")]
    static IReadOnlyList<Func<SceneObject>> Yard() =>
    [
        Light, Ground, Houses, Walls, Terrace, Arcade, Plants, Furniture, Fountain,
        SeeSaw.Build, YardMirror.Build, YardCart.Build, YardBoxes.Build, YardPlayer.Build, YardHints.Build,
    ];

    public static SceneObject Light() => new("Light")
    {
        Components = { new Sky { zenith = Palette.Zenith, horizon = Palette.Horizon, clouds = 0.45f } },
        Children =
        {
            new SceneObject("Sun")
            {
                Transform = { LocalEulerAngles = new(38, 52, 0) },
                Components = { new Light { isSun = true, color = Palette.Sunlight, intensity = 1.1f } },
            },
        },
    };

    static SceneObject Ground() => new("Ground")
    {
        Layer = Layers.Ground,
        Components = { new BoxCollider { center = new(0, -0.5f, 0), size = new(400, 1, 400) } },
        Children =
        {
            Flat("Meadow", Shapes.Plane(400, 400, 8).Tinted(Palette.Grass)).At(0, -0.12f, 0),
            Flat("Joints", Shapes.Box(36, 0.1f, 32).Tinted(Palette.Soil.Lighter(0.15f))).At(0, -0.06f, 0),
            Flat("Paving", YardPaving.Floor(36, 32)),
            Flat("Mosaic", YardPaving.Mosaic(2.75f, 0.45f, 4)).At(0, 0.012f, 1),
        },
    };

    static SceneObject Houses() => new("Houses")
    {
        Children =
        {
            House(11, 3, Palette.Butter, Palette.Teal).At(-12.5f, 0, 16),
            House(10, 2, Palette.Chalk, Palette.Blue, door: false).At(-2, 0, 16),
            House(13, 3, Palette.Peach, Palette.Leaf).At(9.5f, 0, 16),
            House(12, 2, Palette.Rose.Lighter(0.25f), Palette.Chalk.Darker(0.1f)).At(-18, 0, 10, yaw: -90),
            House(10, 3, Palette.Plaster, Palette.Terracotta).At(-18, 0, -1, yaw: -90),
            House(10, 2, Palette.Mint, Palette.DarkWood).At(-18, 0, -11, yaw: -90),
            House(13, 2, Palette.Butter.Lighter(0.3f), Palette.Violet.Lighter(0.2f), door: false).At(18, 0, 9.5f, yaw: 90),
            House(18, 2, Palette.Terracotta.Lighter(0.35f), Palette.Teal, door: false).At(18, 0, -6, yaw: 90),
        },
    };

    /// <summary>Much higher for things that fly than for the eye.</summary>
    static SceneObject Walls() => new("Walls")
    {
        Children =
        {
            Solid("Wall", YardFurniture.Wall(14, 1.3f), new(14, 8, 0.5f)).At(-11, 0, -16),
            Solid("Wall", YardFurniture.Wall(14, 1.3f), new(14, 8, 0.5f)).At(11, 0, -16),
            Solid("Pillar", YardFurniture.Pillar(2.5f), new(0.6f, 2.5f, 0.6f)).At(-4, 0, -16),
            Solid("Pillar", YardFurniture.Pillar(2.5f), new(0.6f, 2.5f, 0.6f)).At(4, 0, -16),
            Solid("Gate", YardFurniture.Gate(), new(7.4f, 8, 0.2f)).At(0, 0, -16),
        },
    };

    /// <summary>Stairs in the middle and a ramp at either end lead up.</summary>
    static SceneObject Terrace() => new("Terrace")
    {
        Layer = Layers.Ground,
        Children =
        {
            Solid("Floor", Slab(36, 1.2f, 5), new(36, 1.2f, 5)).At(0, 0, 13.5f),
            Flat("Paving", YardPaving.Floor(35.6f, 4.6f, 1.1f, 0.575f)).At(0, 1.212f, 13.5f),
            Shaped("Stairs", Shapes.Stairs(6, 1.2f, 2.2f, 6).Standing().Tinted(Palette.Chalk.Darker(0.06f))).At(0, 0, 9.9f),
            Shaped("Ramp", Shapes.Wedge(3.4f, 1.2f, 5.5f).Standing().Tinted(Palette.Sand)).At(-13, 0, 8.25f),
            Shaped("Ramp", Shapes.Wedge(3.4f, 1.2f, 5.5f).Standing().Tinted(Palette.Sand)).At(9.5f, 0, 8.25f),
            Shaped("Kicker", YardFurniture.Kicker()).At(-13, 0, -1.2f),
        },
    };

    /// <summary>A covered way along the east side. It is dim in there, until someone passes the lanterns.</summary>
    static SceneObject Arcade()
    {
        var arcade = new SceneObject("Arcade")
        {
            Layer = Layers.IgnoreRaycast,
            Components =
            {
                new BoxCollider { center = new(0, 1.2f, 0), size = new(4, 2.4f, 15), isTrigger = true },
                new LampSwitch(),
            },
            Children =
            {
                Solid("Roof", Slab(4.6f, 0.4f, 17), new(4.6f, 0.4f, 17)).At(0, 3.2f, 0),
                Scenery("Tiles", Shapes.Wedge(17, 1, 5).Standing().Turned(yaw: 90).Tinted(Palette.Terracotta)).At(0, 3.6f, 0),
            },
        };
        for (var pillar = 0; pillar < 5; pillar++)
            arcade.Children.Add(Solid("Pillar", YardFurniture.Pillar(3.2f), new(0.6f, 3.2f, 0.6f)).At(-2, 0, pillar * 4 - 8));
        for (var lantern = 0; lantern < 4; lantern++)
            arcade.Children.Add(Lantern().At(1.7f, 2.7f, lantern * 4 - 6));
        return arcade.At(15.7f, 0, -5.5f);
    }

    static SceneObject Plants() => new("Plants")
    {
        Children =
        {
            LemonTree().At(-5.4f, 1.2f, 15), LemonTree().At(5.4f, 1.2f, 15),
            LemonTree().At(-16.4f, 0, 3.8f), LemonTree().At(-16.4f, 0, -7),
            FlowerPot(Palette.Red).At(-3.5f, 1.2f, 11.5f), FlowerPot(Palette.Rose).At(3.5f, 1.2f, 11.5f),
            FlowerPot(Palette.Violet).At(-3.6f, 0, 8.8f), FlowerPot(Palette.Yellow).At(3.6f, 0, 8.8f),
            FlowerPot(Palette.Chalk).At(-4.8f, 0, -15.2f), FlowerPot(Palette.Red).At(4.8f, 0, -15.2f),
            Solid("Hedge", YardPlants.Hedge(5), new(5, 1, 0.8f)).At(-8.3f, 0, -14.9f),
            Solid("Hedge", YardPlants.Hedge(5), new(5, 1, 0.8f)).At(9, 0, -14.9f),
            Cypress(9).At(-15.5f, 0, -22), Cypress(7.5f).At(-12.5f, 0, -23.5f),
            Cypress(8.5f).At(-7, 0, -22.5f), Cypress(8).At(7, 0, -22.5f),
            Cypress(9.5f).At(11, 0, -24), Cypress(7).At(14.5f, 0, -22),
        },
    };

    static SceneObject Furniture() => new("Furniture")
    {
        Children =
        {
            Cafe(Palette.Red).At(-7.8f, 1.2f, 13.9f, yaw: 20), Cafe(Palette.Teal).At(13.4f, 1.2f, 13.9f, yaw: -40),
            Cafe(Palette.Orange).At(10.8f, 0, -13.2f),
            Bench().At(-17.2f, 0, -3.6f, yaw: -90), Bench().At(-16.9f, 0, 6.5f, yaw: -90),
            Scenery("Flags", YardFurniture.Bunting(20)).At(-8, 5.2f, 6, yaw: 28),
            Scenery("Flags", YardFurniture.Bunting(20)).At(8, 5.2f, 6, yaw: -28),
        },
    };

    public static SceneObject Fountain()
    {
        var fountain = Shaped("Fountain", YardFurniture.Fountain())
            .With(new MeshRenderer { mesh = YardFurniture.FountainWater(), material = Water, isStatic = true })
            .With(new AudioSource
            {
                clip = Resources.Load<AudioClip>("Sounds/City/Fountain"),
                loop = true,
                playOnEnable = true,
                spatialBlend = 1,
                minDistance = 3,
                maxDistance = 40,
            });
        fountain.Children.Add(Resources.Load<SceneObject>("Effects/FountainWater")!.Copy().At(0, 2.5f, 0));
        return fountain.At(0, 0, 1);
    }

    static readonly Material Water = new()
    {
        Name = "Water",
        color = Palette.Sea.Lighter(0.25f) with { A = 0.8f },
        gloss = 1,
        blend = BlendMode.Transparent,
    };

    public static SceneObject House(float width, int floors, Color wall, Color shutters, bool door = true) =>
        Scenery("House", YardHouses.House(width, floors, wall, shutters, door))
            .With(new BoxCollider { center = new(0, 6, 0.2f), size = new(width, 12, 0.5f) });

    /// <summary>The lamp in it is out until someone lights it.</summary>
    static SceneObject Lantern() => new("Lantern")
    {
        Components = { new MeshRenderer { mesh = YardFurniture.Lantern(), isStatic = true } },
        Children =
        {
            new SceneObject("Lamp")
            {
                Active = false,
                Components =
                {
                    new MeshRenderer { mesh = Shapes.Sphere(0.13f, 10), material = Palette.LampLight, castsShadow = false },
                    new Light { color = Palette.LampLight.color, intensity = 0.6f, range = 6 },
                },
            },
        },
    };

    public static Mesh Slab(float width, float height, float depth) =>
        Shapes.Block(width, height, depth, 0.04f).Standing().Graded(Palette.Plaster.Darker(0.2f), Palette.Plaster);

    static SceneObject Cypress(float height) => Scenery("Cypress", YardPlants.Cypress(height));

    public static SceneObject LemonTree() => Solid("Lemon tree", YardPlants.LemonTree(), new(0.9f, 2, 0.9f));

    public static SceneObject FlowerPot(Color blossom) => Solid("Flowers", YardPlants.FlowerPot(blossom), new(0.6f, 0.8f, 0.6f));

    public static SceneObject Cafe(Color stripe) => Solid("Table", YardFurniture.Cafe(stripe), new(0.9f, 0.8f, 0.9f));

    public static SceneObject Bench() => Solid("Bench", YardFurniture.Bench(), new(2, 0.6f, 0.6f));
}

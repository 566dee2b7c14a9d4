/*
 * Builds the snowy spot in the park: ground, drifts, falling flakes, three snowmen, a wall and the
 * loot that lies there during the snow feast. Build borrows the spawner and the ring of places
 * from GiftTree, then puts everything into one corner object that an activator on its parent
 * switches by event ID. The meshes are static and made once, so the three snowmen differ only by
 * scarf, place and size.
 */
using Content.City.Ground;
using Content.City.Plan;
using Content.Things;
using Engine.Particles.Emitters;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Festivals;

/// <summary>A spot in the park where it snows. Whoever comes by finds a snow gun, which he may keep for as long as there is snow.</summary>
static class SnowCorner
{
    /// <summary>
    /// Ground and drifts both follow from it; the spawn places, the snowmen and the area of the
    /// flakes have their own numbers and must be adjusted by hand.
    /// </summary>
    const float Radius = 5.6f;

    /// <summary>
    /// Must stay above the meshes below: static fields are set in the order they are written, and a
    /// mesh made earlier would get colours that are not set yet.
    /// </summary>
    static readonly Color snow = Palette.Haze.Lighter(0.82f), shade = Palette.Haze.Lighter(0.55f);

    public static SceneObject Build()
    {
        var dated = FeastCalendar.SnowFeast.Event;
        var place = CityLayout.Place(PlaceKind.SnowCorner);
        // Five places give the angles 0, -72, 72, -144 and 144, well inside the snowmen and
        // drifts.
        var (spawner, positions) = (GiftTree.Spawner(), GiftTree.SpawnPlaces(5, 2.4f));
        var corner = new SceneObject(place.Name)
        {
            Components =
            {
                spawner,
                new GameEventLootItemsGeneratorBase
                {
                    m_GameEventID = dated.id, m_LootItemIDs = ["snowGun", "handfulOfCash", "armour"],
                    m_DurationSettings = new() { duration = 2, durationType = DurationType.Hours },
                    m_SpawnPositions = positions, m_LootSpawnerBase = spawner,
                },
            },
            Children =
            {
                Flat("Snow", ground), Scenery("Drifts", drifts), Flakes(), positions.Select(static position => position.Object),
                Snowman(Palette.Red).At(-3.4f, 0.05f, -2.6f, 20), Snowman(Palette.Teal).At(3.6f, 0.05f, -1.8f, -25).Sized(0.8f),
                Snowman(Palette.Violet).At(0.4f, 0.05f, -4, 0).Sized(1.15f),
                Solid("Wall of snow", wall, new(3, 0.9f, 0.6f)).Trimmed().Bursting(60, 600).At(-3.6f, 0, 2.6f, 60),
            },
        };
        corner.At(place.Position with { Y = BlockSlab.Height }, place.Yaw);
        // The activator sits on the parent, outside the corner that it is given to switch.
        return new("Snow")
        {
            Components = { new NavigationArea { isLeftOut = true },
                new SnowGunGameEventGameObjectActivatorManager { m_GameEventID = dated.id, deactiveObjects = [corner] } },
            Children = { corner },
        };
    }

    /// <summary>
    /// Flakes start 7 metres up. By their start speed alone they sink between 4.5 and 9.6 metres,
    /// so some end in the air; fading in and out at both ends of life hides that. At 60 a second
    /// and at most 6 seconds, no more than 360 are alive.
    /// </summary>
    static SceneObject Flakes() => new("Flakes")
    {
        Transform = { LocalPosition = new(0, 7, 0) },
        Components =
        {
            new ParticleSystem
            {
                material = ParticleMaterials.Soft, rate = 60, shape = new BoxShape { size = new(11, 0.5f, 11), axis = -Vector3.UnitY },
                startLife = (4.5f, 6), startSpeed = (1, 1.6f),
                startSize = (0.07f, 0.16f), startColors = [Color.White], turbulence = 0.9f,
                colorOverLife = [Color.White with { A = 0 }, Color.White, Color.White, Color.White with { A = 0 }],
            },
        },
    };

    /// <summary>It falls to pieces when something hits it.</summary>
    static SceneObject Snowman(Color scarf) => Solid("Snowman", Shapes.Combine(
        Ball(0.62f, 0.5f), Ball(0.45f, 1.3f), Ball(0.32f, 1.93f), Post(scarf, 0.36f, 0.15f, 0, 1.58f, sides: 10),
        Box(scarf, 0.14f, 0.5f, 0.06f, 0.16f, 1.15f, 0.42f),
        Shapes.Cone(0.06f, 0.34f, 6).Turned(pitch: 90).Moved(0, 1.93f, 0.42f).Tinted(Palette.Orange), Eye(-0.11f), Eye(0.11f),
        Post(Palette.Ink, 0.33f, 0.05f, 0, 2.16f, sides: 10), Post(Palette.Ink, 0.22f, 0.34f, 0, 2.2f, sides: 10),
        Beam(Palette.Bark, new(0.4f, 1.4f, 0), new(1, 1.8f, 0.1f), 0.05f),
        Beam(Palette.Bark, new(-0.4f, 1.4f, 0), new(-1, 1.75f, 0.1f), 0.05f)),
        new(1.1f, 2.2f, 1.1f)).Trimmed().Bursting(30, 300)
            .With(new NavigationObstacle { carves = true, center = new(0, 1, 0), size = new(1.2f, 2, 1.2f) });

    /// <summary>
    /// The height is that of the middle. The snowman's balls sink into each other, as their radii
    /// add up to more than the distance of the middles: 0.62 + 0.45 against 0.8, and 0.45 + 0.32
    /// against 0.63.
    /// </summary>
    static Mesh Ball(float radius, float y) => Shapes.Sphere(radius, 12).Moved(0, y, 0).Graded(shade, snow);

    /// <summary>
    /// Lies about 0.335 from the middle of the head, whose radius is 0.32, so the eye is half sunk
    /// in. Whoever moves or resizes the head must move the eyes as well.
    /// </summary>
    static Mesh Eye(float x) => Shapes.Sphere(0.04f, 5).Moved(x, 2.03f, 0.3f).Tinted(Palette.Ink);

    /// <summary>
    /// Nearly flat up to 85 percent of the radius, then down to 0 at the rim. The bending shifts
    /// points by up to 7 percent, so that the edge isn't a perfect circle; both formulas read the
    /// point as it was before.
    /// </summary>
    static readonly Mesh ground = Shapes.Lathe([new(0, 0.05f), new(Radius * 0.85f, 0.045f), new(Radius, 0)], 26)
        .Bent(static point => point with { X = point.X * (1 + 0.07f * MathF.Sin(point.Z * 1.3f)),
            Z = point.Z * (1 + 0.07f * MathF.Cos(point.X * 1.1f)) }).Tinted(snow);

    /// <summary>
    /// Eight flattened balls just inside the rim, 0.8 radians apart from 0.3 to 5.9, which is
    /// almost once around. The sizes repeat in threes: 0.5, 0.72 and 0.94.
    /// </summary>
    static readonly Mesh drifts = Shapes.Combine([.. Enumerable.Range(0, 8).Select(static number =>
    {
        var (sin, cos) = MathF.SinCos(number * 0.8f + 0.3f);
        return Shapes.Sphere(0.5f + number % 3 * 0.22f, 9).Scaled(1.3f, 0.42f, 1).Turned(yaw: number * 40)
            .Moved(sin * Radius * 0.88f, 0, cos * Radius * 0.88f).Graded(shade, snow);
    })]);

    /// <summary>
    /// Four blocks below and three above, shifted by half a step so that each upper one covers a
    /// joint. Together they are 2.98 wide and 0.86 high, which the size given to Solid in Build has
    /// to match.
    /// </summary>
    static readonly Mesh wall = Shapes.Combine(
        Shapes.Block(0.7f, 0.42f, 0.55f, 0.06f).Row(4, 0.76f).Moved(-1.14f, 0.21f, 0),
        Shapes.Block(0.7f, 0.42f, 0.55f, 0.06f).Row(3, 0.76f).Moved(-0.76f, 0.65f, 0)).Graded(shade, snow);
}

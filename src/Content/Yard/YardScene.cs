/*
 * Puts the yard scene together and lays out its fixed surroundings, from the ground and the houses
 * to the fountain. Yard lists the builders, those of this class beside those of others, and each
 * answers one object with its children below it. The parts here share no fields, only coordinates:
 * the paving covers x from -18 to 18 and z from -16 to 16, the ground is at height 0 and the
 * terrace top at 1.2. Whoever moves or resizes one part has to adjust the numbers of its
 * neighbours by hand.
 */
using Content.ProvingGround;
using Content.Things;
using Content.Weapons;
using Content.Yard.Range;
using static Content.Houses.TerracedHouse;
using static Content.Plants.GardenPlants;
using static Content.Things.Placing;
using static Content.Things.Seating;
using static Content.Things.Stonework;

namespace Content.Yard;

/// <summary>
/// A courtyard on a warm afternoon with things to drive over, knock down and look at. Here anyone tries the engine.
/// </summary>
static class YardScene
{
    /// <summary>
    /// These are methods, not objects: making the list calls none of the builders named in it. A
    /// new part needs a method without parameters that answers a SceneObject. The partners are
    /// spread into the list, so they become entries of their own.
    /// </summary>
    [Scene("Yard")]
    static IReadOnlyList<Func<SceneObject>> Yard() =>
    [
        OnFoot.Services, FightServices.Build, Daylight.Afternoon, Ground, Houses, Walls, Terrace, Arcade.Build, Plants, Furniture, Water,
        SeeSaw.Build, FlowerBank.Build, ToolShed.Build, YardMirror.Build, YardCart.Build, ToyCars.Build, YardBoxes.Build, YardPlayer.Build,
        YardHints.Build, RangeScenery.Build, .. RangeScenery.Partners, OnFoot.Build, ProvingGroundScene.Bottom,
    ];

    /// <summary>
    /// The collider is 1 thick with its centre at -0.5, so its top lies exactly at height 0, where
    /// the things in the yard stand. The flat layers are set at different heights, from the meadow
    /// at -0.12 up to the mosaic at 0.012, since surfaces at the same height would flicker through
    /// each other.
    /// </summary>
    static SceneObject Ground() => new("Ground")
    {
        Layer = Layers.Ground,
        Components = { new BoxCollider { center = new(0, -0.5f, 0), size = new(400, 1, 400) } },
        Children =
        {
            Flat("Meadow", Shapes.Plane(400, 400, 8).Tinted(Palette.Grass)).At(0, -0.12f, 0),
            Flat("Joints", Shapes.Box(36, 0.1f, 32).Tinted(Palette.Soil.Lighter(0.15f))).At(0, -0.06f, 0),
            Flat("Paving", Paving.Floor(36, 32)),
            Flat("Mosaic", Paving.Mosaic(2.75f, 0.45f, 4)).At(0, 0.012f, 1),
        },
    };

    /// <summary>
    /// The first number is the width, and the centres follow from it so that neighbours touch.
    /// Along z = 16 the widths 11, 10 and 13 give -18 to -7, -7 to 3 and 3 to 16. A wider house
    /// therefore means moving the others in its row.
    /// </summary>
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
            Wall(14).At(-11, 0, -16), Wall(14).At(11, 0, -16),
            Pillar(2.5f).At(-4, 0, -16), Pillar(2.5f).At(4, 0, -16),
            Gate().At(0, 0, -16),
        },
    };

    /// <summary>Stairs in the middle and a ramp at either end lead up.</summary>
    static SceneObject Terrace() => new("Terrace")
    {
        Layer = Layers.Ground,
        Children =
        {
            Slab("Floor", 36, 1.2f, 5).At(0, 0, 13.5f),
            Flat("Paving", Paving.Floor(35.6f, 4.6f, 1.1f, 0.575f)).At(0, 1.212f, 13.5f),
            Shaped("Stairs", Shapes.Stairs(6, 1.2f, 2.2f, 6).Standing().Tinted(Palette.Chalk.Darker(0.06f))).At(0, 0, 9.9f),
            Shaped("Ramp", Shapes.Wedge(3.4f, 1.2f, 5.5f).Standing().Tinted(Palette.Sand)).At(-13, 0, 8.25f),
            Shaped("Ramp", Shapes.Wedge(3.4f, 1.2f, 5.5f).Standing().Tinted(Palette.Sand)).At(9.5f, 0, 8.25f),
            Kicker.Build().At(-13, 0, -1.2f),
        },
    };

    /// <summary>
    /// Height 1.2 puts a plant on the terrace, which begins at z = 11; the pots at z = 8.8 stand on
    /// the ground beside the foot of the stairs. The cypresses, at z = -22 and beyond, grow outside
    /// the wall at z = -16.
    /// </summary>
    static SceneObject Plants() => new("Plants")
    {
        Children =
        {
            LemonTree().At(-5.4f, 1.2f, 15), LemonTree().At(5.4f, 1.2f, 15),
            LemonTree().At(-16.4f, 0, 3.8f), LemonTree().At(-16.4f, 0, -7),
            FlowerPot(Palette.Red).At(-3.5f, 1.2f, 11.5f), FlowerPot(Palette.Rose).At(3.5f, 1.2f, 11.5f),
            FlowerPot(Palette.Violet).At(-3.6f, 0, 8.8f), FlowerPot(Palette.Yellow).At(3.6f, 0, 8.8f),
            FlowerPot(Palette.Chalk).At(-4.8f, 0, -15.2f), FlowerPot(Palette.Red).At(4.8f, 0, -15.2f),
            Hedge(5).At(-8.3f, 0, -14.9f), Hedge(5).At(9, 0, -14.9f),
            Cypress(9).At(-15.5f, 0, -22), Cypress(7.5f).At(-12.5f, 0, -23.5f),
            Cypress(8.5f).At(-7, 0, -22.5f), Cypress(8).At(7, 0, -22.5f),
            Cypress(9.5f).At(11, 0, -24), Cypress(7).At(14.5f, 0, -22),
        },
    };

    /// <summary>
    /// Two of the cafés stand on the terrace at 1.2, the third on the ground. The benches have the
    /// same yaw as the houses at x = -18 behind them.
    /// </summary>
    static SceneObject Furniture() => new("Furniture")
    {
        Children =
        {
            Cafe(Palette.Red).At(-7.8f, 1.2f, 13.9f, yaw: 20), Cafe(Palette.Teal).At(13.4f, 1.2f, 13.9f, yaw: -40),
            Cafe(Palette.Orange).At(10.8f, 0, -13.2f),
            Bench().At(-17.2f, 0, -3.6f, yaw: -90), Bench().At(-16.9f, 0, 6.5f, yaw: -90),
            Bunting.Build(20).At(-8, 5.2f, 6, yaw: 28), Bunting.Build(20).At(8, 5.2f, 6, yaw: -28),
        },
    };

    /// <summary>
    /// Stands at the same x and z as the mosaic in Ground, so the two have to move together.
    /// </summary>
    static SceneObject Water() => Fountain.Build().At(0, 0, 1);
}

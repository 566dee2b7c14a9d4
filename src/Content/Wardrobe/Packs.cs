/*
 * Builds each pack as one mesh around the middle of the back, with negative z pointing away from
 * the wearer, and hands it to On. That method places the mesh behind the trunk of the given body
 * and adds the shoulder straps, so a new pack needs only its shape and colours.
 */
using Content.People;

namespace Content.Wardrobe;

/// <summary>What is carried on the back.</summary>
static class Packs
{
    /// <summary>
    /// The pocket reaches from -0.055 to -0.105 and the bag ends at -0.065, so the pocket is sunk
    /// 0.01 into it and no gap shows.
    /// </summary>
    public static Piece Daypack(Color color) => On("Daypack", color.Darker(0.3f), Shapes.Combine(
        Shapes.Block(0.28f, 0.36f, 0.13f, 0.035f).Tinted(color),
        Shapes.Block(0.2f, 0.15f, 0.05f, 0.02f).Moved(0, -0.08f, -0.08f).Tinted(color.Darker(0.2f))));

    /// <summary>With a mat on top, for more than a day.</summary>
    public static Piece Rucksack(Color color, Color mat) => On("Rucksack", color.Darker(0.35f), Shapes.Combine(
        Shapes.Block(0.3f, 0.42f, 0.15f, 0.045f).Tinted(color),
        Shapes.Block(0.24f, 0.16f, 0.06f, 0.02f).Moved(0, -0.09f, -0.09f).Tinted(color.Darker(0.2f)),
        Shapes.Block(0.31f, 0.1f, 0.16f, 0.03f).Moved(0, 0.17f, -0.003f).Tinted(color.Darker(0.12f)),
        Shapes.Cylinder(0.055f, 0.36f, 10).Turned(roll: 90).Moved(0, 0.262f, -0.005f).Tinted(mat),
        Strap(-0.1f), Strap(0.1f)));

    /// <summary>Two tanks and a promise.</summary>
    public static Piece RocketPack(Color tanks, Color trim) => On("Rocket pack", Palette.Ink, Shapes.Combine(
        Shapes.Block(0.2f, 0.26f, 0.05f, 0.015f).Moved(0, 0, 0.03f).Tinted(Palette.Slate), Tank(-0.078f, tanks, trim),
        Tank(0.078f, tanks, trim)));

    /// <summary>
    /// The sticker is centred just behind the rear face at -0.045. The tilt comes last, so that
    /// case and sticker lean together.
    /// </summary>
    public static Piece GuitarCase(Color color, Color sticker) => On("Guitar case", color.Darker(0.4f), Shapes.Combine(
        Shapes.Extrusion([new(-0.13f, -0.36f), new(-0.17f, -0.26f), new(-0.12f, -0.08f), new(-0.13f, 0.04f), new(-0.05f, 0.12f),
            new(-0.055f, 0.5f),
            new(0.055f, 0.5f), new(0.05f, 0.12f), new(0.13f, 0.04f), new(0.12f, -0.08f), new(0.17f, -0.26f), new(0.13f, -0.36f)],
            0.09f).Tinted(color),
        Shapes.Cylinder(0.045f, 0.01f, 10).Turned(pitch: 90).Moved(0.03f, -0.22f, -0.05f).Tinted(sticker)).Turned(roll: 14));

    /// <summary>
    /// Slightly larger than the rolled mat, 0.125 high against a diameter of 0.11, so it encloses
    /// the mat. Move both together.
    /// </summary>
    static Mesh Strap(float x) => Shapes.Box(0.025f, 0.125f, 0.13f).Moved(x, 0.26f, -0.005f).Tinted(Palette.DarkWood);

    /// <summary>
    /// The parts meet end to end: the cylinder ends at 0.15 and -0.15, where the cone and the
    /// nozzle begin.
    /// </summary>
    static Mesh Tank(float x, Color color, Color trim) => Shapes.Combine(
        Shapes.Cylinder(0.062f, 0.3f, 12).Tinted(color), Shapes.Cone(0.062f, 0.08f, 12).Moved(0, 0.19f, 0).Tinted(trim),
        Shapes.Cylinder(0.066f, 0.03f, 12).Moved(0, 0.06f, 0).Tinted(trim),
        Shapes.Cylinder(0.05f, 0.06f, 12, topRadius: 0.03f).Moved(0, -0.18f, 0).Tinted(Palette.Iron)).Moved(x, 0, -0.035f);

    /// <param name="load">Around the middle of the back; its rear looks backwards.</param>
    static Piece On(string name, Color straps, Mesh load) => new(name, Skin.Back, (into, body) =>
    {
        // Height is measured on the whole body, so the chest joint's height is subtracted to get a
        // position on that bone. The 0.085 behind the back leaves room for half of the load: the
        // rucksack is 0.15 deep, which keeps 0.01 free.
        const float Height = 1.25f;
        var back = body.Trunk.At(Height);
        into.Piece(HumanBone.Chest, load.Moved(0, Height - HumanSkeleton.Joint(HumanBone.Chest).Y, back.Z - back.Depth / 2 - 0.085f));
        // One strap for each side, 0.036 wide, running closer to the middle towards the top: from
        // 0.125 to 0.09.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            into.Panel(body, straps, 0.03f, (1.13f, side * 0.125f - 0.018f, side * 0.125f + 0.018f),
                (1.43f, side * 0.09f - 0.018f, side * 0.09f + 0.018f));
    });
}

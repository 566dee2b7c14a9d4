/*
 * Shapes masks in three ways: a band or a bandana made of rings cut from the skull, or a rigid
 * shell with details set on it. The attributed methods only choose colours for Band, Scarf, Fox
 * and Robot. Fox and Robot begin with Shell, whose outline comes from the two curves, and add
 * their features in front of it.
 */
using Content.People;
using static Content.People.Faces;

namespace Content.Wardrobe;

static class Masks
{
    /// <summary>
    /// Lower and upper edge: metres above the joint of the head, by how far it is from the middle of the face. At 0.5 are the ears.
    /// </summary>
    static readonly Curve chin = new() { { 0, -0.036f }, { 0.3f, -0.02f }, { 0.42f, 0.04f }, { 0.5f, 0.09f } };
    /// <summary>
    /// Together with the chin curve this bounds the shell. In the middle it reaches from -0.036 to
    /// 0.168; at the ears only 0.01 is left, from 0.09 to 0.1. Keep this curve above the other at
    /// every distance.
    /// </summary>
    static readonly Curve brow = new() { { 0, 0.168f }, { 0.3f, 0.16f }, { 0.42f, 0.13f }, { 0.5f, 0.1f } };

    /// <summary>The hero's own.</summary>
    [Wearable("nightMask", ClothesKind.Mask)]
    static Piece NightMask() => Band(HeroSuit.Night);

    [Wearable("redMask", ClothesKind.Mask)]
    static Piece RedMask() => Band(Palette.Red);

    [Wearable("bandana", ClothesKind.Mask)]
    static Piece Bandana() => Scarf(Palette.Brick, Palette.Chalk);

    [Wearable("blackBandana", ClothesKind.Mask)]
    static Piece BlackBandana() => Scarf(Palette.Ink, Palette.Steel);

    [Wearable("foxMask", ClothesKind.Mask)]
    static Piece FoxMask() => Fox(Palette.Orange, Palette.Chalk);

    [Wearable("snowFoxMask", ClothesKind.Mask)]
    static Piece SnowFoxMask() => Fox(Palette.Chalk, Palette.Haze);

    [Wearable("robotMask", ClothesKind.Mask)]
    static Piece RobotMask() => Robot(Palette.Steel, Palette.Sea);

    [Wearable("goldenRobotMask", ClothesKind.Mask)]
    static Piece GoldenRobotMask() => Robot(Palette.Gold, Palette.Red);

    /// <summary>So much tighter at the back, in metres, that it never shows through hair.</summary>
    const float Tight = 0.006f;

    /// <summary>
    /// Taking 0.006 off the depth draws front and back in by 0.003 each; moving the ring forward by
    /// 0.003 puts the front back where it was. So the whole 0.006 comes off behind.
    /// </summary>
    static Piece Band(Color color) => new("Mask", Skin.Lids, (into, _) => into.Tube(Chain.Head, color,
        Array.ConvertAll(Skull.Cut(0.08f, 0.134f, MaskLift),
            static ring => ring with { Depth = ring.Depth - Tight, Z = ring.Z + Tight / 2 })));

    /// <summary>Tied behind the head: loose over the nose, tight at the back.</summary>
    static Piece Scarf(Color cloth, Color hem) => new("Bandana", Skin.None, (into, _) => into
        .Tube(Chain.Head, cloth, Loose(-0.045f, 0.074f, 0.012f)).Tube(Chain.Head, hem, Loose(0.066f, 0.078f, 0.0135f)));

    /// <summary>
    /// Moves whole rings forward without changing their size, so what is gained over the nose is
    /// lost at the back. The hem is cut slightly thicker than the cloth, 0.0135 against 0.012, to
    /// lie over its upper edge.
    /// </summary>
    static Ring[] Loose(float from, float to, float thickness) =>
        Array.ConvertAll(Skull.Cut(from, to, thickness), ring => ring with { Z = ring.Z + 0.012f });

    static Piece Fox(Color fur, Color cheeks) => new("Fox mask", Skin.Features, (into, _) =>
    {
        // The shell comes first as the base for snout, nose, eyes and ears. Eyes and ears are
        // given for one side and mirrored.
        Shell(into, fur);
        into.Piece(HumanBone.Head, Shapes.Combine(
            Shapes.Cylinder(0.048f, 0.07f, 8, topRadius: 0.016f).Turned(pitch: 90).Moved(0, 0.05f, 0.148f).Tinted(cheeks),
            Shapes.Sphere(0.017f, 8).Moved(0, 0.056f, 0.186f).Tinted(Palette.Ink),
            BothSides(Shapes.Combine(
                Spot(Palette.Ink, new(0.04f, 0.106f), 0.044f, 0.026f, 0.02f),
                Ear(0.038f, 0.1f, 0.016f).Moved(0.066f, 0.178f, 0.104f).Tinted(fur),
                Ear(0.021f, 0.062f, 0.02f).Moved(0.067f, 0.184f, 0.106f).Tinted(cheeks)))));
    });

    /// <summary>
    /// A triangle with its tip a little off the middle, then tilted. The inner ear is smaller but
    /// deeper and set further forward, so its colour shows in front of the fur.
    /// </summary>
    static Mesh Ear(float width, float height, float depth) =>
        Shapes.Extrusion([new(-width, 0), new(0.008f, height), new(width, 0)], depth).Turned(roll: -12);

    static Piece Robot(Color metal, Color light) => new("Robot mask", Skin.Features, (into, _) =>
    {
        // The light strip is moved 0.018 forward to stand out from the shell. The three slits
        // below it sit at heights 0.052, 0.035 and 0.018.
        Shell(into, metal);
        into.Tube(Chain.Head, light, Array.ConvertAll(Skull.Cut(0.088f, 0.122f), ring => ring with { Z = ring.Z + 0.018f }));
        for (var slit = 0; slit < 3; slit++)
            into.Piece(HumanBone.Head, Stroke(Palette.Ink, 0.009f, new(-0.028f, 0.052f - slit * 0.017f), new(0, 0.052f - slit * 0.017f),
                new(0.028f, 0.052f - slit * 0.017f), 0.017f));
    });

    /// <summary>Covers the face and leaves the hair free.</summary>
    public static void Shell(SkinBuilder into, Color color) =>
        new Scalp(chin, new() { { 0, 0.014f }, { 0.4f, 0.01f }, { 0.5f, -0.012f } }) { Upper = brow, Top = 0, HangsBelow = -1 }
            .Cut(into, color);
}

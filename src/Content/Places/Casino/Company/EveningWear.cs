/*
 * Makes the clothes for the casino's people, as single pieces or as whole outfits. Each piece
 * names the skin it takes the place of, or none if it is only laid on top, and a function that
 * adds its shapes to a body. Tubes and panels are cut from the measures of that body, so they fit
 * every physique. The last number of a cut or panel is mostly its distance from the skin, and
 * layers need different distances to stay visible over each other.
 */
using Content.People;

namespace Content.Places.Casino.Company;

/// <summary>What one wears to the casino, and what those wear who work in it.</summary>
static class EveningWear
{
    public static Piece[] Tuxedo(Color jacket, Color trousers, Color tie) =>
        [Tops.Jacket(jacket, Palette.Chalk), Lapels(jacket.Darker(0.35f)), BowTie(tie), Bottoms.Trousers(trousers),
            Shoes.Flats(Palette.Ink)];

    public static Piece[] Croupier(Color vest) =>
        [Waistcoat(vest), BowTie(Palette.Ink), Bottoms.Trousers(Palette.Ink), Shoes.Flats(Palette.Ink)];

    static Piece Waistcoat(Color color) => new("Waistcoat", Skin.Torso | Skin.Shoulders | Skin.UpperArms | Skin.Forearms,
        (into, body) =>
    {
        // From the skin outwards: shirt 0.014, vest 0.024, white shirt front 0.03, gold buttons
        // 0.032. Keep this order when changing one, or a layer sinks into the next.
        Tops.Shirt(into, body, Palette.Chalk, 0.535f, 0.014f);
        Tops.Stand(into, Palette.Chalk, 1.45f, 0.036f, 0.012f);
        into.Tube(Chain.Trunk, color, body.Trunk.Cut(0.92f, 1.39f, 0.024f))
            .Panel(body, Palette.Chalk, 0.03f, (1.16f, -0.006f, 0.006f), (1.4f, -0.075f, 0.075f))
            .Panel(body, Palette.Gold, 0.032f, (0.96f, -0.008f, 0.008f), (1.15f, -0.008f, 0.008f));
    });

    static Piece Lapels(Color color) => new("Lapels", Skin.None, (into, body) =>
    {
        // Mirrors the strip and still names the smaller edge first: on top it runs from 0.05 to
        // 0.105 on one side and from -0.105 to -0.05 on the other.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            into.Panel(body, color, 0.031f, (1.08f, side > 0 ? 0.02f : -0.036f, side > 0 ? 0.036f : -0.02f),
                (1.43f, side > 0 ? 0.05f : -0.105f, side > 0 ? 0.105f : -0.05f));
    });

    static Piece BowTie(Color color) => new("Bow tie", Skin.None, (into, body) =>
    {
        var bow = Shapes.Extrusion([new(-0.05f, -0.022f), new(-0.05f, 0.022f), new(0, 0.008f), new(0.05f, 0.022f),
            new(0.05f, -0.022f), new(0, -0.008f)], 0.014f);
        // Heights are measured from the floor, but the bow hangs on the chest bone, so the height
        // of that joint is taken off. At 0.034 before the trunk it clears the lapels at 0.031.
        into.Piece(HumanBone.Chest, bow.Moved(0, 1.452f - HumanSkeleton.Joint(HumanBone.Chest).Y,
            body.Trunk.At(1.452f).Front(0) + 0.034f).Tinted(color));
    });

    /// <summary>Down to the floor, with bare shoulders and a shining belt.</summary>
    public static Piece Gown(Color color, Color trim) => new("Gown", Skin.Torso | Skin.Legs, (into, body) =>
    {
        var hips = body.Trunk.At(0.9f).Grown(0.02f);
        // The two lower rings are the hip ring made wider and deeper, here 1.45 and 2 times at the
        // hem, so the gown widens with its wearer. The skirt reaches up to 1.06 and the bodice
        // begins at 1.04; this overlap keeps the waist closed when she bends.
        into.Tube(Chain.Skirt, color.Darker(0.12f),
            [hips with { Y = 0.05f, Width = hips.Width * 1.45f, Depth = hips.Depth * 2, Z = -0.03f },
                hips with { Y = 0.45f, Width = hips.Width * 0.98f, Depth = hips.Depth * 1.25f, Z = -0.01f },
                .. body.Trunk.Cut(0.9f, 1.06f, 0.02f)]);
        // The belt at 0.022 stands out over both the bodice at 0.01 and the skirt at 0.02.
        into.Tube(Chain.Trunk, color, body.Trunk.Cut(1.04f, 1.385f, 0.01f))
            .Tube(Chain.Trunk, trim, body.Trunk.Cut(1.07f, 1.12f, 0.022f))
            .Tube(Chain.Trunk, trim, body.Trunk.Cut(1.365f, 1.39f, 0.016f));
    });

    /// <summary>Long gloves.</summary>
    public static Piece Gloves(Color color) => new("Gloves", Skin.None, (into, body) =>
        into.Tubes(Chain.LeftArm, color, body.Arm.Cut(-0.24f, -0.55f, 0.005f)));

    public static Piece Pearls => new("Pearls", Skin.None, (into, body) =>
        into.Tube(Chain.Trunk, Palette.Chalk, body.Trunk.Cut(1.452f, 1.474f, 0.012f)));

    /// <summary>A band around the forehead with a feather.</summary>
    public static Piece Headband(Color band, Color feather) => new("Headband", Skin.None, (into, _) =>
    {
        into.Tube(Chain.Head, band, Faces.Skull.Cut(0.158f, 0.178f, 0.026f));
        into.Piece(HumanBone.Head, Shapes.Extrusion([new(-0.012f, 0), new(-0.04f, 0.12f), new(-0.01f, 0.25f), new(0.03f, 0.16f),
            new(0.012f, 0)], 0.008f)
            .Turned(yaw: 90, roll: 0).Moved(0.115f, 0.165f, 0.02f).Tinted(feather));
    });
}

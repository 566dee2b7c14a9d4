/*
 * Describes headwear, glasses and backpacks as pieces that are drawn only when a builder cuts
 * them. Hats ignore the body, because they are sized by the one skull in Faces, and they declare
 * the crown as hidden. Figure gathers such flags from all pieces before it cuts the first.
 */
using Content.Wardrobe;

namespace Content.People;

/// <summary>Hats, glasses and what people carry on their backs.</summary>
static class Extras
{
    static readonly Curve brim = new() { { 0, 0.166f }, { 1, 0.135f } };

    public static Piece Cap(Color color) => new("Cap", Skin.Crown, (into, _) =>
    {
        new Scalp(brim, new() { { 0, 0.02f } }) { Top = 0.02f }.Cut(into, color);
        into.Piece(HumanBone.Head, Visor(color.Darker(0.15f)));
    });

    /// <summary>Flat above a stiff band, with a badge.</summary>
    public static Piece PeakedCap(Color color, Color badge) => new("Peaked cap", Skin.Crown, (into, _) =>
    {
        var skull = Faces.Skull.At(0.18f);
        into.Tube(Chain.Head, color.Darker(0.25f), skull.Grown(0.018f) with { Y = 0.155f },
            skull.Grown(0.02f) with { Y = 0.195f });
        // Starts with the same ring that ends the band, so the two colours meet without a gap.
        into.Tube(Chain.Head, color, skull.Grown(0.02f) with { Y = 0.195f },
            skull.Grown(0.048f) with { Y = 0.235f, Z = skull.Z + 0.006f },
            skull.Grown(0.03f) with { Y = 0.262f, Z = skull.Z + 0.004f });
        into.Piece(HumanBone.Head, Visor(color.Darker(0.4f)));
        // Placed by fixed numbers, so it does not follow when the rings of the cap are changed.
        into.Piece(HumanBone.Head, Shapes.Block(0.03f, 0.034f, 0.01f, 0.005f).Moved(0, 0.208f, 0.133f).Tinted(badge));
    });

    /// <summary>Knitted, down over the ears.</summary>
    public static Piece Beanie(Color color) => new("Beanie", Skin.Crown, (into, _) =>
    {
        var edge = new Curve { { 0, 0.165f }, { 0.5f, 0.125f }, { 1, 0.1f } };
        new Scalp(edge, new() { { 0, 0.022f } }) { Top = 0.04f }.Cut(into, color);
        // The turned-up edge, at 0.026 just outside the 0.022 of the cap itself.
        into.Tube(Chain.Head, color.Darker(0.15f), Faces.Skull.Cut(0.155f, 0.185f, 0.026f));
    });

    public static Piece SunHat(Color color, Color band) => new("Sun hat", Skin.Crown, (into, _) =>
    {
        new Scalp(brim, new() { { 0, 0.03f } }) { Top = 0.034f }.Cut(into, color);
        // The brim falls from 0.178 at the head to 0.16 outside. Its inner end, at 0.02, is hidden
        // in the crown, which is 0.03 thick.
        into.Tube(Chain.Head, color, Faces.Skull.At(0.16f).Grown(0.1f), Faces.Skull.At(0.16f).Grown(0.02f) with { Y = 0.178f });
        into.Tube(Chain.Head, band, Faces.Skull.Cut(0.172f, 0.196f, 0.034f));
    });

    public static Piece Glasses(Color frame) => new("Glasses", Skin.None, (into, _) =>
        into.Piece(HumanBone.Head, Faces.Glasses(frame)));

    public static Piece Backpack(Color color) => Packs.Daypack(color);

    /// <summary>
    /// The outline is drawn upright and then tipped forward. Ten degrees more than level let the
    /// front edge dip by about 0.19 * 0.17 = 0.03.
    /// </summary>
    static Mesh Visor(Color color) => Shapes.Extrusion(
            [new(-0.092f, 0.04f), new(-0.08f, 0.14f), new(-0.04f, 0.19f), new(0.04f, 0.19f), new(0.08f, 0.14f),
                new(0.092f, 0.04f)], 0.008f)
        .Turned(pitch: 100).Moved(0, 0.19f, 0).Tinted(color);
}

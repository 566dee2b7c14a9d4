/*
 * Makes the wrestler's choices below the neck: torso, tights, forearms and elbows. Plain ones come
 * from Tops and Bottoms in other colours; the rest are cut here as tubes around the body's own
 * rings, so they follow the shape of the body that is passed in. Null means that nothing is put
 * on.
 */
using Content.People;
using static App.Clothing.CustomizationItemTypes;

namespace Content.Wrestler;

/// <summary>What he wears below the neck.</summary>
static class RingWear
{
    [WrestlerItem("bareChest", Torso, 0)]
    static Piece? BareChest() => null;

    [WrestlerItem("redTankTop", Torso, 60)]
    static Piece TankTop() => Tops.TankTop(Palette.Red);

    [WrestlerItem("ringJersey", Torso, 140)]
    static Piece Jersey() => Tops.Jersey(Palette.Ink, Palette.Yellow);

    [WrestlerItem("leatherVest", Torso, 520)]
    static Piece LeatherVest() => new("Vest", Skin.Torso, (into, body) =>
    {
        var leather = Palette.DarkWood.Darker(0.35f);
        // Each layer lies farther out than the one below: leather 0.018, the skin-coloured strip
        // that makes the vest look open 0.0215, the trim 0.0225. On the back a red wedge widens
        // from nothing at 1.18 to 0.18 at 1.32, and a gold one closes again at 1.39.
        into.Tube(Chain.Hem, leather, body.Trunk.Cut(1f, 1.44f, 0.018f))
            .Panel(body, WrestlerBody.Tan, 0.0215f, (1.0f, -0.07f, 0.07f), (1.44f, -0.045f, 0.045f))
            .Panel(body, Palette.Gold, 0.0225f, (1.3f, 0.1f, 0.13f), (1.33f, 0.1f, 0.13f))
            .Panel(body, Palette.Gold, 0.0225f, (1.3f, -0.13f, -0.1f), (1.33f, -0.13f, -0.1f))
            .Panel(body, Palette.Red, 0.0225f, (1.18f, 0, 0), (1.32f, -0.09f, 0.09f), back: true)
            .Panel(body, Palette.Gold, 0.0225f, (1.32f, -0.09f, 0.09f), (1.39f, 0, 0), back: true);
    });

    [WrestlerItem("trunks", Shorts, 0)]
    static Piece Trunks() => Bottoms.Tights(Palette.Ink, Palette.Gold, 0.17f);

    [WrestlerItem("kneeTights", KShorts, 110)]
    static Piece KneeTights() => Bottoms.Tights(Palette.Violet, Palette.Mint, 0.55f);

    [WrestlerItem("longTights", Trousers, 260)]
    static Piece LongTights() => new("Long tights", Skin.None, (into, body) =>
    {
        Bottoms.Tights(Palette.Red.Darker(0.1f), Palette.Yellow, 0.8f).Cut(into, body);
        // Each leg ring is shrunk to a thin stripe at its edge. With X 0.1 and Width 0.1 the edge
        // is at 0.05 and the stripe reaches from 0.047 to 0.061, so it stands 0.003 out of the
        // ring.
        into.Tubes(Chain.LeftLeg, Palette.Yellow, Array.ConvertAll(body.Leg.Cut(-0.08f, -0.5f, 0.008f), ring =>
            ring with { X = ring.X - ring.Width / 2 + 0.004f, Width = 0.014f, Depth = 0.05f }));
    });

    [WrestlerItem("bareForearms", Arms, 0)]
    static Piece? BareForearms() => null;

    [WrestlerItem("tape", Arms, 0)]
    static Piece Tape() => Cuffs(Palette.Chalk, Palette.Chalk.Darker(0.12f), 0.44f);

    [WrestlerItem("bracers", Arms, 150)]
    static Piece Bracers() => Cuffs(Palette.DarkWood, Palette.Steel, 0.38f);

    [WrestlerItem("goldenBracers", Arms, 1200)]
    static Piece GoldenBracers() => Cuffs(Palette.Gold, Palette.Red, 0.38f);

    [WrestlerItem("bareElbows", Elbow, 0)]
    static Piece? BareElbows() => null;

    [WrestlerItem("blackPads", Elbow, 40)]
    static Piece BlackPads() => Pads(Palette.Ink, Palette.Steel);

    [WrestlerItem("redPads", Elbow, 40)]
    static Piece RedPads() => Pads(Palette.Red, Palette.Chalk);

    [WrestlerItem("steelPads", Elbow, 400)]
    static Piece SteelPads() => Pads(Palette.Iron, Palette.Gold);

    /// <summary>
    /// The start, from, is counted as a positive distance down the arm. The upper band ends 0.03
    /// below it and the lower one begins at 0.505, so it has to stay under 0.475 to keep them
    /// apart.
    /// </summary>
    static Piece Cuffs(Color color, Color trim, float from) => new("Cuffs", Skin.None, (into, body) => into
        .Tubes(Chain.LeftArm, color, body.Arm.Cut(-from, -0.54f, 0.009f))
        .Tubes(Chain.LeftArm, trim, body.Arm.Cut(-from - 0.012f, -from - 0.03f, 0.013f))
        .Tubes(Chain.LeftArm, trim, body.Arm.Cut(-0.505f, -0.525f, 0.013f)));

    /// <summary>
    /// Ends at 0.355, above the 0.38 where the longest cuffs begin, so pads and cuffs can be worn
    /// together.
    /// </summary>
    static Piece Pads(Color color, Color trim) => new("Pads", Skin.None, (into, body) => into
        .Tubes(Chain.LeftArm, color, body.Arm.Cut(-0.225f, -0.35f, 0.02f))
        .Tubes(Chain.LeftArm, trim, body.Arm.Cut(-0.34f, -0.355f, 0.023f)));
}

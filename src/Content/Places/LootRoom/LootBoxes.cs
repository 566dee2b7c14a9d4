/*
 * Models the loot boxes from code. Build picks a pair of meshes by rarity, one for the body and
 * one for the lid, and joins them with a glowing slab between them and a lid object that can turn.
 * The makers of the four chests share the same measures and helpers for bands, locks, round lids
 * and ornaments. Bodies are drawn upwards from y = 0 and lids from their own y = 0 at the seam,
 * both centred on z, and Build relies on that when it sets the hinge.
 */
using Content.Things;
using static Content.Things.Crafting;

namespace Content.Places.LootRoom;

/// <summary>
/// The boxes by rarity. Each stands on height 0, looks towards -z and has its lid as a child that hangs on the hinges.
/// </summary>
static class LootBoxes
{
    /// <summary>
    /// The helpers place their parts by these, but many offsets, such as the 0.3 of the bands, are
    /// plain numbers that do not follow a new Width.
    /// </summary>
    const float Width = 0.92f, Depth = 0.62f, Body = 0.42f;

    /// <summary>
    /// A rarity not named here becomes gold, just as Build gives it the comet chest; a new rarity
    /// needs a case in both.
    /// </summary>
    public static Color ColorOf(RarityType rarity) => rarity switch
    {
        RarityType.Common => Palette.Mint,
        RarityType.Rare => Palette.Blue.Lighter(0.15f),
        RarityType.Epic => Palette.Violet.Lighter(0.15f),
        _ => Palette.Gold,
    };

    public static SceneObject Build(RarityType rarity)
    {
        var (body, lid) = rarity switch
        {
            RarityType.Common => Crate(),
            RarityType.Rare => Strongbox(),
            RarityType.Epic => CrystalChest(),
            _ => CometChest(),
        };
        return new SceneObject($"{rarity} box")
        {
            Components =
            {
                new MeshRenderer { mesh = body, material = Vault.Metal },
                new MeshRenderer { mesh = Gap(ColorOf(rarity).Lighter(0.3f)), material = Lights.OwnLight },
            },
            Children =
            {
                new SceneObject("Lid")
                {
                    // The hinge is at the back edge, z = 0.31, since the box looks towards -z. The
                    // lid's mesh is moved forward by the same 0.31, so it lies over the body when
                    // shut but turns about its back edge. The 0.02 leaves a slit in which the glow
                    // shows: the slab of light reaches from 0.405 to 0.455, past both sides of it.
                    Transform = { LocalPosition = new(0, Body + 0.02f, Depth / 2) },
                    Components =
                    {
                        new MeshRenderer { mesh = lid.Moved(0, 0, -Depth / 2), material = Vault.Metal },
                        // One after the other, the better ones more often.
                        new RestlessLid { every = 11 - (int)rarity * 1.5f, after = 1 + (int)rarity * 2.2f },
                    },
                },
            },
        };
    }

    /// <summary>Light that wants to get out.</summary>
    static Mesh Gap(Color color) => Box(color, Width - 0.05f, 0.05f, Depth - 0.05f, 0, Body - 0.015f);

    /// <summary>Old planks and iron.</summary>
    static (Mesh Body, Mesh Lid) Crate()
    {
        // Each plank is 0.13 high and they are stacked 0.14 apart, leaving grooves of 0.01. With
        // the first centred at 0.07, the three fill the body from 0.005 to 0.415.
        var plank = Shapes.Block(Width, Body / 3 - 0.01f, Depth, 0.015f);
        return (
            Shapes.Combine(plank.Row(3, 0, 0.14f).Moved(0, 0.07f, 0).Tinted(Palette.Wood), Bands(Palette.Iron),
                Lock(Palette.Steel, Palette.Mint)),
            Shapes.Combine(
                Shapes.Block(Width + 0.03f, 0.11f, Depth + 0.03f, 0.02f).Moved(0, 0.06f, 0).Tinted(Palette.Wood.Lighter(0.08f)),
                Strap(Palette.Iron, 0.14f)));
    }

    /// <summary>Blue steel with rivets.</summary>
    static (Mesh Body, Mesh Lid) Strongbox() => (
        Shapes.Combine(Shapes.Block(Width, Body, Depth, 0.03f).Standing().Tinted(Palette.Blue),
            Bands(Palette.Steel.Lighter(0.2f)), Rivets(), Lock(Palette.Steel.Lighter(0.2f), Palette.Haze)),
        Shapes.Combine(Vaulted(Palette.Blue, 0, 0.2f), Vaulted(Palette.Steel.Lighter(0.2f), 0.012f, 0.2f, 0.09f, -0.3f),
            Vaulted(Palette.Steel.Lighter(0.2f), 0.012f, 0.2f, 0.09f, 0.3f)));

    /// <summary>Crystals have grown on it.</summary>
    static (Mesh Body, Mesh Lid) CrystalChest() => (
        Shapes.Combine(Shapes.Block(Width, Body, Depth, 0.09f).Standing().Tinted(Palette.Violet.Darker(0.2f)),
            Bands(Palette.Gold), Lock(Palette.Gold, Palette.Rose),
            Crystal(-0.46f, 0.04f, -0.2f, 0.3f, -50), Crystal(0.46f, 0.06f, -0.18f, 0.34f, 45),
            Crystal(0.42f, 0.1f, 0.2f, 0.26f, 70), Crystal(-0.42f, 0.08f, 0.2f, 0.3f, -65)),
        Shapes.Combine(Vaulted(Palette.Violet.Darker(0.1f), 0, 0.22f), Vaulted(Palette.Gold, 0.012f, 0.22f, 0.07f, 0),
            Crystal(-0.2f, 0.2f, 0, 0.3f, -16), Crystal(-0.32f, 0.16f, 0.05f, 0.2f, -34), Crystal(0.22f, 0.2f, -0.03f, 0.34f, 14),
            Crystal(0.34f, 0.15f, 0.06f, 0.22f, 36)));

    /// <summary>Pure gold with wings, under a star of its own.</summary>
    static (Mesh Body, Mesh Lid) CometChest() => (
        Shapes.Combine(Shapes.Block(Width, Body, Depth, 0.06f).Standing().Graded(Palette.Orange, Palette.Gold),
            Bands(Palette.Chalk), Feet(), Star(0.17f).Moved(0, Body - 0.08f, -Depth / 2 - 0.04f).Tinted(Palette.Red)),
        Shapes.Combine(Vaulted(Palette.Gold, 0, 0.26f), Vaulted(Palette.Chalk, 0.014f, 0.26f, 0.08f, -0.3f),
            Vaulted(Palette.Chalk, 0.014f, 0.26f, 0.08f, 0.3f), Star(0.2f).Moved(0, 0.5f, 0).Tinted(Palette.Yellow),
            Wing(1), Wing(-1)));

    /// <summary>
    /// The uprights reach from -0.01 to 0.43, a little past the body at both ends, yet stay below
    /// the lid at 0.44.
    /// </summary>
    static Mesh Bands(Color color) => Shapes.Combine(
        Shapes.Block(0.1f, Body + 0.02f, Depth + 0.035f, 0.01f).Standing().Moved(-0.3f, -0.01f, 0),
        Shapes.Block(0.1f, Body + 0.02f, Depth + 0.035f, 0.01f).Standing().Moved(0.3f, -0.01f, 0),
        Shapes.Block(Width + 0.03f, 0.06f, Depth + 0.03f, 0.01f).Standing()).Tinted(color);

    /// <summary>
    /// Sits at the same x as the uprights of Bands and begins 0.01 below the lid's base, at 0.43 on
    /// the box, where those end. The iron thus seems to run on over the lid.
    /// </summary>
    static Mesh Strap(Color color, float height) => Shapes.Combine(
        Shapes.Block(0.1f, height, Depth + 0.07f, 0.01f).Moved(-0.3f, height / 2 - 0.01f, 0),
        Shapes.Block(0.1f, height, Depth + 0.07f, 0.01f).Moved(0.3f, height / 2 - 0.01f, 0)).Tinted(color);

    /// <summary>
    /// The plate spans y from 0.26 to 0.46 and so covers the seam in front. It belongs to the body
    /// and stays behind when the lid opens.
    /// </summary>
    static Mesh Lock(Color plate, Color gem) => Shapes.Combine(
        Shapes.Block(0.17f, 0.2f, 0.06f, 0.02f).Moved(0, Body - 0.06f, -Depth / 2 - 0.02f).Tinted(plate),
        Shapes.Sphere(0.05f, 6).Faceted().Moved(0, Body - 0.05f, -Depth / 2 - 0.05f).Tinted(gem));

    /// <summary>A round lid, or a slice of one that stands out a little.</summary>
    static Mesh Vaulted(Color color, float lift, float height, float width = Width, float x = 0)
    {
        const int Parts = 10;
        var outline = new Vector2[Parts + 1];
        // Both ends count, which gives eleven points for ten parts.
        for (var i = 0; i <= Parts; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.PI * i / Parts);
            // Half an ellipse from the front edge over the top to the back. Lift widens both radii
            // alike, so a strip with lift 0.012 lies that far outside a lid of the same height:
            // its top is at 0.212 instead of 0.2.
            outline[i] = new(-cos * (Depth / 2 + lift), sin * (height + lift));
        }
        // The outline is drawn in x and y; the yaw lays it along the depth and the extrusion along
        // the width.
        return Shapes.Extrusion(outline, width).Turned(yaw: 90).Smoothed(30).Moved(x, 0, 0).Tinted(color);
    }

    static Mesh Rivets()
    {
        var rivet = Shapes.Sphere(0.018f, 5).Tinted(Palette.Chalk);
        // Four up and two across, at x = -0.3 and 0.3 and heights from 0.06 to 0.36, half sunk
        // into the front of the bands.
        return rivet.Row(4, 0, 0.1f).Row(2, 0.6f).Moved(-0.3f, 0.06f, -Depth / 2 - 0.02f);
    }

    /// <summary>
    /// Turned before it is moved, so it leans about its root. A positive roll leans towards +x, and
    /// callers give it the sign of x to make the crystals spread outwards.
    /// </summary>
    static Mesh Crystal(float x, float y, float z, float height, float roll) => Shapes.Lathe(
            [new(0, height), new(0.055f, height * 0.7f), new(0.04f, 0)], 5, 0)
        .Graded(Palette.Violet, Palette.Rose.Lighter(0.4f)).Turned(roll: -roll).Moved(x, y, z);

    public static Mesh Star(float radius) => Shapes.Extrusion([.. Enumerable.Range(0, 10).Select(point =>
    {
        var (sin, cos) = MathF.SinCos(point * MathF.Tau / 10);
        // Even points are tips and odd ones notches, 36 degrees apart. Sine comes first, so point
        // 0 is a tip straight up: for radius 0.2 it lies at (0, 0.2), the next point 0.09 from the
        // middle.
        return new Vector2(sin, cos) * (point % 2 == 0 ? radius : radius * 0.45f);
    })], 0.06f);

    static Mesh Feet()
    {
        // The centres lie at -0.04 and the radius is 0.08, so the feet reach down to -0.12, below
        // the body's base.
        var pair = Shapes.Sphere(0.08f, 8).Tinted(Palette.Gold).Row(2, 0.76f).Moved(-0.38f, -0.04f, 0);
        return Shapes.Combine(pair.Moved(0, 0, -0.24f), pair.Moved(0, 0, 0.24f));
    }

    /// <summary>Three feathers of light on either side.</summary>
    static Mesh Wing(float side)
    {
        var feathers = new Mesh[3];
        // From the first feather to the last they get shorter (0.4, 0.32, 0.24) and lean farther
        // out (28, 58, 88 degrees). Side mirrors both the lean and the place.
        for (var i = 0; i < 3; i++)
            feathers[i] = Shapes.Extrusion([new(-0.07f, 0), new(-0.03f, 0.4f - i * 0.08f), new(0.07f, 0)], 0.03f)
                .Turned(roll: -side * (28 + i * 30)).Moved(side * 0.44f, 0.12f - i * 0.05f, 0.03f * i);
        // Graded after combining, so one run of colour spans the whole wing.
        return Shapes.Combine(feathers).Graded(Palette.Gold, Palette.Chalk);
    }
}

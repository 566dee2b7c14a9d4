/*
 * Fills shelves with random bottles, merged into one mesh a row. All chance comes from the
 * caller's Random, so the same seed gives the same row, and one more or one fewer draw changes
 * every bottle after it.
 */
using static Content.Things.Crafting;

namespace Content.Places.Salon;

/// <summary>Shampoo, tonic and spray in all colours.</summary>
static class Bottles
{
    static readonly Color[] colors =
        [Palette.Red, Palette.Orange, Palette.Yellow, Palette.Green, Palette.Teal, Palette.Blue, Palette.Violet, Palette.Rose,
         Palette.Mint, Palette.Lilac];

    /// <summary>Side by side along x.</summary>
    public static Mesh Row(Random random, int count, float length)
    {
        // Each bottle stands in the middle of its slot, with the row centred on 0: four on a
        // length of 1 stand at -0.375, -0.125, 0.125 and 0.375. A count of 0 gives an empty mesh.
        var builder = new MeshBuilder();
        for (var i = 0; i < count; i++)
            builder.Add(Bottle(random),
                Matrix4x4.CreateTranslation((i + 0.5f) / count * length - length / 2, 0, random.Between(-0.03f, 0.03f)));
        return builder.Build("Bottles");
    }

    static Mesh Bottle(Random random)
    {
        var (color, height, width) = (random.Pick<Color>(colors), random.Between(0.14f, 0.24f), random.Between(0.028f, 0.042f));
        // A capped bottle, a spray or a square flask, whose label is slightly deeper than its body
        // and so shows on both faces.
        return random.Next(3) switch
        {
            0 => Shapes.Combine(Post(color, width, height), Post(Palette.Chalk, width * 0.8f, 0.05f, 0, height)),
            1 => Shapes.Combine(Post(color, width, height * 0.8f, top: width * 0.8f),
                Post(Palette.Ink, 0.01f, 0.06f, 0, height * 0.8f, sides: 4),
                Box(Palette.Ink, 0.06f, 0.02f, 0.02f, 0.015f, height * 0.8f + 0.05f)),
            _ => Shapes.Combine(Box(color, width * 2, height * 0.7f, width * 1.3f),
                Box(Palette.Chalk, width * 1.5f, height * 0.3f, width * 1.34f, 0, height * 0.2f),
                Post(Palette.Gold, width * 0.5f, 0.04f, 0, height * 0.7f)),
        };
    }
}

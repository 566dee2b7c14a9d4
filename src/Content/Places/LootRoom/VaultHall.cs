/*
 * Puts together the vault's side walls, end wall, great door, twelve pillars and two lamps, all
 * placed by the measures in Vault. Drawers makes a side wall as one mesh that faces -z, and Build
 * turns it towards the middle of the hall. The pillars share two meshes that are built once.
 */
using static Content.Places.LootRoom.Vault;
using static Content.Things.Crafting;
using static Content.Things.Lights;
using static Content.Things.Placing;

namespace Content.Places.LootRoom;

/// <summary>Pillars, walls full of deposit boxes, and the door at the end that nobody has ever seen open.</summary>
static class VaultHall
{
    const int Pillars = 6;

    public static SceneObject Build()
    {
        var hall = new SceneObject("Hall")
        {
            Children =
            {
                Piece("Left wall", Drawers(1), Stone).At(-HalfWidth, 0, Middle, yaw: -90),
                Piece("Right wall", Drawers(2), Stone).At(HalfWidth, 0, Middle, yaw: 90),
                Piece("End", Box(StoneColor.Darker(0.2f), HalfWidth * 2, Height, 0.4f), Stone).At(0, 0, To + 0.2f),
                GreatDoor.Build().At(0, GreatDoor.Radius - 0.15f, To - 0.1f),
            },
        };
        for (var i = 0; i < Pillars; i++)
        {
            // Each pair stands in the middle of its sixth of the hall: with Length 25 they are
            // about 4.17 apart, from z -6.92 to 13.92.
            var (x, z) = (HalfWidth - 0.8f, From + (i + 0.5f) * Length / Pillars);
            hall.Children.Add([Pillar().At(-x, 0, z), Pillar().At(x, 0, z)]);
        }
        // The order matters: Reflection.Of gets the hall when walls, door and pillars are in it,
        // but not yet the lamps.
        return hall.With(Reflection.Of(hall))
            .With(Lamp("Golden lamp", Palette.Gold, range: 12, intensity: 0.9f).At(0, 4.5f, 5))
            .With(Lamp("Golden lamp", Palette.Gold, range: 12, intensity: 0.9f).At(0, 4.5f, 12));
    }

    static SceneObject Pillar() => Piece("Pillar", pillar, Stone).With(Shining("Rings", rings));

    static readonly Mesh pillar = Shapes.Combine(
        Shapes.Block(1, 0.5f, 1, 0.06f).Standing().Tinted(StoneColor),
        Shapes.Cylinder(0.36f, Height, 12).Standing().Tinted(StoneColor.Lighter(0.08f)),
        Shapes.Pipe(0.44f, 0.3f, 0.12f, 12).Moved(0, 0.62f, 0).Tinted(Palette.Gold),
        Shapes.Pipe(0.44f, 0.3f, 0.12f, 12).Moved(0, 5.2f, 0).Tinted(Palette.Gold));

    static readonly Mesh rings = Shapes.Combine(
        Shapes.Pipe(0.4f, 0.3f, 0.06f, 12).Moved(0, 0.78f, 0), Shapes.Pipe(0.4f, 0.3f, 0.06f, 12).Moved(0, 5.04f, 0))
        .Tinted(Palette.Orange.Lighter(0.25f));

    /// <summary>The face stands at z 0 and looks towards -z. Some drawers are so full that they do not close.</summary>
    static Mesh Drawers(int seed)
    {
        const float Wide = 1.25f, High = 0.62f;
        const int Rows = 8;
        // A fixed seed gives the same wall each time. One draw more or less in the loop would
        // change all drawers after it.
        var random = new Random(seed);
        var parts = new List<Mesh> { Box(StoneColor.Darker(0.35f), Length, Height, 0.3f, 0, 0, 0.15f) };
        for (var i = 0; i < (int)(Length / Wide) * Rows; i++)
        {
            // i climbs a column of 8 before it moves on to the next of 20. For i = 9, column 1 and
            // row 1, x is 1.5 * 1.25 - 12.5 = -10.625 and y is 0.92.
            var (x, y) = ((i / Rows + 0.5f) * Wide - Length / 2, 0.3f + i % Rows * High);
            var isOpen = random.Next(14) == 0;
            var depth = isOpen ? 0.35f : 0.05f;
            parts.Add(Box(StoneColor.Lighter(random.Between(0, 0.1f)), Wide - 0.08f, High - 0.08f, depth, x, y, -depth / 2));
            parts.Add(Box(Palette.Gold, 0.2f, 0.05f, 0.04f, x, y + 0.24f, -depth - 0.02f));
            if (isOpen)
                parts.Add(Box(Palette.Gold, Wide - 0.2f, 0.05f, depth - 0.06f, x, y + High - 0.09f, -depth / 2));
        }
        return Shapes.Combine([.. parts]);
    }
}

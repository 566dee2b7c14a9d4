using Content.Things;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Places.LootRoom;

/// <summary>Pillars and walls full of deposit boxes, and the door at the end that nobody has ever seen open.</summary>
static class VaultHall
{
    const int Pillars = 6;
    const float Length = Vault.To - Vault.From, Middle = (Vault.To + Vault.From) / 2, DoorHeight = 3;

    public static SceneObject Build()
    {
        var hall = new SceneObject("Hall")
        {
            Children =
            {
                Stone("Left wall", Drawers(1)).At(-Vault.HalfWidth, 0, Middle, yaw: -90),
                Stone("Right wall", Drawers(2)).At(Vault.HalfWidth, 0, Middle, yaw: 90),
                Stone("End", Box(stone.Darker(0.2f), Vault.HalfWidth * 2, Vault.Height, 0.4f)).At(0, 0, Vault.To + 0.2f),
                Door(),
            },
        };
        for (var i = 0; i < Pillars; i++)
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            {
                var z = Vault.From + (i + 0.5f) * Length / Pillars;
                hall.Children.Add(Stone("Pillar", pillar).At(side * (Vault.HalfWidth - 0.8f), 0, z));
                hall.Children.Add(Lit("Pillar light", pillarLight).At(side * (Vault.HalfWidth - 0.8f), 0, z));
            }
        hall.Children.Add(Reflection.Of(hall));
        foreach (var z in (ReadOnlySpan<float>)[5, 12])
            hall.Children.Add(new SceneObject("Light") { Components = { new Light { color = Palette.Gold, range = 12, intensity = 0.9f } } }.At(0, 4.5f, z));
        return hall;
    }

    static readonly Color stone = Color.Lerp(Palette.Slate, Palette.Violet, 0.35f).Darker(0.2f);

    static SceneObject Stone(string name, Mesh mesh) => new(name)
    {
        Components = { new MeshRenderer { mesh = mesh, material = Vault.Polished, isStatic = true, castsShadow = false } },
    };

    static SceneObject Gleaming(string name, Mesh mesh) => new(name)
    {
        Components = { new MeshRenderer { mesh = mesh, material = Vault.Gold, isStatic = true, castsShadow = false } },
    };

    static SceneObject Lit(string name, Mesh mesh) => new(name)
    {
        Components = { new MeshRenderer { mesh = mesh, material = Vault.Shine, isStatic = true, castsShadow = false } },
    };

    static readonly Mesh pillar = Shapes.Combine(
        Shapes.Block(1, 0.5f, 1, 0.06f).Standing().Tinted(stone), Shapes.Cylinder(0.36f, Vault.Height, 12).Standing().Tinted(stone.Lighter(0.08f)),
        Shapes.Pipe(0.44f, 0.3f, 0.12f, 12).Moved(0, 0.62f, 0).Tinted(Palette.Gold), Shapes.Pipe(0.44f, 0.3f, 0.12f, 12).Moved(0, 5.2f, 0).Tinted(Palette.Gold));

    static readonly Mesh pillarLight = Shapes.Combine(
        Shapes.Pipe(0.4f, 0.3f, 0.06f, 12).Moved(0, 0.78f, 0), Shapes.Pipe(0.4f, 0.3f, 0.06f, 12).Moved(0, 5.04f, 0))
        .Tinted(Palette.Orange.Lighter(0.25f));

    /// <summary>The face stands at z 0 and looks towards -z. A few drawers were not pushed back.</summary>
    static Mesh Drawers(int seed)
    {
        const float Wide = 1.25f, High = 0.62f;
        var random = new Random(seed);
        var parts = new List<Mesh> { Box(stone.Darker(0.35f), Length, Vault.Height, 0.3f, 0, 0, 0.15f) };
        for (var column = 0; column < (int)(Length / Wide); column++)
            for (var row = 0; row < 8; row++)
            {
                var (x, y) = ((column + 0.5f) * Wide - Length / 2, 0.3f + row * High);
                var open = random.Next(14) == 0 ? 0.35f : 0.05f;
                parts.Add(Box(stone.Lighter(random.Between(0, 0.1f)), Wide - 0.08f, High - 0.08f, open, x, y, -open / 2));
                parts.Add(Box(Palette.Gold, 0.2f, 0.05f, 0.04f, x, y + 0.24f, -open - 0.02f));
                if (open > 0.1f)
                    parts.Add(Box(Palette.Gold, Wide - 0.2f, 0.05f, open - 0.06f, x, y + High - 0.09f, -open / 2));
            }
        return Shapes.Combine([.. parts]);
    }

    static SceneObject Door()
    {
        var door = Gleaming("Great door", greatDoor).At(0, DoorHeight, Vault.To - 0.1f);
        door.Children.Add(Lit("Seam", Shapes.Pipe(2.75f, 2.66f, 0.06f, 48).Turned(pitch: 90).Moved(0, 0, -0.16f).Tinted(Palette.Gold.Lighter(0.3f))));
        door.Children.Add(new SceneObject("Wheel")
        {
            Transform = { LocalPosition = new(0, 0, -0.75f) },
            Components = { new MeshRenderer { mesh = wheel, material = Vault.Gold }, new Rotor { degreesPerSecond = 8 } },
        });
        return door;
    }

    static readonly Mesh greatDoor = GreatDoor();

    static Mesh GreatDoor()
    {
        Mesh Disc(float radius, float depth, Color color, float innerRadius = 0) =>
            (innerRadius > 0 ? Shapes.Pipe(radius, innerRadius, depth, 40) : Shapes.Cylinder(radius, depth, 40)).Turned(pitch: 90).Tinted(color);

        var bolt = Shapes.Cylinder(0.13f, 0.5f, 8).Turned(pitch: 90).Moved(0, 2.2f, -0.25f).Tinted(Palette.Steel);
        var bolts = new List<Mesh>
        {
            Disc(3.15f, 0.5f, Palette.Gold.Darker(0.25f), 2.7f), Disc(2.66f, 0.5f, Palette.Steel.Darker(0.35f)),
            Disc(1.85f, 0.75f, Palette.Steel.Darker(0.2f)), Disc(1.5f, 0.85f, Palette.Gold.Darker(0.1f), 1.4f),
            Disc(0.5f, 1.2f, Palette.Gold),
        };
        for (var i = 0; i < 16; i++)
            bolts.Add(bolt.Turned(roll: i * 22.5f));
        return Shapes.Combine([.. bolts]);
    }

    static readonly Mesh wheel = Wheel();

    static Mesh Wheel()
    {
        var parts = new List<Mesh> { Shapes.Pipe(1.05f, 0.93f, 0.12f, 32).Turned(pitch: 90) };
        for (var i = 0; i < 5; i++)
            parts.Add(Shapes.Combine(
                Shapes.Cylinder(0.05f, 1.35f, 8).Moved(0, 0.68f, 0), Shapes.Sphere(0.11f, 8).Moved(0, 1.38f, 0)).Turned(roll: i * 72));
        return Shapes.Combine([.. parts]).Tinted(Palette.Gold.Lighter(0.1f));
    }
}

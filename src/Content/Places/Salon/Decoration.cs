using Content.Plants;
using Content.Things;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Places.Salon;

/// <summary>What makes people come back.</summary>
static class Decoration
{
    static readonly Material neon = new() { Name = "Neon", glow = 1 };

    public static SceneObject Build() => new("Decoration")
    {
        Children =
        {
            new SceneObject("Name")
            {
                Components = { new MeshRenderer { mesh = NeonName.Mesh, material = neon, isStatic = true, castsShadow = false } },
            }.At(0, 3.43f, SalonRoom.Depth / 2 - 0.2f),
            Scenery("Board", Shapes.Block(6.2f, 0.95f, 0.1f, 0.04f).Tinted(Palette.Violet.Darker(0.55f))).At(0, 3.73f, SalonRoom.Depth / 2 - 0.1f),
            Island.Build().At(0, 0, 0.4f),
            Enumerable.Range(0, 3).Select(i => Posters.Build(i + 1).At(0.04f - SalonRoom.Width / 2, 2.5f, i * 1.9f - 2.2f, yaw: -90)),
            BarberPole.Build().At(1.9f, 0, -6), Fan().At(0, SalonRoom.Height - 0.1f, 0.4f),
            Globe().At(-5, 0, -3.5f), Globe().At(5, 0, -3.5f), Globe().At(-5, 0, 2), Globe().At(5, 0, 2),
            GardenPlants.LemonTree().At(-7.2f, 0, 5.7f), GardenPlants.LemonTree().At(7.2f, 0, 5.7f),
            GardenPlants.FlowerPot(Palette.Yellow).At(-1.9f, 0, -6), SleepingCat.Build().At(3.4f, 0.6f, -6.2f, yaw: 10),
            new SceneObject("Light") { Components = { new Light { color = Palette.LampLight.color, range = 11, intensity = 0.5f } } }
                .At(0, 3.6f, -1),
        },
    };

    /// <summary>Turns under the ceiling without hurry.</summary>
    static SceneObject Fan()
    {
        var blade = Shapes.Block(0.26f, 0.02f, 1.1f, 0.01f).Turned(roll: 12).Moved(0, -0.5f, 0.75f).Tinted(Palette.Wood);
        // Its forward axis, about which it turns, points up.
        return new SceneObject("Fan")
        {
            Children =
            {
                new SceneObject("Blades")
                {
            Transform = { LocalEulerAngles = new(-90, 0, 0) },
            Components =
            {
                new MeshRenderer
                {
                    mesh = Shapes.Combine(blade.Ring(5), Post(Palette.Gold, 0.03f, 0.5f, 0, -0.5f), Post(Palette.Gold, 0.14f, 0.14f, 0, -0.6f, sides: 12))
                        .Turned(pitch: 90),
                },
                new Rotor { degreesPerSecond = 70 },
            },
                },
            },
        };
    }

    static SceneObject Globe() => new("Lamp")
    {
        Components =
        {
            new MeshRenderer
            {
                mesh = Shapes.Combine(Shapes.Sphere(0.24f, 14).Moved(0, 3.5f, 0), Post(Palette.Gold, 0.012f, 1, 0, 3.7f, sides: 4)),
                material = Palette.LampLight, isStatic = true, castsShadow = false,
            },
        },
    };
}

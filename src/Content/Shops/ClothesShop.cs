/*
 * Builds the outdoor corner of the clothes shop and sets it on its place in the city. Build lays
 * out carpet, stand, mirror, rails and lamp in a frame whose z grows towards the street, and gives
 * the root the trigger, the shopping zone and the obstacle for walkers. The mirror comes in two
 * layers: Glass makes the framed plain panes, and Pane gives the outlines in which Mirrors.Build
 * shows reflections. Both take their measures from the same constants and have to agree.
 */
using Content.City.Ground;
using Content.City.Plan;
using Content.Things;
using Content.Wardrobe;
using Content.Wrestler;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Shops;

/// <summary>Before the door of Thread and Needle: a mirror in lights, a stand to turn on, and
/// clothes on rails. The street is at z.</summary>
static class ClothesShop
{
    /// <summary>Of the mirrors, in metres.</summary>
    const float GlassWidth = 1.3f, WingWidth = 0.62f, GlassHeight = 2.2f, Border = 0.07f;

    /// <summary>Metres from which on nobody looks for himself in them.</summary>
    const float Sight = 12;

    static readonly Color metal = Palette.Gold, cloth = Palette.Rose.Darker(0.35f);

    /// <summary>
    /// The trigger covers z 0.1 to 3.7, the obstacle z 0 to 4.8, so walkers keep 1.1 m more
    /// distance than the shop needs to notice the hero. The upper carpet is 4 mm higher than the
    /// lower, which leaves a darker border and keeps the two faces apart.
    /// </summary>
    public static SceneObject Build()
    {
        var place = CityLayout.Place(PlaceKind.ClothesShop);
        // Made before the root, since the zone needs the DressStand inside it and the same object
        // becomes a child.
        var stand = Podium.Build().At(0, 0, 1.05f);
        return new SceneObject(place.Name)
        {
            Layer = Layers.IgnoreRaycast,
            Components =
            {
                new BoxCollider { center = new(0, 1.2f, 1.9f), size = new(4.4f, 2.4f, 3.6f), isTrigger = true },
                new ClothesShoppingZone { dressStand = stand.FindBelow<DressStand>() },
                // Walkers go around, behind the eye that looks at the hero: nobody steps before the mirror.
                new NavigationObstacle { carves = true, center = new(0, 0.5f, 2.4f), size = new(4.4f, 1, 4.8f) },
            },
            Children =
            {
                Flat("Carpet",
                    Shapes.Combine(Box(cloth, 4.4f, 0.02f, 3.3f, 0, 0, 1.75f), Box(cloth.Lighter(0.25f), 4.1f, 0.024f, 3, 0, 0, 1.75f))),
                stand, Mirror(), Rail(Palette.Teal, Palette.Yellow, Palette.Chalk, Palette.Brick, Palette.Blue, Palette.Violet)
                    .At(-1.75f, 0, 0.75f, yaw: 12),
                Rail(Palette.Red, Palette.Slate, Palette.Mint, Palette.Orange, Palette.Ink, Palette.Rose).At(1.75f, 0, 0.75f, yaw: -12),
                Premises.Threshold(), PatternSheet.Build().At(-4.5f, 0, 0.03f - place.Free.Y / 2),
                Lights.Lamp("Mirror light", Palette.LampLight.color, 5, 1.2f).At(0, 2.3f, 1.5f),
            },
        }.At(place.Position with { Y = BlockSlab.Height }, place.Yaw);
    }

    /// <summary>Three glasses in one plane, with a bulb every hand's breadth. From afar they are plain.</summary>
    static SceneObject Mirror()
    {
        // Half a middle glass and half a wing make 0.65 + 0.31 = 0.96, so 2 cm remain between the
        // frames.
        const float Wing = 0.98f;
        var glass = new Material { Name = "Mirror", color = Palette.Haze.Lighter(0.35f), gloss = 1 };
        // The second argument is half the size of all three together: 0.98 + 0.31 = 1.29 across
        // and 1.1 up.
        var reflections = Mirrors.Build((640, 540), new(Wing + WingWidth / 2, GlassHeight / 2), Sight,
            Pane(0, GlassWidth), Pane(-Wing, WingWidth), Pane(Wing, WingWidth));
        // Panes are measured from their middle, glasses from their foot, hence the extra half
        // height. At z 0.24 the reflections lie 4 mm before the plain panes, whose faces end at
        // 0.236. The half turn swaps left and right, which does not show as long as both wings are
        // alike.
        return new SceneObject("Mirror").With(Glass(glass, GlassWidth).At(0, 0.12f, 0.2f))
            .With(Glass(glass, WingWidth).At(-Wing, 0.12f, 0.2f)).With(Glass(glass, WingWidth).At(Wing, 0.12f, 0.2f))
            .With(reflections.At(0, 0.12f + GlassHeight / 2, 0.24f, yaw: 180));
    }

    /// <summary>
    /// Corners around the middle of the mirror, from the lower left upwards and round, inside the
    /// border. The middle pane reaches 0.65 - 0.07 = 0.58 to each side and 1.03 up and down, the
    /// same opening that Glass fills.
    /// </summary>
    static Vector2[] Pane(float x, float width)
    {
        var (side, top) = (width / 2 - Border, GlassHeight / 2 - Border);
        return [new(x - side, -top), new(x - side, top), new(x + side, top), new(x + side, -top)];
    }

    static SceneObject Glass(Material glass, float width)
    {
        var bulbs = new List<Mesh>();
        // Seven heights from 0.2 to 2.0, with a bulb on each side.
        for (var y = 0.2f; y < GlassHeight; y += 0.3f)
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
                bulbs.Add(Shapes.Sphere(0.032f, 8).Moved(side * (width - Border) / 2, y, 0.045f).Tinted(Palette.LampLight.color));
        // The row starts 0.2 from the left edge and stops short of the right one; a wing gets two,
        // at -0.11 and 0.09.
        for (var x = -width / 2 + 0.2f; x < width / 2 - 0.1f; x += 0.2f)
            bulbs.Add(Shapes.Sphere(0.032f, 8).Moved(x, GlassHeight - Border / 2, 0.045f).Tinted(Palette.LampLight.color));
        return Solid("Glass", Shapes.Block(width, GlassHeight, 0.06f, 0.02f).Moved(0, GlassHeight / 2, 0).Tinted(metal),
            new(width, GlassHeight, 0.06f))
            .With(new SceneObject("Reflection")
            {
                Components =
                {
                    new MeshRenderer
                    {
                        // Its face is at 0.036 and that of the frame at 0.03, so the pane shows
                        // before the block without a hole in it.
                        mesh = Shapes.Box(width - Border * 2, GlassHeight - Border * 2, 0.01f).Moved(0, GlassHeight / 2, 0.031f),
                        material = glass,
                    }
                },
            }).With(Lights.Shining("Bulbs", Shapes.Combine([.. bulbs])).Trimmed());
    }

    /// <summary>Shirts and dresses on hangers, seen from the side on which one takes them out.</summary>
    static SceneObject Rail(params Color[] colors)
    {
        const float Width = 0.9f, Height = 1.5f;
        var frame = Shapes.Combine(
            Beam(metal, new(-Width / 2, 0, 0), new(-Width / 2, Height, 0), 0.035f),
            Beam(metal, new(Width / 2, 0, 0), new(Width / 2, Height, 0), 0.035f),
            Beam(metal, new(-Width / 2, Height, 0), new(Width / 2, Height, 0), 0.03f),
            Beam(metal, new(-Width / 2, 0.03f, -0.22f), new(-Width / 2, 0.03f, 0.22f), 0.04f),
            Beam(metal, new(Width / 2, 0.03f, -0.22f), new(Width / 2, 0.03f, 0.22f), 0.04f));
        // Every third piece from the second on is long: of six, numbers 1 and 4. The yaw varies
        // between 74 and 88 in a fixed pattern, so they look hung by hand yet the same each time.
        // Spread over 0.8 m, six hang from -0.33 to 0.33. The longest ends 0.45 above the ground.
        var clothes = colors.Select((color, i) => Hanging(color, i % 3 == 1 ? 1 : 0.72f)
            .Turned(yaw: 74 + i * 7 % 16).Moved((i + 0.5f) / colors.Length * (Width - 0.1f) - (Width - 0.1f) / 2, Height - 0.05f, 0));
        return Solid("Rail", Shapes.Combine([frame, .. clothes]), new(Width, Height, 0.4f)).Falling(25, 1500).Trimmed();
    }

    /// <summary>
    /// The origin is at the neck, and the hook reaches 0.06 above it, just over the bar. Sleeves
    /// end at -0.32 and the armpits are at -0.2; the length has to be greater than that, or the
    /// outline crosses itself.
    /// </summary>
    static Mesh Hanging(Color color, float length) => Shapes.Combine(
        Shapes.Extrusion([new(-0.05f, 0), new(0.05f, 0), new(0.2f, -0.07f), new(0.25f, -0.3f), new(0.18f, -0.32f), new(0.17f, -0.2f),
            new(0.19f, -length),
            new(-0.19f, -length), new(-0.17f, -0.2f), new(-0.18f, -0.32f), new(-0.25f, -0.3f), new(-0.2f, -0.07f)], 0.05f).Tinted(color),
        Shapes.Box(0.012f, 0.08f, 0.012f).Moved(0, 0.02f, 0).Tinted(Palette.Iron));
}

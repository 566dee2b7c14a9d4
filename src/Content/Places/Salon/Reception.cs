/*
 * Builds the counter, the shelf of wigs and a radio that plays music, all placed in room
 * coordinates by Build. Counter and shelf are modelled along x with their fronts towards -z and
 * then turned by 90 degrees, so that they face into the room. The flowers are made once and shared
 * with the sofa in Island, and the wigs come from the same list as those on the posters.
 */
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Places.Salon;

/// <summary>A counter with the till beside the door, and behind it the wigs that made the shop famous.</summary>
static class Reception
{
    /// <summary>Where somebody stands who welcomes the customers, looking towards -x.</summary>
    public static readonly Vector3 Behind = new(6.3f, 0, -3.2f);

    /// <summary>In a vase.</summary>
    public static readonly Mesh Flowers = Bunch();

    const float Wall = SalonRoom.Width / 2;

    /// <summary>
    /// From the room outwards come the counter at x 5, the receptionist at 6.3 and the shelf at
    /// 7.76, against the wall at 8. Moving one of them means checking the space left for Behind,
    /// where SalonPeople puts the receptionist.
    /// </summary>
    public static SceneObject Build() => new("Reception")
    {
        Children =
        {
            Solid("Counter", Counter(), new(3, 1.1f, 0.8f)).At(5, 0, -3.2f, yaw: 90),
            Scenery("Wigs", Wigs()).At(Wall - 0.24f, 1.3f, -3.2f, yaw: 90), Radio().At(5, 1.15f, -4.3f, yaw: 70),
        },
    };

    /// <summary>Customers stand at -z.</summary>
    static Mesh Counter()
    {
        // Slats are 0.15 thick and each colour repeats every 0.3, so the second row, shifted by
        // 0.15, exactly fills the gaps of the first: chalk at -1.4, rose at -1.25, chalk at -1.1
        // and so on.
        var slat = Shapes.Cylinder(0.075f, 0.92f, 8).Standing().Moved(-1.4f, 0.08f, -0.34f);
        return Shapes.Combine(
            slat.Tinted(Palette.Chalk).Row(10, 0.3f), slat.Moved(0.15f, 0, 0).Tinted(Palette.Rose).Row(10, 0.3f),
            Box(Palette.Rose.Darker(0.1f), 3, 1, 0.64f),
            Shapes.Block(3.15f, 0.09f, 0.85f, 0.03f).Moved(0, 1.06f, 0).Tinted(Palette.Wood),
            Till().Moved(0.1f, 1.1f, 0), Flowers.Moved(1.2f, 1.1f, 0),
            Post(Palette.Gold, 0.05f, 0.035f, -0.5f, 1.1f, -0.2f, 10, top: 0.015f));
    }

    /// <summary>An old one with keys, which rings.</summary>
    static Mesh Till()
    {
        // One key serves for two rows of six, from x -0.15 to 0.15. They lie on the +z side, where
        // the staff stands, while the display looks towards the customers at -z.
        var key = Box(Palette.Chalk, 0.035f, 0.02f, 0.035f);
        return Shapes.Combine(
            Shapes.Block(0.46f, 0.14f, 0.4f, 0.02f).Standing().Tinted(Palette.Teal),
            Shapes.Block(0.42f, 0.28f, 0.16f, 0.04f).Standing().Moved(0, 0.12f, -0.1f).Tinted(Palette.Teal.Lighter(0.1f)),
            Box(Palette.Ink, 0.26f, 0.07f, 0.01f, 0, 0.28f, -0.18f), Box(Palette.Yellow, 0.18f, 0.03f, 0.012f, 0, 0.3f, -0.181f),
            key.Row(6, 0.06f).Moved(-0.15f, 0.14f, 0.04f), key.Row(6, 0.06f).Moved(-0.15f, 0.14f, 0.11f));
    }

    static Mesh Bunch()
    {
        var stems = new List<Mesh> { Post(Palette.Haze, 0.05f, 0.2f, top: 0.07f, sides: 10) };
        Color[] colors = [Palette.Yellow, Palette.Red, Palette.Orange, Palette.Violet, Palette.Chalk, Palette.Rose,
            Palette.Yellow];
        for (var i = 0; i < colors.Length; i++)
        {
            // Steps of 2.4 radians, about 137.5 degrees, spread the blossoms around the vase
            // without two of them lining up.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            // Heights run 0.36, 0.41, 0.46 and start again. Each stem begins at 0.15, below the
            // vase's rim at 0.2, so its lower end stays hidden.
            var tip = new Vector3(sin * 0.14f, 0.36f + i % 3 * 0.05f, cos * 0.14f);
            stems.Add(Beam(Palette.Leaf, new(0, 0.15f, 0), tip, 0.012f));
            stems.Add(Shapes.Sphere(0.05f, 6).Faceted().Moved(tip.X, tip.Y, tip.Z).Tinted(colors[i]));
        }
        return Shapes.Combine([.. stems]);
    }

    static Mesh Wigs()
    {
        var parts = new List<Mesh>
        {
            Box(Palette.Wood, 3.4f, 0.05f, 0.36f), Box(Palette.Wood, 3.4f, 0.05f, 0.36f, 0, 0.95f),
            Bottles.Row(new Random(8), 18, 3.1f).Moved(0, -0.45f, 0), Box(Palette.Wood, 3.4f, 0.05f, 0.36f, 0, -0.5f),
        };
        var wigs = WildHair.All;
        // Four busts to a board: wig 5 stands second on the upper one, at x -0.425 and height 0.27
        // + 0.95 = 1.22. The 0.27 is the bust's foot, 0.22 below its joint, plus the board's
        // thickness of 0.05. There are boards for eight wigs; a ninth would need another.
        for (var i = 0; i < wigs.Length; i++)
            parts.Add(Shapes.Combine(Bust, wigs[i]).Turned(yaw: 180 + (i - 2) * 8)
                .Moved((i % 4 - 1.5f) * 0.85f, 0.27f + i / 4 * 0.95f, 0));
        return Shapes.Combine([.. parts]);
    }

    /// <summary>A head without a face, its joint at height 0.</summary>
    static Mesh Bust => Shapes.Combine(
        Shapes.Sphere(0.12f, 12).Scaled(0.78f, 1.1f, 0.88f).Moved(0, 0.1f, 0),
        Post(Color.White, 0.05f, 0.16f, 0, -0.14f, -0.01f, 10),
        Post(Color.White, 0.1f, 0.08f, 0, -0.22f, -0.01f, 12, top: 0.05f)).Tinted(Palette.Chalk);

    static SceneObject Radio() => Scenery("Radio", Shapes.Combine(
            Shapes.Block(0.36f, 0.2f, 0.14f, 0.04f).Standing().Tinted(Palette.Orange),
            Shapes.Cylinder(0.065f, 0.02f, 14).Turned(pitch: 90).Moved(-0.08f, 0.1f, -0.07f).Tinted(Palette.Chalk),
            Box(Palette.Chalk, 0.1f, 0.04f, 0.02f, 0.09f, 0.11f, -0.065f),
            Beam(Palette.Steel, new(0.14f, 0.19f, 0), new(0.26f, 0.48f, 0), 0.008f)))
        .With(new AudioSource
        {
            clip = Resources.Load<AudioClip>("Music/02"), loop = true, ignoresListenerVolume = true,
            spatialBlend = 0.8f, minDistance = 2.5f, maxDistance = 40,
        })
        .With(new MusicVolumeAudioSource()).With(new MenuMusic());
}

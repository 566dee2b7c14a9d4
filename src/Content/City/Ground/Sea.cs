/*
 * Builds the sea south of the beach: a coloured surface, a trigger box for the water itself, a
 * thin one on top of it, two undersides and the surf. Build first finds the waterline and passes
 * it on, because nearly all the parts are measured from it, with the sea running towards smaller
 * z. The surface and the underside seen from the tunnel both leave out the gap where the tunnel
 * stands, so a change to that gap must suit both. The layers seen from below hang a few
 * centimetres under sea level, each at its own height, which keeps them from coinciding with the
 * surface.
 */
using App.Scenery;
using Content.City.Landmarks;
using Content.City.Plan;
using Content.Effects;

namespace Content.City.Ground;

/// <summary>Light where it is shallow, with foam along the beach.</summary>
static class Sea
{
    /// <summary>
    /// Reach is both how far the sea goes out from the waterline and how far it sticks out past the
    /// city to west and east. It is also the distance of the last band, so the mesh ends where the
    /// trigger box does.
    /// </summary>
    const float Reach = 1500, Depth = 20;

    /// <summary>Metres from the waterline, and the colour there.</summary>
    static readonly (float Distance, Color Color)[] bands =
    [
        (-2, Palette.Chalk), (0.5f, Palette.Chalk), (3, Palette.Sea.Lighter(0.45f)), (18, Palette.Sea.Lighter(0.25f)),
        (60, Palette.Sea), (200, Palette.Sea.Darker(0.12f)), (600, Palette.Sea.Darker(0.2f)), (Reach, Palette.Sea.Darker(0.2f)),
    ];

    static readonly Material water = new() { Name = "Sea", gloss = 0.8f, texture = SeaPicture.Texture };

    public static SceneObject Build()
    {
        var (border, line) = (CityPlan.Border, Waterline());
        // The overhang counts once on the west side for the start, but twice for the width.
        var (from, width) = (border.West - Reach, border.Width + 2 * Reach);
        return new("Sea")
        {
            Layer = Layers.Water, Tag = Tags.Water,
            Components =
            {
                new Water(),
                new WaterSplashesDetector
                {
                    WaterSplashEffect = Resources.Load<SceneObject>("Effects/SeaSplash")!.Find<GameplayEffect>(),
                },
                new MeshRenderer { mesh = Surface(from, from + width, line), material = water, castsShadow = false },
                new DriftingPicture { perSecond = new(0.013f, 0.021f) },
                new BoxCollider
                {
                    isTrigger = true, center = new(from + width / 2, CityPlan.SeaLevel - Depth / 2, line - Reach / 2),
                    size = new(width, Depth, Reach),
                },
            },
            Children =
            {
                Top(new(from + width / 2, CityPlan.SeaLevel, line - Reach / 2), width, Reach),
                Underside(from, from + width, line), Ceiling(), Breakers(line),
            },
        };
    }

    static SceneObject Breakers(float line) => new("Breakers")
    {
        Transform = { LocalPosition = new(0, CityPlan.SeaLevel, line) },
        Components =
        {
            new AudioSource
            {
                // Fully spatial, so the surf is heard from this one place at x 0 on the waterline
                // rather than evenly along the beach.
                clip = Resources.Load<AudioClip>("Sounds/City/Surf"), volume = 0.4f, loop = true, playOnEnable = true, spatialBlend = 1,
                minDistance = 18, maxDistance = 140,
            },
            new Surf(),
        },
    };

    /// <summary>What shots and ropes meet.</summary>
    public static SceneObject Top(Vector3 center, float width, float depth) => new("Surface")
    {
        Layer = Layers.Water, Tag = Tags.WaterSplash,
        Components =
        {
            new BoxCollider { isTrigger = true, center = center, size = new(width, 0.04f, depth) },
        },
    };

    /// <summary>Brightest above the eye, where the sky shines through; from the side one sees only the deep mirrored in it.</summary>
    static SceneObject Ceiling()
    {
        // Every ring gets one vertex more than this, as the last one repeats the place of the
        // first to close the circle.
        const int Sides = 24;
        // The picture of the waves darkens it a little.
        var distance = Underwater.Distance * new Color(1.12f, 1.12f, 1.12f);
        // Metres aside for each metre of depth.
        (float Aside, Color Light)[] rings =
        [
            (0, Palette.Sea.Lighter(0.75f)), (0.5f, Palette.Sea.Lighter(0.62f)), (1.1f, Palette.Sea.Lighter(0.4f)),
            (2, Palette.Sea.Lighter(0.15f)), (4, Palette.Sea.Darker(0.04f)), (9, distance), (4000, distance),
        ];
        var light = new MeshBuilder();
        for (var ring = 0; ring < rings.Length; ring++)
            for (var side = 0; side <= Sides; side++)
            {
                var (sin, cos) = MathF.SinCos(side * MathF.Tau / Sides);
                var place = new Vector2(sin, cos) * rings[ring].Aside;
                light.Color = rings[ring].Light;
                var corner = light.Vertex(new(place.X, 0, place.Y), -Vector3.UnitY, place);
                // A ring has 25 vertices, so corner - 25 is the same side on the ring before, and
                // corner - 26 its neighbour. The first ring and the first side have nothing before
                // them to join on to. Since ring 0 is a single point, one of the two faces next to
                // it has no area.
                if (ring > 0 && side > 0)
                    light.Face(corner - Sides - 2, corner - Sides - 1, corner).Face(corner - Sides - 2, corner, corner - 1);
            }
        return new("Ceiling")
        {
            Layer = Layers.Water,
            Components =
            {
                new MeshRenderer
                {
                    mesh = light.Build("Ceiling"), castsShadow = false,
                    material = new Material
                    {
                        Name = "Surface from below", texture = SeaPicture.Texture, glow = 1, haze = false, doubleSided = true,
                    },
                },
                new SeaCeiling { surface = CityPlan.SeaLevel - 0.08f, pictureWidth = SeaPicture.Width },
            },
        };
    }

    /// <summary>A bright ceiling for those in the tunnel.</summary>
    static SceneObject Underside(float west, float east, float line)
    {
        var light = new MeshBuilder { Color = Palette.Sea.Lighter(0.45f) };
        // Three covers: west of the gap and east of it up to the waterline, and between them only
        // as far as the gap's southern edge, so that nothing hangs inside the tunnel.
        var gap = SeaTunnel.Gap;
        Cover(west, gap.West, line);
        Cover(gap.West, gap.East, gap.South);
        Cover(gap.East, east, line);
        return new("Underside")
        {
            Layer = Layers.Water, Transform = { LocalPosition = new(0, CityPlan.SeaLevel - 0.03f, 0) },
            Components =
            {
                new MeshRenderer { mesh = light.Build("Underside"), material = new Material { glow = 0.9f }, castsShadow = false }
            },
        };

        void Cover(float from, float to, float north) =>
            light.Quad(new(from, 0, line - Reach), new(to, 0, line - Reach), new(to, 0, north), new(from, 0, north));
    }

    /// <summary>Where the beach goes under.</summary>
    static float Waterline()
    {
        // Height is tested along one line only, south from the middle of the first surrounding
        // ground, and the whole sea gets a straight edge from it.
        var (x, z) = (CityPlan.Surroundings[0].Ground.Center.X, CityPlan.Surroundings[0].Ground.South);
        // Goes out in steps of half a metre, so the result is the first place at or below sea
        // level, up to 0.5 past the true edge. The ground has to sink that far somewhere, or the
        // loop doesn't end.
        while (Outskirts.HeightAt(x, z) > CityPlan.SeaLevel)
            z -= 0.5f;
        return z;
    }

    /// <summary>Closed but for the gap in which the tunnel stands.</summary>
    static Mesh Surface(float west, float east, float line)
    {
        const int Columns = 24;
        var gap = SeaTunnel.Gap;
        // The gap's far edge, turned into metres from the waterline to compare with the bands.
        var gapEnd = line - gap.South;
        // The edges of the gap become columns of their own, and its end a row, so that the hole
        // follows the lines of the mesh exactly. That makes 27 columns and 9 rows.
        float[] xs = [.. Enumerable.Range(0, Columns + 1).Select(column => Maths.Lerp(west, east, (float)column / Columns))
            .Concat([gap.West, gap.East]).Order()];
        (float Distance, Color Color)[] rows = [.. bands.Append((gapEnd, ColorAt(gapEnd))).OrderBy(row => row.Item1)];
        var builder = new MeshBuilder();
        foreach (var (distance, color) in rows)
            foreach (var x in xs)
            {
                builder.Color = color;
                // Rows start at -2, which draws the foam a little way up the beach. The picture is
                // laid out in metres from the waterline, so it keeps its scale however far apart
                // the rows are.
                builder.Vertex(new(x, CityPlan.SeaLevel, line - distance), Vector3.UnitY, new Vector2(x, -distance) / SeaPicture.Width);
            }
        for (var row = 1; row < rows.Length; row++)
            for (var column = 0; column < xs.Length - 1; column++)
            {
                // Comparing floats for equality works here because gap.West went into the list
                // unchanged. Just the column that starts there is skipped, so no regular column
                // may fall between the two edges of the gap.
                if (xs[column] == gap.West && rows[row].Distance <= gapEnd)
                    continue;
                // Vertices were added row by row, so a step of xs.Length leads to the same column
                // one row further out.
                var (near, far) = ((row - 1) * xs.Length + column, row * xs.Length + column);
                builder.Face(far, near, near + 1).Face(far, near + 1, far + 1);
            }
        return builder.Build("Sea");
    }

    /// <param name="distance">Metres from the waterline.</param>
    static Color ColorAt(float distance)
    {
        // The distance must be at least -2 and less than Reach. Below that there is no band before
        // the one found, and beyond it none is found at all; either way the index is out of range.
        var next = Array.FindIndex(bands, band => band.Distance > distance);
        var (near, far) = (bands[next - 1], bands[next]);
        // At 39 metres, between the bands at 18 and 60, this is 21 / 42, an even mix of their
        // colours.
        return Color.Lerp(near.Color, far.Color, (distance - near.Distance) / (far.Distance - near.Distance));
    }
}

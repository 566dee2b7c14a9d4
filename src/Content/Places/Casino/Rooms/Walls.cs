/*
 * Builds the walls, columns and window storey of the casino from merged meshes. Wall, Column and
 * Clerestory each sort their pieces by look into a plain, a gilded and a glowing mesh, and
 * Unshaded turns these into one object with a renderer for each. Walls and columns add a collider;
 * the clerestory, high above the floor, has none.
 */
using static Content.Things.Crafting;
using static Content.Things.Lights;
using static Content.Things.Placing;

namespace Content.Places.Casino.Rooms;

/// <summary>Everything upright.</summary>
static class Walls
{
    const float NaveHeight = Shell.NaveHeight, AisleHeight = Shell.AisleHeight;

    /// <summary>The light comes from above the ceiling, so nothing of the house itself may stand in its way.</summary>
    public static SceneObject Unshaded(string name, Mesh mesh, Mesh? gold = null, Mesh? lit = null)
    {
        // The plain mesh is required; a null gold or lit mesh just adds no renderer.
        var part = Flat(name, mesh);
        if (gold is not null)
            part.Components.Add(Decor.Gilded(gold));
        if (lit is not null)
            part.Components.Add(Lit(lit));
        return part;
    }

    /// <summary>Looks towards -z, in bays of panels with a slim lamp on every pilaster.</summary>
    public static SceneObject Wall(string name, float length, float height)
    {
        // Fits whole bays of about 3.5 into the length: 20 gives 5.7, so 6 bays with a step of
        // 3.33. The length must be above 1.75, or the count rounds to zero and the step becomes
        // infinite.
        var bays = (int)MathF.Round(length / 3.5f);
        var step = length / bays;
        var (wall, gold, lit) = (new List<Mesh>(), new List<Mesh>(), new List<Mesh>());
        wall.Add(Shapes.Box(length, height, 0.3f).Standing().Graded(Palette.Teal.Darker(0.62f), Palette.Teal.Darker(0.4f))
            .Moved(0, 0, 0.15f));
        wall.Add(Box(Decor.Walnut, length, 1.15f, 0.12f, 0, 0, -0.04f));
        gold.Add(Box(Color.White, length, 0.07f, 0.16f, 0, 1.15f, -0.05f));
        gold.Add(Box(Color.White, length, 0.12f, 0.2f, 0, height - 0.3f, -0.05f));
        // Runs one past the last bay, because a wall of 6 bays has 7 pilasters; the break below
        // keeps the last one from getting a panel beyond the wall's end.
        for (var bay = 0; bay <= bays; bay++)
        {
            var x = bay * step - length / 2;
            wall.Add(Box(Decor.Ivory.Darker(0.1f), 0.5f, height, 0.16f, x, 0, -0.06f));
            gold.Add(Box(Color.White, 0.56f, 0.3f, 0.2f, x, 0, -0.07f));
            gold.Add(Box(Color.White, 0.2f, 0.12f, 0.2f, x, 2.15f, -0.18f));
            lit.Add(Shapes.Cylinder(0.05f, 0.9f, 6, 0.13f).Standing().Moved(x, 2.27f, -0.2f)
                .Graded(Palette.Orange, Palette.LampLight.color));
            if (bay == bays)
                break;
            // Taking 1.1 off the step leaves 0.3 free between the panel and the 0.5 wide pilaster
            // on either side. The frame above it is 2.2 lower than the wall, so height has to
            // exceed that.
            var (middle, wide) = (x + step / 2, step - 1.1f);
            wall.Add(Box(Decor.Walnut.Lighter(0.1f), wide, 0.75f, 0.04f, middle, 0.2f, -0.12f));
            gold.Add(Frame(wide, height - 2.2f).Moved(middle, 1.5f, -0.02f));
        }
        // The collider takes NaveHeight whatever the wall's own height, and reaches 1 past either
        // end, so that corners stay closed.
        return Unshaded(name, Shapes.Combine([.. wall]), Shapes.Combine([.. gold]), Shapes.Combine([.. lit]))
            .With(new BoxCollider { center = new(0, NaveHeight / 2, 0.45f), size = new(length + 2, NaveHeight, 1.2f) });
    }

    /// <summary>A thin moulding.</summary>
    static Mesh Frame(float width, float height) => Shapes.Combine(
        Box(Color.White, width, 0.035f, 0.05f), Box(Color.White, width, 0.035f, 0.05f, 0, height),
        Box(Color.White, 0.035f, height, 0.05f, -width / 2), Box(Color.White, 0.035f, height, 0.05f, width / 2));

    /// <summary>
    /// The parts overlap on purpose: the shaft ends at 0.5 inside the gold ring, which reaches from
    /// 0.42 to 0.54, and its top sits 0.08 inside the capital. The capsule is longer than the
    /// column by twice its radius, which puts the round ends below the floor and above the top.
    /// </summary>
    public static SceneObject Column() => Unshaded("Column",
            Shapes.Combine(
                Shapes.Lathe([new(0.42f, AisleHeight - 0.5f), new(0.46f, 0.5f)], 12, sharpest: 0)
                    .Graded(Decor.Ivory.Darker(0.12f), Decor.Ivory),
                Post(Decor.Walnut, 0.62f, 0.42f, sides: 12)),
            Shapes.Combine(
                Post(Color.White, 0.54f, 0.12f, 0, 0.42f, sides: 12),
                Shapes.Lathe([new(0.85f, AisleHeight), new(0.85f, AisleHeight - 0.1f), new(0.7f, AisleHeight - 0.14f),
                    new(0.66f, AisleHeight - 0.3f), new(0.54f, AisleHeight - 0.34f), new(0.5f, AisleHeight - 0.55f),
                    new(0.42f, AisleHeight - 0.58f)], 12, sharpest: 0)),
            Shapes.Combine(Shapes.Lathe([new(0.47f, 3.45f), new(0.52f, 3.35f), new(0.52f, 2.75f), new(0.47f, 2.65f)], 12)
                .Graded(Palette.Orange.Lighter(0.25f), Palette.LampLight.color)))
        .With(new CapsuleCollider { center = new(0, AisleHeight / 2, 0), radius = 0.5f, height = AisleHeight + 1 });

    /// <summary>Above the columns: tall windows of coloured glass. Looks towards -z, like every wall.</summary>
    public static SceneObject Clerestory()
    {
        // Local y 0 is the top of the columns, so the caller has to lift the result to
        // AisleHeight.
        const float Height = NaveHeight - AisleHeight;
        const int Windows = 5;
        var glass = new MeshBuilder();
        var gold = new List<Mesh>
        {
            Box(Color.White, Shell.Length, 0.18f, 0.9f, 0, -0.05f), Box(Color.White, Shell.Length, 0.12f, 0.6f, 0, 0.22f),
            Box(Color.White, Shell.Length, 0.14f, 0.5f, 0, Height - 0.3f),
        };
        for (var window = 0; window < Windows; window++)
        {
            // Centres the row on x 0: five windows stand at -2 to 2 column steps.
            var x = (window - (Windows - 1) / 2f) * Shell.ColumnStep;
            gold.Add(Frame(4.9f, 2.9f).Moved(x, 0.75f, -0.24f));
            for (var pane = -3; pane <= 3; pane++)
            {
                // The middle pane reaches 3.45 and each step outwards takes off 0.3, down to 2.55
                // at the sides, which gives a stepped arch. With 0.62 between centres and a width
                // of 0.54, the lead lines are 0.08 wide.
                var (low, high) = (0.9f, 3.45f - MathF.Abs(pane) * 0.3f);
                glass.Add(Shapes.Box(0.54f, high - low, 0.04f).Standing()
                    .Graded(Palette.Orange.Darker(0.1f), Palette.Butter).Moved(x + pane * 0.62f, low, -0.22f));
            }
        }
        return Unshaded("Clerestory",
            Shapes.Box(Shell.Length, Height, 0.4f).Standing().Graded(Decor.Ivory.Darker(0.1f), Decor.Ivory),
            Shapes.Combine([.. gold]), glass.Build("Windows"));
    }
}

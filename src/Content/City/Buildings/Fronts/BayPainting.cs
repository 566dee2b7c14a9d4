/*
 * Paints the pictures for single bays on a brush of 4 by 4 metres, with y = 0 at the pavement.
 * Each painter begins with a ground that covers the whole bay, by Woodwork, Stones, Smooth or a
 * plain fill, and puts doors and windows on top. The order of strokes is what gives depth: things
 * behind a pane come before its reflection, bars and frames after it. The painters keep no state
 * and share only a few colours.
 */
using Content.Painting;

namespace Content.City.Buildings.Fronts;

/// <summary>Pieces of ground floors, 4 m wide and high. The band from 3 m up is left plain for signs.</summary>
static class BayPainting
{
    /// <summary>
    /// Lets three quarters of the wall show through. It goes under a window frame and looks out a
    /// little at the edges as its shadow.
    /// </summary>
    static readonly Color shade = Palette.Ink with { A = 0.25f };
    static readonly Color indoors = Palette.Slate.Darker(0.2f), sky = Palette.Haze.Darker(0.15f);
    static readonly Color warm = Palette.Butter.Darker(0.15f);

    public static void ShopWindow(Brush brush, Color panel, Action<Brush> goods)
    {
        Woodwork(brush, panel);
        brush.Shaded(0.3f, 0.65f, 3.4f, 2.25f, warm.Darker(0.35f), warm.Darker(0.05f)).LetLightThrough(0.3f, 0.65f, 3.4f, 2.25f)
            .Box(0.3f, 0.65f, 3.4f, 0.12f, Palette.Wood.Lighter(0.2f));
        // Between the lit background and the reflection, so the goods seem to stand behind the
        // glass. They should stay within 0.3 to 3.7 m across and 0.65 to 2.9 m up, or they would
        // cover the woodwork.
        goods(brush);
        Reflection(brush, 0.3f, 0.65f, 3.4f, 2.25f);
        // The bars come last, in front of the reflection. The upright is centred: 1.97 + 0.03 = 2.
        brush.Box(1.97f, 0.65f, 0.06f, 2.25f, panel.Lighter(0.15f)).Box(0.3f, 2.35f, 3.4f, 0.05f, panel.Lighter(0.15f));
    }

    public static void ShopDoor(Brush brush, Color panel)
    {
        Woodwork(brush, panel);
        // Two panes, from 0.3 to 1.25 m and from 2.75 to 3.7 m. The light is let through across
        // the doorway too, and the door is then painted over the middle.
        brush.Shaded(0.3f, 0.65f, 0.95f, 2.25f, indoors, warm.Darker(0.2f))
            .Shaded(2.75f, 0.65f, 0.95f, 2.25f, indoors, warm.Darker(0.2f)).LetLightThrough(0.3f, 0.65f, 3.4f, 2.25f)
            .Box(1.38f, 0, 1.24f, 2.9f, panel.Darker(0.35f)).Box(1.45f, 0.05f, 1.1f, 2.3f, panel.Lighter(0.2f))
            .Glass(1.6f, 0.6f, 0.8f, 1.6f, indoors, warm).Glass(1.45f, 2.42f, 1.1f, 0.42f, indoors, sky)
            .Box(2.42f, 1, 0.05f, 0.35f, Palette.Gold).Box(1.75f, 1.5f, 0.5f, 0.28f, Palette.Chalk)
            .Box(1.82f, 1.6f, 0.36f, 0.07f, panel);
        Reflection(brush, 0.3f, 0.65f, 0.95f, 2.25f);
        Reflection(brush, 2.75f, 0.65f, 0.95f, 2.25f);
    }

    /// <summary>The ground floor of someone who lives there.</summary>
    public static void HouseWindow(Brush brush, Color stone)
    {
        Stones(brush, stone);
        // The shadow must come before the frame, which covers all but a narrow rim of it.
        brush.Box(1.18f, 0.98f, 1.66f, 1.9f, shade).Box(1.2f, 1.05f, 1.6f, 1.85f, Palette.Chalk)
            .Glass(1.32f, 1.17f, 1.36f, 1.6f, Palette.Slate, sky)
            .Box(1.97f, 1.1f, 0.06f, 1.7f, Palette.Chalk).Box(1.3f, 2.2f, 1.4f, 0.05f, Palette.Chalk)
            .Box(1.08f, 0.95f, 1.84f, 0.12f, stone.Lighter(0.4f));
        // Seven bars from 1.36 to about 2.6 m, within the pane and over its lower part only.
        for (var bar = 0; bar < 7; bar++)
            brush.Box(1.36f + bar * 0.2f, 1.1f, 0.035f, 0.7f, Palette.Ink);
    }

    public static void HouseDoor(Brush brush, Color stone, Color wood)
    {
        Stones(brush, stone);
        brush.Box(1.1f, 0, 1.8f, 3.05f, Palette.Chalk).Box(1.28f, 0, 1.44f, 2.9f, wood.Darker(0.4f))
            .Box(1.34f, 0.04f, 1.32f, 2.25f, wood)
            .Glass(1.34f, 2.38f, 1.32f, 0.46f, Palette.Slate, sky);
        // Two columns of panels in two rows. Each is a dark box with a lighter one 0.05 m inside
        // it on all sides, hence the 0.37 out of 0.47 and the height less 0.1.
        foreach (var (x, y, height) in (ReadOnlySpan<(float, float, float)>)[(1.45f, 0.25f, 0.7f), (2.08f, 0.25f, 0.7f),
            (1.45f, 1.15f, 0.95f), (2.08f, 1.15f, 0.95f)])
            brush.Box(x, y, 0.47f, height, wood.Darker(0.2f))
                .Box(x + 0.05f, y + 0.05f, 0.37f, height - 0.1f, wood.Lighter(0.12f));
        // The knob fits into the gap between the four panels, which is 0.16 m wide and 0.2 m high.
        // The step comes last and covers the foot of the door.
        brush.Disc(1.98f, 1.05f, 0.05f, Palette.Gold).Box(0.6f, 1.4f, 0.3f, 0.4f, Palette.Gold.Darker(0.1f))
            .Box(0.9f, 0, 2.2f, 0.14f, stone.Lighter(0.4f));
    }

    /// <summary>A closed gate to the court.</summary>
    public static void Archway(Brush brush, Color stone, Color wood)
    {
        Stones(brush, stone);
        // An arch is an oval with a box over its lower half, both equally wide: 2 * 1.4 = 2.8 m.
        // The wooden one is 0.2 m smaller at the sides and the top, which leaves a border of
        // stone.
        brush.Oval(2, 1.9f, 1.4f, 1.2f, stone.Lighter(0.4f)).Box(0.6f, 0, 2.8f, 1.9f, stone.Lighter(0.4f))
            .Oval(2, 1.9f, 1.2f, 1, wood.Darker(0.35f)).Box(0.8f, 0, 2.4f, 1.9f, wood);
        // The joints are higher than the box of 1.9 m, so they run on into the arch.
        for (var board = 0; board < 8; board++)
            brush.Box(0.8f + board * 0.3f, 0, 0.03f, 2.1f, wood.Darker(0.35f));
        brush.Box(0.8f, 0.5f, 2.4f, 0.1f, Palette.Ink).Box(0.8f, 1.7f, 2.4f, 0.1f, Palette.Ink)
            .Box(1.97f, 0, 0.06f, 2.7f, Palette.Ink);
    }

    /// <summary>Wide windows with curtains and something green before them.</summary>
    public static void FlatWindow(Brush brush, Color wall)
    {
        Smooth(brush, wall);
        brush.Box(0.55f, 1.02f, 2.95f, 1.8f, shade).Box(0.55f, 1.1f, 2.9f, 1.75f, Palette.Iron)
            .Glass(0.65f, 1.2f, 1.3f, 1.55f, Palette.Slate, sky)
            .Glass(2.05f, 1.2f, 1.3f, 1.55f, Palette.Slate, sky)
            .Box(0.65f, 1.2f, 0.45f, 1.55f, Palette.Chalk with { A = 0.85f })
            .Box(2.9f, 1.2f, 0.45f, 1.55f, Palette.Chalk with { A = 0.85f });
        // Painted last, in front of the wall. The remainder gives half heights of 0.42, 0.58 and
        // 0.5 m in turn, so the tops stay below the window at 1.1 m.
        for (var bush = 0; bush < 9; bush++)
            brush.Oval(0.25f + bush * 0.44f, 0.2f, 0.33f, 0.42f + bush * 5 % 3 * 0.08f,
                bush % 2 == 0 ? Palette.Leaf : Palette.Pine);
    }

    public static void Entrance(Brush brush, Color wall)
    {
        Smooth(brush, wall);
        // One iron box serves as the whole frame: the panes laid on it leave strips of 0.1 m at
        // the edges and between the doors.
        brush.Box(0.7f, 0, 2.6f, 2.95f, Palette.Iron).Glass(0.8f, 0.05f, 1.15f, 2.4f, indoors, warm)
            .Glass(2.05f, 0.05f, 1.15f, 2.4f, indoors, warm)
            .Glass(0.8f, 2.52f, 2.4f, 0.36f, indoors, sky).Box(1.78f, 0.9f, 0.06f, 0.7f, Palette.Steel)
            .Box(2.16f, 0.9f, 0.06f, 0.7f, Palette.Steel)
            .Box(3.5f, 1.2f, 0.3f, 0.5f, Palette.Steel);
        // Five bells, 0.09 m apart, end at 1.66 m and so fit on the plate, which ends at 1.7 m.
        for (var bell = 0; bell < 5; bell++)
            brush.Box(3.55f, 1.25f + bell * 0.09f, 0.2f, 0.05f, Palette.Chalk);
    }

    public static void LobbyGlass(Brush brush, bool hasDoor)
    {
        brush.Fill(Palette.Slate).Shaded(0.1f, 0.2f, 3.8f, 3.5f, warm.Darker(0.45f), warm.Darker(0.1f))
            .LetLightThrough(0.1f, 0.2f, 3.8f, 3.5f, share: 0.75f)
            .Box(0.1f, 0.2f, 3.8f, 0.35f, Palette.Stone);
        // The cords hang from the upper edge of the glass at 3.7 m. Each lamp is centred on its
        // cord and covers the lower end.
        for (var lamp = 0; lamp < 3; lamp++)
            brush.Box(0.79f + lamp * 1.2f, 3.1f, 0.02f, 0.6f, Palette.Ink)
                .Lamp(0.8f + lamp * 1.2f, 3, 0.17f);
        // The furniture comes before the reflections and so stands inside, while the door further
        // down comes after them and stands in front.
        if (!hasDoor)
            brush.Box(0.5f, 0.5f, 1.5f, 0.75f, Palette.Wood).Box(0.4f, 1.2f, 1.7f, 0.1f, Palette.Chalk)
                .Box(2.6f, 0.5f, 0.7f, 0.5f, Palette.Chalk)
                .Oval(2.95f, 1.5f, 0.5f, 0.6f, Palette.Leaf).Oval(2.7f, 1.2f, 0.3f, 0.4f, Palette.Pine)
                .Box(0.7f, 1.8f, 1.1f, 0.8f, Palette.Teal.Lighter(0.2f));
        Reflection(brush, 0.1f, 0.2f, 1.9f, 3.5f);
        Reflection(brush, 2, 0.2f, 1.9f, 3.5f);
        // Covers the seam at 2 m where the two reflections meet.
        brush.Box(1.96f, 0.2f, 0.08f, 3.5f, Palette.Slate).Box(0, 3.7f, 4, 0.3f, Palette.Steel);
        if (hasDoor)
            brush.Box(0.55f, 0, 2.9f, 2.7f, Palette.Gold.Darker(0.1f)).Glass(0.67f, 0.04f, 1.28f, 2.5f, indoors, warm)
                .Glass(2.05f, 0.04f, 1.28f, 2.5f, indoors, warm)
                .Box(1.75f, 0.8f, 0.07f, 0.9f, Palette.Gold).Box(2.18f, 0.8f, 0.07f, 0.9f, Palette.Gold);
    }

    public static void RollingGate(Brush brush, Color wall, Color gate)
    {
        brush.Fill(wall).Box(0.3f, 0, 3.4f, 3.35f, Palette.Concrete).Box(0.5f, 0, 3, 3.15f, gate);
        // 14 slats of 0.225 m make exactly the 3.15 m of the gate, so a new height needs a new
        // count or step.
        for (var slat = 0; slat < 14; slat++)
            brush.Box(0.5f, slat * 0.225f, 3, 0.05f, gate.Darker(0.22f));
        brush.Box(0.5f, 0, 3, 0.16f, Palette.Yellow);
        // Six slanting stripes, one for each half metre of the gate. The last ends at 3.4 m, still
        // inside the edge at 3.5 m.
        for (var stripe = 0; stripe < 6; stripe++)
            brush.Shape(Palette.Ink, new(0.5f + stripe * 0.5f, 0), new(0.75f + stripe * 0.5f, 0),
                new(0.9f + stripe * 0.5f, 0.16f), new(0.65f + stripe * 0.5f, 0.16f));
    }

    public static void YardDoor(Brush brush, Color wall)
    {
        brush.Fill(wall).Box(0.5f, 0, 1.3f, 2.4f, Palette.Concrete).Box(0.6f, 0, 1.1f, 2.3f, Palette.Teal.Darker(0.3f))
            .Box(1.5f, 1, 0.1f, 0.2f, Palette.Steel)
            .Glass(0.85f, 1.4f, 0.6f, 0.6f, indoors, sky).Box(2.2f, 1.3f, 1.4f, 1.2f, Palette.Concrete)
            .Glass(2.28f, 1.38f, 1.24f, 1.04f, Palette.Slate, sky)
            .Lamp(1.15f, 2.75f, 0.14f);
    }

    /// <summary>A golden door between bars of coloured light.</summary>
    public static void NightDoor(Brush brush)
    {
        brush.Fill(Palette.Ink);
        Color[] lights = [Palette.Violet.Lighter(0.3f), Palette.Rose, Palette.Orange.Lighter(0.2f), Palette.Teal.Lighter(0.4f)];
        // The remainder scatters the heights between 1 and 3.16 m without a random number. Each
        // bar has a fainter, wider one beneath it as its glow.
        for (var bar = 0; bar < 8; bar++)
        {
            var (x, height) = (0.2f + bar * 0.5f, 1 + bar * 5 % 7 * 0.36f);
            brush.Box(x - 0.07f, 0.3f, 0.24f, height + 0.1f, lights[bar % 4] with { A = 0.3f })
                .Box(x, 0.35f, 0.1f, height, lights[bar % 4]);
        }
        // The door covers the bars in the middle. Only the one at 2.2 m is tall enough to show
        // above it.
        brush.Box(0.9f, 0, 2.2f, 2.9f, Palette.Gold).Box(1.02f, 0, 1.96f, 2.78f, Palette.Violet.Darker(0.55f))
            .Box(1.97f, 0, 0.06f, 2.78f, Palette.Gold)
            .Disc(1.8f, 1.3f, 0.1f, Palette.Gold).Disc(2.2f, 1.3f, 0.1f, Palette.Gold);
    }

    static void Woodwork(Brush brush, Color panel)
    {
        // Fills the whole bay, so it has to run before anything else. The posts mirror each other
        // about the middle at 2 m, and the field from 3.03 to 3.8 m stays plain.
        brush.Fill(panel).Box(0, 0, 4, 0.25f, Palette.Stone).Box(0.3f, 0.32f, 3.4f, 0.24f, panel.Darker(0.2f))
            .Box(0.06f, 0.25f, 0.14f, 2.75f, panel.Lighter(0.18f)).Box(3.8f, 0.25f, 0.14f, 2.75f, panel.Lighter(0.18f))
            .Box(0, 2.95f, 4, 0.08f, panel.Darker(0.35f)).Box(0, 3.86f, 4, 0.14f, panel.Lighter(0.3f))
            .Box(0, 3.8f, 4, 0.06f, panel.Darker(0.35f));
    }

    static void Smooth(Brush brush, Color wall) => brush.Shaded(0, 0, 4, 4, wall.Darker(0.08f), wall)
        .Box(0, 0, 4, 0.3f, Palette.Stone).Box(0, 3.75f, 4, 0.25f, wall.Lighter(0.5f)).Box(0, 3.71f, 4, 0.04f, wall.Darker(0.3f));

    static void Stones(Brush brush, Color stone)
    {
        brush.Shaded(0, 0, 4, 4, stone.Darker(0.12f), stone);
        // Seven rows of 0.55 m reach 3.85 m, and the cornice painted afterwards hides their end.
        for (var row = 0; row < 7; row++)
        {
            brush.Box(0, row * 0.55f, 4, 0.035f, stone.Darker(0.22f));
            // Odd rows shift by half a stone. Stones are 1 m long and a bay has 4, so the pattern
            // runs on into the next bay.
            for (var joint = 0; joint < 4; joint++)
                brush.Box(joint + row % 2 * 0.5f, row * 0.55f, 0.03f, 0.55f, stone.Darker(0.16f));
        }
        brush.Box(0, 3.8f, 4, 0.2f, stone.Lighter(0.35f)).Box(0, 3.76f, 4, 0.04f, stone.Darker(0.3f));
    }

    /// <summary>At night one sees what stands behind it against the light, and not quite in the dark.</summary>
    static void Reflection(Brush brush, float left, float bottom, float width, float height) =>
        brush.Glass(left, bottom, width, height, sky with { A = 0.05f }, sky with { A = 0.4f }, 0.13f, lit: 0.3f);
}

using Content.Painting;

namespace Content.City.Buildings.Fronts;

/// <summary>Posters for roofs and fire walls, 8 by 4 metres.</summary>
static class Advertisements
{
    public static readonly Action<Brush>[] All = [Soda, Casino, Wings, Noodles, Sale, Radio, Soap, Holiday];

    static void Soda(Brush brush) => brush.Shaded(0, 0, 8, 4, Palette.Orange, Palette.Yellow)
        .Disc(6.3f, 2, 1.75f, Palette.Chalk).Disc(6.3f, 2, 1.55f, Palette.Orange).Disc(6.3f, 2, 1.35f, Palette.Yellow)
        .Box(6.2f, 0.6f, 0.2f, 2.8f, Palette.Orange)
        .Box(4.95f, 1.9f, 2.7f, 0.2f, Palette.Orange).Text("FROOZ", 2.6f, 1.75f, 1.15f, Palette.Chalk, 0.2f)
        .Text("orange all day", 2.6f, 0.8f, 0.4f, Palette.Brick);

    static void Casino(Brush brush)
    {
        brush.Shaded(0, 0, 8, 4, Palette.Violet.Darker(0.5f), Palette.Violet);
        for (var ray = 0; ray < 7; ray++)
            brush.Shape(Palette.Teal.Lighter(0.2f) with { A = 0.35f }, new(ray * 1.3f, 4), new(ray * 1.3f + 0.6f, 4),
                new(ray * 1.1f + 0.8f, 0), new(ray * 1.1f + 0.5f, 0));
        brush.Text("AURORA", 4, 2, 1.05f, Palette.Yellow).Text("luck lives by the sea", 4, 0.95f, 0.42f, Palette.Chalk);
    }

    static void Wings(Brush brush) => brush.Shaded(0, 0, 8, 4, Palette.Haze, Palette.Blue)
        .Oval(1.6f, 0.5f, 2, 0.5f, Palette.Chalk).Oval(6.4f, 0.3f, 2.2f, 0.6f, Palette.Chalk)
        .Shape(Palette.Red, new(4.6f, 2.2f), new(7.4f, 2.75f), new(7.5f, 2.95f), new(4.4f, 2.6f), new(4, 3.1f), new(3.8f, 3.1f),
            new(4, 2.4f))
        .Shape(Palette.Chalk, new(5.4f, 2.55f), new(6.2f, 2.65f), new(5.3f, 1.5f), new(4.9f, 1.5f))
        .Text("Swift Wings", 2.7f, 1.25f, 0.55f, Palette.Chalk, 0.2f);

    static void Noodles(Brush brush)
    {
        brush.Fill(Palette.Red).Disc(6.1f, 2, 1.5f, Palette.Yellow);
        for (var noodle = 0; noodle < 6; noodle++)
            brush.Oval(6.1f, 2.1f + noodle % 2 * 0.1f, 1.2f - noodle * 0.19f, 0.5f - noodle * 0.06f,
                noodle % 2 == 0 ? Palette.Butter : Palette.Orange);
        brush.Shape(Palette.Chalk, new(4.7f, 1.95f), new(7.5f, 1.95f), new(6.9f, 0.8f), new(5.3f, 0.8f))
            .Text("HOT", 2.3f, 2.35f, 0.85f, Palette.Chalk).Text("NOODLES", 2.4f, 1.2f, 0.7f, Palette.Yellow);
    }

    static void Sale(Brush brush) => brush.Fill(Palette.Rose.Lighter(0.25f)).Disc(1, 3.4f, 1.6f, Palette.Chalk)
        .Disc(7.4f, 0.4f, 1.9f, Palette.Violet.Lighter(0.3f))
        .Text("VELVET LANE", 4, 2.1f, 0.75f, Palette.Violet.Darker(0.3f))
        .Text("the summer is long", 4, 1.1f, 0.42f, Palette.Brick);

    static void Radio(Brush brush)
    {
        brush.Fill(Palette.Teal.Darker(0.45f));
        for (var bar = 0; bar < 24; bar++)
            brush.Box(0.3f + bar * 0.31f, 0.3f, 0.2f, 0.4f + bar * 7 % 11 * 0.1f,
                bar % 3 == 0 ? Palette.Yellow : Palette.Teal.Lighter(0.2f));
        brush.Text("WAVE 88", 4, 2.2f, 1.05f, Palette.Chalk, 0.15f);
    }

    static void Soap(Brush brush)
    {
        brush.Shaded(0, 0, 8, 4, Palette.Mint, Palette.Chalk);
        for (var bubble = 0; bubble < 12; bubble++)
            brush.Disc(bubble * 0.75f, 0.5f + bubble * 5 % 7 * 0.5f, 0.2f + bubble % 4 * 0.12f, Palette.Haze with { A = 0.6f })
                .Disc(bubble * 0.75f - 0.08f, 0.6f + bubble * 5 % 7 * 0.5f, 0.07f, Palette.Chalk);
        brush.Text("Glimmer", 4, 1.8f, 1, Palette.Blue.Darker(0.2f), 0.2f).Text("soap for heroes", 4, 0.9f, 0.42f, Palette.Teal);
    }

    static void Holiday(Brush brush) =>
        brush.Shaded(0, 1.3f, 8, 2.7f, Palette.Yellow, Palette.Terracotta).Disc(5.9f, 1.6f, 0.9f, Palette.Butter)
            .Box(0, 0, 8, 1.35f, Palette.Sea)
            .Box(5.2f, 1, 1.4f, 0.08f, Palette.Butter).Box(5.4f, 0.7f, 1, 0.08f, Palette.Butter)
            .Text("SLOW DOWN", 3, 2.35f, 0.62f, Palette.Chalk).Text("take the coast road", 2.9f, 0.5f, 0.38f, Palette.Chalk);
}

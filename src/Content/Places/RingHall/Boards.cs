using Content.Painting;
using static Content.Places.RingHall.HallPlan;
using static Content.Things.Placing;

namespace Content.Places.RingHall;

/// <summary>Posters of the fighters and the tournament's board over the far stand, for all to see from the entrance.</summary>
static class Boards
{
    const int Edge = 1024;

    static readonly Texture sheet = Texture.Painted(Edge, Edge, canvas =>
    {
        foreach (var print in Print.All)
        {
            using var brush = new Brush(canvas, print.Left, print.Top, print.Width, print.Height,
                new((float)print.Width / print.Height, 1));
            print.Paint(brush);
        }
    });

    static readonly Material material = new() { Name = "Ring hall boards", texture = sheet, glow = 0.45f };

    public static SceneObject Build()
    {
        const float Wall = HalfLength - 0.06f;
        var boards = new SceneObject("Boards")
        {
            Children =
            {
                Hang(Print.Bracket, 4.1f).At(0, 4.3f, Wall), Hang(Print.Name, 1.2f).At(0, 8.8f, Wall),
            },
        };
        for (var poster = 0; poster < Print.Posters.Length; poster++)
        {
            var side = poster % 2 == 0 ? -1 : 1;
            boards.Children.Add(Hang(Print.Posters[poster], 3.6f).At((poster / 2 * 2.9f + 6.6f) * side, 5.4f, Wall));
            boards.Children.Add(Hang(Print.Posters[poster], 1.8f).At((poster / 2 * 1.6f + 4.6f) * side, 1.2f, -Wall, yaw: 180));
        }
        return boards.InShade();
    }

    /// <summary>Its lower edge in the middle of its place, to be read by someone who looks along z.</summary>
    public static SceneObject Hang(Print print, float height)
    {
        var panel = Swatch.Of(sheet, print.Left, print.Top, print.Width, print.Height)
            .Panel(height * print.Width / print.Height, height);
        return new("Board")
        {
            Components = { new MeshRenderer { mesh = panel, material = material, isStatic = true, castsShadow = false } },
        };
    }
}

using static Content.Things.Lights;
using static Content.Things.Placing;

namespace Content.Places.LootRoom;

/// <summary>
/// Where the items of an opened box come out, side by side: five places for an odd number of them, four for an even one. There
/// is room for further lines, two metres behind each other. The opened box waits beside them; "Camera" looks over it all.
/// </summary>
static class DropLines
{
    /// <summary>In metres.</summary>
    const float First = 6.5f, Between = 1.5f, Apart = 2;

    public static SceneObject Build() => new("Drop lines")
    {
        Children =
        {
            Places("Odd places", 5), Places("Even places", 4),
            new SceneObject("Opened box").At(-4.7f, 0.5f, First + 0.6f, yaw: 160),
            new SceneObject("Camera") { Transform = { LocalPosition = new(0, 2.5f, 1.6f), LocalEulerAngles = new(14, 0, 0) } },
            Enumerable.Range(0, 3).Select(line => Shining("Mark", Mark(line)).At(0, 0.03f, First + line * Apart)),
        },
    };

    /// <summary>Numbered from the left.</summary>
    static SceneObject Places(string name, int count)
    {
        var line = new SceneObject(name);
        for (var i = 0; i < count; i++)
            line.Children.Add(new SceneObject($"Place {i + 1}").At((i - (count - 1) / 2f) * Between, 0.6f, First, yaw: 180));
        return line;
    }

    /// <summary>Two lines of light in the floor, dimmer behind.</summary>
    static Mesh Mark(int line) => Shapes.Combine(
        Shapes.Plane(7.6f, 0.13f).Moved(0, 0, -0.55f), Shapes.Plane(7.6f, 0.13f).Moved(0, 0, 0.55f))
        .Tinted(Palette.Orange.Lighter(0.2f).Darker(line * 0.22f));
}

using static Content.Things.Placing;

namespace Content.Places.LootRoom;

/// <summary>
/// Where the items of an opened box come out, side by side: five places for an odd number of them, four for an even one. Further
/// lines follow two metres behind. The opened box waits beside them, and "Camera" looks over it all.
/// </summary>
static class DropLines
{
    /// <summary>In metres.</summary>
    const float Line = 6.5f, Between = 1.5f;

    public static SceneObject Build() => new("Drop lines")
    {
        Children =
        {
            Places("Odd places", 5), Places("Even places", 4), new SceneObject("Opened box").At(-4.7f, 0.5f, Line + 0.6f, yaw: 160),
            new SceneObject("Camera") { Transform = { LocalPosition = new(0, 2.5f, 1.6f), LocalEulerAngles = new(14, 0, 0) } },
            new SceneObject("Marks")
            {
                Components = { new MeshRenderer { mesh = Marks(), material = Vault.Shine, isStatic = true, castsShadow = false } },
            },
        },
    };

    /// <summary>Numbered from the left.</summary>
    static SceneObject Places(string name, int count) => new(name)
    {
        Children = { Enumerable.Range(0, count).Select(i => new SceneObject($"Place {i + 1}").At((i - (count - 1) / 2f) * Between, 0.6f, Line, yaw: 180)) },
    };

    static Mesh Marks()
    {
        var lines = new Mesh[3];
        for (var i = 0; i < lines.Length; i++)
            lines[i] = Shapes.Combine(Shapes.Plane(7.6f, 0.05f).Moved(0, 0.012f, -0.55f), Shapes.Plane(7.6f, 0.05f).Moved(0, 0.012f, 0.55f))
                .Moved(0, 0, Line + i * 2).Tinted(Palette.Orange.Lighter(0.2f).Darker(i * 0.22f));
        return Shapes.Combine(lines);
    }
}

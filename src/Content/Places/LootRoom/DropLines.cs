using Content.Loot;
using static Content.Things.Lights;
using static Content.Things.Placing;

namespace Content.Places.LootRoom;

/// <summary>
/// Where the items of an opened box come out, side by side: five places for an odd number of them, four for an even one. There
/// is room for further lines, two metres behind each other. The opened box waits beside them.
/// </summary>
static class DropLines
{
    /// <summary>In metres.</summary>
    const float First = 6.5f, Between = 1.5f, Apart = 2;

    public static SceneObject Build()
    {
        var (odd, even) = (new OddSpawnPositionProvider(), new EvenSpawnPositionProvider());
        var box = new SceneObject("Opened box").At(-5.2f, 0.55f, First + 1.6f);
        return new("Drop lines")
        {
            Components = { odd, even, new LootSpawnPositionManager { oddSpawnPositionProvider = odd, evenSpawnPositionProvider = even,
                openedBoxPosition = box.Transform } },
            Children =
            {
                Places(odd, 5, PositionType.Odd), Places(even, 4, PositionType.Even), box,
                Enumerable.Range(0, 3).Select(line => Shining("Mark", Mark(line)).At(0, 0.03f, First + line * Apart)),
            },
        };
    }

    /// <summary>The middle is taken first.</summary>
    static SceneObject Places(SpawnPositionProviderBase provider, int count, PositionType type)
    {
        var line = new SceneObject($"{type} places");
        for (var i = 0; i < count; i++)
        {
            var position = new LootSpawnPosition { positionType = type };
            position.SetOrder(i + 1);
            provider.spawnPositions.Add(position);
            var x = (i % 2 == 0 ? -1 : 1) * (count % 2 == 0 ? i / 2 + 0.5f : (i + 1) / 2);
            line.Children.Add(new SceneObject($"Place {i + 1}") { Components = { position } }
                .At(x * Between, LootChest.ThingHeight, First, yaw: 180));
        }
        return line;
    }

    /// <summary>Two lines of light in the floor, dimmer farther back. Before the items one reads what they are.</summary>
    static Mesh Mark(int line) => Shapes.Combine(
        Shapes.Plane(7.6f, 0.13f).Moved(0, 0, 0.55f), Shapes.Plane(7.6f, 0.13f).Moved(0, 0, Apart - 0.55f))
        .Tinted(Palette.Orange.Lighter(0.2f).Darker(line * 0.22f));
}

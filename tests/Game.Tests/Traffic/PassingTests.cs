namespace Game.Tests.Traffic;

/// <summary>Somebody has left a car in a lane of the real city, and three others come along behind it.</summary>
public sealed class PassingTests : GameTest
{
    /// <summary>All at once, each in a street of its own.</summary>
    [Fact]
    public void Every_line_passes_it_one_after_the_other_and_touches_neither_it_nor_a_kerb()
    {
        LoadQuietCity();
        PassingLine[] lines =
        [
            new("hatchback", new(300, 0, 300)),
            new("hatchback", new(300, 0, 500), aside: -0.6f, askew: -10),
            new("hatchback", new(500, 0, 500), askew: 90),
            new("hatchback", new(661, 0, 730), aside: 0.3f, askew: 10, isNarrow: true),
            new("bus", new(550, 0, 830)),
            new("fireTruck", new(800, 0, 500), aside: 0.3f, askew: 10),
        ];
        Run(1);
        foreach (var line in lines)
            line.Begin();
        for (var time = 0f; !Array.TrueForAll(lines, static line => line.IsOver); time += Time.PhysicsStep)
        {
            Loop.Frame(Time.PhysicsStep);
            foreach (var line in lines)
                line.Look(time);
        }
    }
}

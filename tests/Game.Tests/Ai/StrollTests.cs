/*
 * Checks that people really get about: five strollers are followed for three minutes, and one
 * walker is sent up onto a raised pier. The first test adds up the way second by second and notes
 * the headings, the second looks only at where the walker ends.
 */
namespace Game.Tests.Ai;

public sealed class StrollTests : StreetLifeTest
{
    /// <summary>Metres in a minute, with a look at what there is on the way.</summary>
    const float Least = 40;

    const int Minutes = 3;

    [Fact]
    public void People_walk_on_from_place_to_place_all_over_the_street()
    {
        SceneObject[] people = [.. Enumerable.Range(0, 5).Select(static i => Citizen("Civilian", new(i * 6 - 12, 0, 14)))];
        // Without this they could be taken out of the world once they have strolled far from the
        // hero, and their way would end there.
        Array.ForEach(people, Keep);
        var (ways, courses) = (new float[people.Length], new HashSet<int>());
        for (var second = 0; second < Minutes * 60; second++)
        {
            var before = Array.ConvertAll(people, static person => person.Transform.Position);
            Run(1);
            for (var i = 0; i < people.Length; i++)
            {
                // The straight line between two looks a second apart, so someone who paces to and
                // fro within that second gains little.
                ways[i] += Vector3.Distance(before[i], people[i].Transform.Position);
                // The cast comes before the division, so a heading of 200.7 degrees becomes 200 /
                // 90 = 2. The set is shared by all five, who together have to show the four
                // quarters 0 to 3.
                courses.Add((int)people[i].Transform.EulerAngles.Y / 90);
            }
        }
        Assert.All(ways, static way => Assert.InRange(way / Minutes, Least, 110));
        Assert.Equal(4, courses.Count);
    }

    [Fact]
    public void Nobody_walks_on_the_spot_before_the_edge_of_the_pier()
    {
        const float boards = 0.35f;
        World.Place(new("Pier")
        {
            Layer = Layers.Ground, Transform = { LocalPosition = new(0, boards / 2, 12) },
            Components = { new BoxCollider { size = new(12, boards, 10) } },
        });
        var person = Citizen("Civilian", new(0, 0, 4));
        // The stroll would choose goals of its own and compete with the one given to the legs
        // below.
        person.FindBelow<FreeWalkAIModule>()!.Enabled = false;
        var legs = person.FindBelow<NavmeshWalker>()!;
        legs.GoToPosition(legs, new(0, boards, 11), NavmeshWalkerSpeed.Walk);
        Run(8);
        Assert.Equal(boards, person.Transform.Position.Y, 0.03f);
        Assert.InRange(person.Transform.Position.Z, 10, 12);
    }
}

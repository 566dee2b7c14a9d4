using Content.Bystanders;
using static Content.Things.Placing;

namespace Content.TownSquare.People;

/// <summary>Who is out on the square today.</summary>
static class SquarePeople
{
    static readonly (string Name, float Pace)[] strollers =
    [
        ("Man01", 1), ("Woman01", 0.95f), ("Man02", 1.15f), ("Woman02", 0.9f), ("Man03", 0.92f), ("Woman03", 1.2f),
        ("Man04", 0.95f), ("Woman04", 1.05f), ("Man05", 0.75f), ("Woman05", 0.85f), ("Man06", 1.1f), ("Woman06", 1),
        ("Policeman", 0.8f),
    ];

    public static SceneObject Build()
    {
        var people = new SceneObject("People");
        for (var i = 0; i < strollers.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / strollers.Length);
            people.Children.Add(Bystander.PasserBy(strollers[i].Name, strollers[i].Pace).At(sin * 8, 0, cos * 8, yaw: i * 80));
        }
        return people;
    }
}

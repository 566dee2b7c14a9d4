/*
 * Sets one passer-by for each name evenly on a circle of radius 8 about the middle, beneath a
 * parent that carries the two shared components.
 */
using Content.Bystanders;
using static Content.Things.Placing;

namespace Content.TownSquare.People;

/// <summary>Who is out on the square today.</summary>
static class SquarePeople
{
    static readonly string[] strollers =
    [
        "Man01", "Woman01", "Man02", "Woman02", "Man03", "Woman03", "Man04", "Woman04", "Man05", "Woman05", "Man06", "Woman06", "Policeman",
    ];

    public static SceneObject Build()
    {
        var people = new SceneObject("People") { Components = { new RestingPlaces(), new RandomPositionFinder() } };
        for (var i = 0; i < strollers.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / strollers.Length);
            // Steps of 80 degrees against 27.7 on the circle make neighbours look different ways.
            people.Children.Add(Citizens.PasserBy(strollers[i]).At(sin * 8, 0, cos * 8, yaw: i * 80));
        }
        return people;
    }
}

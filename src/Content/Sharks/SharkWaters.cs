using Content.City.Plan;

namespace Content.Sharks;

/// <summary>The open sea, farther out than anybody gets who only bathes.</summary>
static class SharkWaters
{
    /// <summary>Where the sea is deep enough, seen from the north, and how far it goes on from there and to both sides.</summary>
    const float Shallows = 165, Reach = 1500, Depth = 40;

    public static SceneObject Build() => new("Deep sea")
    {
        Components =
        {
            new DeepWater
            {
                area = new(new(CityPlan.Border.West - Reach, -Depth, Shallows - Reach),
                    new(CityPlan.Border.East + Reach, CityPlan.SeaLevel, Shallows)),
                sharkTemplate = Resources.Load<SceneObject>("Animals/Shark")!,
            },
        },
    };
}

using Content.City.Plan;

namespace Content.Sharks;

/// <summary>The open sea, farther out than anybody gets who bathes, or dives at the reefs.</summary>
static class SharkWaters
{
    /// <summary>Where the reefs end, seen from the north, and how far it goes on from there and to both sides.</summary>
    const float Shallows = 90, Reach = 1500, Depth = 40;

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

using Content.Animators;
using Content.Clips;

namespace Content.Bystanders;

/// <summary>For people who do one thing over and over. Whoever is knocked down gets up and goes on.</summary>
static class Solo
{
    public static readonly NameHash State = "Base Layer.Grounded";

    /// <summary>On a chair or a bench; the feet are where the person is put.</summary>
    public static readonly AnimatorController Sitting = Of(Resting.Sit);

    public static AnimatorController Of(AnimationClip movement) => new(movement.Name)
    {
        floats = HumanParameters.Floats, ints = HumanParameters.Ints, bools = HumanParameters.Bools,
        Layers =
        {
            new("Base Layer")
            {
                States =
                {
                    new("Grounded", movement), new("StandUpFromBack", Rising.FromBack),
                    new("StandUpFromBelly", Rising.FromBelly),
                },
                Transitions = { new("StandUp*", "Grounded", "end", 0.3f) },
            },
        },
    };
}

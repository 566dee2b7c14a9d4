using Content.Animators;
using Content.Clips;

namespace Content.Bystanders;

/// <summary>For people who do one thing over and over. Whoever is knocked down gets up and goes on.</summary>
static class Solo
{
    public static readonly NameHash State = "Base Layer.Grounded";

    /// <summary>On a chair or a bench; the feet are where the person is put.</summary>
    public static readonly AnimatorController Sitting = Of(Resting.Sit);

    /// <param name="gesture">While he wants something of the hero.</param>
    public static AnimatorController Of(AnimationClip movement, AnimationClip? gesture = null)
    {
        var body = new AnimatorLayer("Base Layer")
        {
            States =
            {
                new("Grounded", movement), new("Gesture", gesture ?? movement), new("StandUpFromBack", Rising.FromBack),
                new("StandUpFromBelly", Rising.FromBelly),
            },
        };
        MiseryStates.InPlace.AddTo(body);
        body.Transitions.AddRange(
        [
            .. MiseryStates.From("Gesture"),
            new("StandUp*", "Grounded", "end", 0.3f), new("Grounded", "Gesture", QuestProvider.Gesture, 0.3f),
            new("Gesture", "Grounded", $"!{QuestProvider.Gesture}", 0.3f),
        ]);
        return new(movement.Name)
        {
            floats = HumanParameters.Floats, ints = HumanParameters.Ints, bools = [.. HumanParameters.Bools, QuestProvider.Gesture],
            triggers = HumanParameters.Triggers,
            Layers = { body },
        };
    }
}

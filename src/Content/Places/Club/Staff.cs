using Content.Animators;

namespace Content.Places.Club;

/// <summary>Those who work here do so in time with the music.</summary>
static class Staff
{
    /// <param name="work">A movement that loops after some whole beats.</param>
    public static SceneObject Busy(string person, AnimationClip work) => Crowd.Guest(person, new(work.Name)
    {
        ints = HumanParameters.Ints, bools = HumanParameters.Bools,
        Layers = { new("Base Layer") { States = { new("Grounded", work) } } },
    }).With(new Dancer());
}

using Content.Clips.Streets;

namespace Content.Animators;

/// <summary>What one sees people do in the streets, by the clips' names. It goes on until a rule or a walk ends it.</summary>
static class StreetStates
{
    static readonly AnimationClip[] clips =
    [
        Leisure.LeanWithPhone, Leisure.LeanOnCall, Leisure.Browse, Leisure.Read, Leisure.FeedBirds, Leisure.Photograph, Leisure.Sway,
        Leisure.Applaud, Leisure.Stretch, Labour.Sweep, Labour.Drink, Labour.Serve, Labour.Strum,
    ];

    public static string Of(AnimationClip clip) => $"Base Layer.{StateOf(clip)}";

    public static StateGroup Group => new(
        [.. clips.Select(static clip => new AnimatedState(StateOf(clip), clip))], [new("StreetMachine.*", "Grounded", "Forward > 0.1", 0.25f)]);

    static string StateOf(AnimationClip clip) => $"StreetMachine.{clip.Name}";
}

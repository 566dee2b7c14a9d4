using Content.Clips.Streets;

namespace Content.Animators;

/// <summary>What one sees people do in the streets, by the clips' names. It goes on until a rule or a walk ends it.</summary>
static class StreetStates
{
    static readonly AnimationClip[] clips =
    [
        Leisure.LeanWithPhone, Leisure.LeanOnCall, Leisure.Browse, Leisure.Read, Leisure.FeedBirds, Leisure.Photograph, Leisure.Sway,
        Leisure.Applaud, Leisure.Stretch, Leisure.Type, Labour.Sweep, Labour.Drink, Labour.Serve, Labour.Strum,
    ];

    static readonly AnimationClip[] seated = [Seated.ReadSitting, Seated.TypeSitting, Seated.ChatSitting, Seated.Sunbathe];

    public static string Of(AnimationClip clip) => $"Base Layer.{StateOf(clip)}";

    public static StateGroup Group => new(
        [.. clips.Concat(seated).Select(static clip => new AnimatedState(StateOf(clip), clip))],
        [
            .. MiseryStates.From("StreetMachine.*"), new("StreetMachine.*", "KOMachine.Fall", "KOHit", 0.1f),
            new("StreetMachine.*", "Grounded", "Forward > 0.1", 0.25f), new("SeatMachine.*", "RestMachine.GetUp", "!SitDown", 0.3f),
        ]);

    static string StateOf(AnimationClip clip) => $"{(seated.Contains(clip) ? "SeatMachine" : "StreetMachine")}.{clip.Name}";
}

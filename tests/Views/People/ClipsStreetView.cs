/*
 * Lists the strips of small street behaviour, all played by Man01. In the second group the clip's
 * name gives both the state and the picture, as in FeedBirds and "feedbirds".
 */
namespace Views.People;

public sealed class ClipsStreetView : ClipsView
{
    public override IReadOnlyList<Step> Steps =>
    [
        Strip("greet", "WaitMachine.Greet"), Strip("wave", "WaitMachine.Wave"), Strip("listen", "WaitMachine.Listen"),
        Strip("laugh", "WaitMachine.Laugh"),
        .. ((string[])
        [
            "LeanWithPhone", "LeanOnCall", "Browse", "Read", "FeedBirds", "Photograph", "SwayToMusic", "Applaud", "Stretch", "Sweep",
            "DrinkStanding", "Serve",
        ]).Select(clip => Strip(clip.ToLowerInvariant(), $"StreetMachine.{clip}")),
    ];
}

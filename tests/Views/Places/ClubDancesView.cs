using Views.People;

namespace Views.Places;

/// <summary>The dances of the club as film strips, two pictures a beat or more.</summary>
public sealed class ClubDancesView : ClipsView
{
    public override IReadOnlyList<Step> Steps =>
    [
        Dance("sway", "Rhythm0Dance0"), Dance("hipcircle", "Rhythm0Dance1", "Woman03"), Dance("sidestep", "Rhythm1Dance0"),
        Dance("point", "Rhythm2Dance0"), Dance("handsup", "Rhythm2Dance1"), Dance("runningman", "Rhythm3Dance0"),
        Dance("toprock", "Rhythm4Dance0"),
    ];

    static Step Dance(string name, string state, string person = "Man03") =>
        Strip(name, $"DanceMachine.{state}", person: person, controller: "Animators/Dancer");
}

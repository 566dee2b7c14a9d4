using Views.People;

namespace Views.Places;

/// <summary>The dances of the club as film strips, two pictures a beat or more.</summary>
public sealed class ClubDancesView : ClipsView
{
    public override IReadOnlyList<Step> Steps =>
    [
        Dance("sway", "DanceMachine.Rhythm0Dance0"), Dance("hipcircle", "DanceMachine.Rhythm0Dance1", "Woman03"), Dance("sidestep", "DanceMachine.Rhythm1Dance0"),
        Dance("point", "DanceMachine.Rhythm2Dance0"), Dance("handsup", "DanceMachine.Rhythm2Dance1"), Dance("runningman", "DanceMachine.Rhythm3Dance0"),
        Dance("toprock", "DanceMachine.Rhythm4Dance0"),
    ];

    static Step Dance(string name, string state, string person = "Man03") =>
        Strip(name, state, person: person, controller: "Animators/Dancer");
}

/*
 * Lists the strips of jumping, landing, resting, falling and dying, which ClipsView builds and
 * pictures. Where no person is named, it is Man01.
 */
namespace Views.People;

public sealed class ClipsBodyView : ClipsView
{
    /// <summary>
    /// Jump chooses the clip within a state: 6 and -12 both play Airborne.
    /// </summary>
    public override IReadOnlyList<Step> Steps =>
    [
        Strip("flip", "FrontFlip", person: "Hero"), Strip("jump", "Airborne", person: "Hero", set: [("Jump", 6)]),
        Strip("fall", "Airborne", person: "Hero", set: [("Jump", -12)]), Strip("land", "Land"),
        Strip("landhard", "Land", person: "Hero", set: [("Jump", -15)]), Strip("crouch", "Crouch"),
        Strip("sitdown", "RestMachine.SitDown"), Strip("getup", "RestMachine.GetUp"), Strip("sleep", "RestMachine.Sleep"),
        Strip("fromback", "StandUpFromBack"), Strip("frombelly", "StandUpFromBelly"), Strip("die", "Die"),
    ];
}

/*
 * Lists the hero's strips in the air, on walls, on the rope and in water. Several share a state
 * and are told apart by the parameters in set.
 */
namespace Views.People;

public sealed class ClipsMovesView : ClipsView
{
    /// <summary>
    /// Each strip asks a fresh copy of the hero for its clip, so parameters left out, as for
    /// "hover" and "tread", do not linger from the strip before.
    /// </summary>
    public override IReadOnlyList<Step> Steps =>
    [
        Strip("takeoff", "TakeOff", person: "Hero"), Strip("hover", "Fly", person: "Hero"),
        Strip("fly", "Fly", person: "Hero", set: [("FlyZ", 1)]),
        Strip("flyup", "Fly", person: "Hero", set: [("FlyY", 1)]),
        Strip("glide", "GlideMachine.Glide", person: "Hero", set: [("GlideY", 1)]),
        Strip("roll", "GlideMachine.RollFromGlide", person: "Hero"),
        Strip("climbidle", "ClimbMachine.ClimbIdle", person: "Hero"), Strip("climb", "ClimbMachine.ClimbMove", person: "Hero"),
        Strip("climbup", "ClimbUp", person: "Hero"), Strip("backflip", "BackFlip", person: "Hero"),
        Strip("pulled", "RopeMachine.PullToRope", person: "Hero"), Strip("haul", "RopeMachine.PullRope", person: "Hero"),
        Strip("tread", "Swim", person: "Hero"), Strip("crawl", "Swim", person: "Hero", set: [("SwimZ", 0.9f)]),
        Strip("dive", "Swim", person: "Hero", set: [("Underwater", 1), ("SwimZ", 1)]),
    ];
}

/*
 * Lists the strips of standing, walking, running, turning and sidestepping. Most of them play the
 * one state Grounded and differ only in the numbers given to the animator.
 */
namespace Views.People;

public sealed class ClipsFootView : ClipsView
{
    /// <summary>The hero's last layer.</summary>
    const int Footwork = 5;

    /// <summary>
    /// Forward goes from 0 through 0.2, 0.5 and 1 to 2. Any strafe other than zero also sets
    /// WalkTree to 1, while the footwork states are played and read on their own layer.
    /// </summary>
    public override IReadOnlyList<Step> Steps =>
    [
        Strip("idle", "Grounded"), Strip("look", "WaitMachine.LookAround"), Strip("wonder", "WaitMachine.Wonder"),
        Strip("hero", "Grounded", person: "Hero"), Strip("amble", "Grounded", 0.2f), Strip("walk", "Grounded", 0.5f),
        Strip("run", "Grounded", 1),
        Strip("herorun", "Grounded", 1, person: "Hero"),
        Strip("runbend", "Grounded", 1, turn: 1, person: "Hero"),
        .. ((string[])["SetOff", "StopOnLeft", "TurnBackRight"])
            .Select(state => Strip(state.ToLowerInvariant(), state, person: "Hero", layer: Footwork)),
        Strip("sprint", "Grounded", 2, person: "Hero"), Strip("turnleft", "Grounded", turn: -1.5f),
        Strip("turnright", "Grounded", turn: 1.5f),
        Strip("strafeahead", "Grounded", strafe: new(0, 1)), Strip("straferight", "Grounded", strafe: new(1, 0)),
        Strip("strafeback", "Grounded", strafe: new(0, -1)), Strip("strafebackleft", "Grounded", strafe: new(-0.7f, -0.7f)),
    ];
}

/*
 * Builds the state groups for climbing, ropes, flight and water, which HumanController adds in
 * that order to the base layer. Rules from "*" let a flag such as Climb or Swim take the body out
 * of whatever else it does. Where several rules fit at once the earlier one is taken, so narrow
 * conditions stand above wide ones. The groups lead into each other's states and into Grounded,
 * Airborne and Land, so they have to share a layer.
 */
using Content.Clips;

namespace Content.Animators;

/// <summary>Ways to get about that are not walking: on the wall, on the rope, in the air and in the water.</summary>
static class MovementStates
{
    /// <summary>
    /// Once Climb is off, each rule takes what those above it left: FastClimbExit lets go at once,
    /// then a ClimbExitBlend of 0 goes over the edge, 1 drops into Airborne and 2 pushes off into
    /// BackFlip. A bare "!Climb" placed higher would swallow the rest.
    /// </summary>
    public static StateGroup Climb => new(
        [
            new("ClimbMachine.ClimbIdle", Climbing.Hang), new("ClimbMachine.ClimbMove", Climbing.Climb) { speed = 1.5f },
            new("ClimbUp", Climbing.OverEdge), new("BackFlip", Climbing.PushOff),
        ],
        [
            new("*", "ClimbMachine.ClimbIdle", "Climb & !ClimbMove", 0.18f),
            new("*", "ClimbMachine.ClimbMove", "Climb & ClimbMove", 0.15f),
            new("ClimbMachine.*", "Airborne", "!Climb & FastClimbExit", 0.1f),
            new("ClimbMachine.*", "ClimbUp", "!Climb & ClimbExitBlend < 0.5", 0.1f),
            new("ClimbMachine.*", "Airborne", "!Climb & ClimbExitBlend < 1.5", 0.2f),
            new("ClimbMachine.*", "BackFlip", "!Climb", 0.08f),
            new("ClimbUp", "Grounded", "after 0.6 & OnGround & Forward > 0.3", 0.2f),
            new("ClimbUp", "Grounded", "end", 0.15f),
            new("BackFlip", "Land", "after 0.3 & OnGround", 0.1f),
            new("BackFlip", "Airborne", "end", 0.2f),
        ]);

    /// <summary>
    /// The roll belongs to the Air group. It is asked for before "!PullToRope", or letting go in
    /// the same frame would end in Airborne.
    /// </summary>
    public static StateGroup Rope => new(
        [new("RopeMachine.PullToRope", Roping.PulledAlong), new("RopeMachine.PullRope", Roping.Haul)],
        [
            new("*", "RopeMachine.PullToRope", "PullToRope", 0.12f),
            new("*", "RopeMachine.PullRope", "PullRope", 0.15f),
            new("RopeMachine.PullToRope", "GlideMachine.RollFromGlide", "Roll", 0.1f),
            new("RopeMachine.PullToRope", "Airborne", "!PullToRope", 0.15f),
            new("RopeMachine.PullRope", "Grounded", "!PullRope", 0.2f),
        ]);

    /// <summary>
    /// "!OnGround" keeps the rule from "*" from skipping TakeOff while the feet still touch the
    /// ground, and "!Swim" leaves swimmers to Water, whose rules come later.
    /// </summary>
    public static StateGroup Air => new(
        [
            new("TakeOff", Flying.TakeOff), new("Fly", Flying.Everywhere),
            new("GlideMachine.Glide", Gliding.Everywhere), new("GlideMachine.RollFromGlide", Gliding.Roll),
        ],
        [
            new("Grounded", "TakeOff", "Fly & !Swim", 0.1f),
            new("TakeOff", "Fly", "after 0.9", 0.2f),
            new("*", "Fly", "Fly & !Swim & !OnGround", 0.25f),
            new("Fly", "Land", "!Fly & OnGround", 0.12f),
            new("Fly", "Airborne", "!Fly", 0.25f),
            new("*", "GlideMachine.Glide", "Glide", 0.25f),
            new("GlideMachine.Glide", "GlideMachine.RollFromGlide", "!Glide & OnGround", 0.06f),
            new("GlideMachine.Glide", "Airborne", "!Glide", 0.25f),
            new("GlideMachine.RollFromGlide", "Grounded", "after 0.85", 0.2f),
        ]);

    public static StateGroup Water => new(
        [new("Swim", Swimming.Everywhere)],
        [
            new("*", "Swim", "Swim", 0.3f),
            new("Swim", "Grounded", "!Swim & OnGround", 0.25f),
            new("Swim", "Airborne", "!Swim", 0.2f),
        ]);
}

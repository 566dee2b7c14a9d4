/*
 * Gives the rules state names to start for unicycle, glider and rider, without any clip behind
 * them and without transitions of their own.
 */
namespace Content.Animators;

/// <summary>Known to the rules, used by no vehicle yet: each is over at once.</summary>
static class UnusedStates
{
    /// <summary>
    /// The cast is needed because a bare list in brackets has no type on which Select could be
    /// called. A single physics step is the whole length of each state.
    /// </summary>
    public static StateGroup Group => new(
        [
            .. ((string[])
            [
                "UnicycleMachine.UniCycleMountOn", "UnicycleMachine.UniCycleIDLE", "UnicycleMachine.UniCycleMountOFF",
                "UnicycleMachine.UniCycleFORWARD", "UnicycleMachine.ThrowOutDriver",
                "GliderMachine.Humanoid-Glider-MountOn", "GliderMachine.Humanoid-Glider-MountOff", "GliderMachine.Humanoid-Glider-Idle",
                "GliderMachine.Humanoid-Glider-Forward", "GliderMachine.Humanoid-Glider-Stop",
                "RiderMachine.RiderMount", "RiderMachine.RiderLocomotion", "RiderMachine.RiderDismount",
            ]).Select(name => new AnimatedState(name) { length = Time.PhysicsStep }),
        ],
        []);
}

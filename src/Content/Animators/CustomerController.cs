/*
 * Builds the animator asset for customers, steered by Forward, Turn and SitDown. From standing,
 * walking or turning, SitDown leads into the chair, and clearing it leads through GetUp back to
 * the feet.
 */
using Content.Clips;

namespace Content.Animators;

/// <summary>For people who only come in, sit down and leave again.</summary>
static class CustomerController
{
    /// <summary>Out of a barber's chair one jumps to one's feet.</summary>
    const float Spring = 2.4f;

    /// <summary>
    /// At a Forward of exactly 0.1 neither way between Grounded and Walk holds, so the present
    /// state stays.
    /// </summary>
    [Asset("Animators/Customer")]
    static AnimatorController Customer() => new("Customer")
    {
        floats = ["Forward", "Turn"], bools = ["SitDown"],
        Layers =
        {
            new("Base Layer")
            {
                // SitDown passes into Sit when its clip ends, but goes straight to GetUp if the
                // flag is cleared before that. GetUp can be left from 0.7 on by turning, otherwise
                // at 0.9 for Grounded; walking starts only from there or from a turn.
                States =
                {
                    new("Grounded", Idling.Idle), new("Walk", Walking.Walk), new("TurnLeft", Turning.Left), new("TurnRight", Turning.Right),
                    new("SitDown", Resting.SitDown), new("Sit", Resting.Sit), new("GetUp", Resting.GetUp) { speed = Spring },
                },
                Transitions =
                {
                    new("Grounded", "SitDown", "SitDown", 0.2f), new("Turn*", "SitDown", "SitDown", 0.2f),
                    new("Walk", "SitDown", "SitDown", 0.2f),
                    new("SitDown", "GetUp", "!SitDown", 0.15f), new("SitDown", "Sit", "end", 0.2f), new("Sit", "GetUp", "!SitDown", 0.1f),
                    new("Grounded", "Walk", "Forward > 0.1", 0.2f), new("Turn*", "Walk", "Forward > 0.1", 0.2f),
                    new("Walk", "TurnLeft", "Turn < 0", 0.15f), new("Walk", "TurnRight", "Turn > 0", 0.15f),
                    new("Walk", "Grounded", "Forward < 0.1", 0.2f),
                    new("Grounded", "TurnLeft", "Turn < 0", 0.12f), new("Grounded", "TurnRight", "Turn > 0", 0.12f),
                    new("GetUp", "TurnLeft", "after 0.7 & Turn < 0", 0.12f), new("GetUp", "TurnRight", "after 0.7 & Turn > 0", 0.12f),
                    new("GetUp", "Grounded", "after 0.9", 0.15f), new("Turn*", "Grounded", "Turn = 0", 0.15f),
                },
            },
        },
    };
}

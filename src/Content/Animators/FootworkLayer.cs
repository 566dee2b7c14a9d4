using Content.Clips;

namespace Content.Animators;

/// <summary>
/// How a run begins, ends and turns back, laid over the state in which one stands and runs. The rules see that state all the while, so no
/// key waits for any of it.
/// </summary>
static class FootworkLayer
{
    /// <summary>He is slow because he stops, and not because he turns: the turn still to make, in radians, is small.</summary>
    const string Stops = "Forward < 0.85 & Turn < 0.3 & Turn > -0.3 & WalkTree < 0.5";

    public static AnimatorLayer Build() => new("FootworkLayer")
    {
        within = "Grounded",
        States =
        {
            // Without a movement the run itself is seen: he stands, begins to go, walks, runs with that foot ahead, or takes a bend.
            new("Still"), new("Begin") { length = 0.12f }, new("Walking"), new("Running.Left"), new("Running.Right"), new("Bend"),
            new("SetOff", Footwork.SetOff), new("StopOnLeft", Footwork.StopOnLeft), new("StopOnRight", Footwork.StopOnRight),
            new("TurnBackLeft", Footwork.TurnBackLeft), new("TurnBackRight", Footwork.TurnBackRight),
        },
        Transitions =
        {
            new("Still", "Running.Left", "Forward > 0.95", 0),
            // Only whoever is going to run gets that fast so soon.
            new("Still", "Begin", "Forward > 0.05", 0), new("Begin", "SetOff", "Forward > 0.52 & Forward < 0.9 & WalkTree < 0.5", 0.05f),
            new("Begin", "Walking", "end", 0), new("Walking", "Running.Left", "Forward > 0.95", 0),
            new("Walking", "Still", "Forward < 0.05", 0),
            new("SetOff", "Still", "Forward < 0.05", 0.1f), new("SetOff", "Running.Left", "end", 0.12f),
            new("Running.Left", "StopOnLeft", Stops, 0.05f), new("Running.Right", "StopOnRight", Stops, 0.05f),
            new("Running.*", "Bend", "Turn > 0.4", 0), new("Running.*", "Bend", "Turn < -0.4", 0),
            new("Running.Left", "Running.Right", "JumpLeg < 0", 0), new("Running.Right", "Running.Left", "JumpLeg > 0", 0),
            new("Bend", "TurnBackLeft", "Turn < -0.9 & WalkTree < 0.5", 0.05f),
            new("Bend", "TurnBackRight", "Turn > 0.9 & WalkTree < 0.5", 0.05f),
            new("Bend", "Running.Left", "Forward > 0.95", 0), new("Bend", "Still", "Forward < 0.05", 0),
            new("TurnBack*", "Bend", "after 0.6", 0.16f),
            new("StopOn*", "SetOff", "after 0.4 & Forward > 0.65", 0.08f), new("StopOn*", "Walking", "after 0.7 & Forward > 0.3", 0.15f),
            new("StopOn*", "Still", "end", 0.2f),
        },
    };
}

namespace Engine.Animation;

/// <summary>
/// A line in a layer's table of transitions; of several that could be taken, the first one is.
/// <code>
/// new("Grounded", "Airborne", "!OnGround", 0.1f),
/// new("CarMachine.GetInCar", "CarMachine.Sitting"),              // at its end
/// new("Idle", "Run", "after 0.5 &amp; Forward > 0.2 &amp; !Crouch"),
/// new("CarMachine.*", "Grounded", "!UseCar"),                    // from every state of the group
/// new("*", "Fly", "Fly"),                                        // from anywhere but itself
/// </code>
/// </summary>
/// <param name="When">
/// Conditions joined by &amp;: a bool or a trigger, !bool, a number compared by &lt; &gt; = != &lt;= &gt;=, "end" of the state, or
/// "after" a share of it. In a loop the moment comes in every round.
/// </param>
/// <param name="Over">Seconds of cross-fading; 0 switches at once.</param>
/// <param name="StartAt">Where in the target (0 to 1) it begins.</param>
public sealed record AnimatorTransition(string From, string To, string When = "end", float Over = 0.2f, float StartAt = 0);

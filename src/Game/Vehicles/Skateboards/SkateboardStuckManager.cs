/*
 * Calls a crash once the board has been in the air with hardly any vertical speed for the whole
 * delay.
 */
namespace App.Vehicles;

/// <summary>Throws the rider off a board that hangs on an edge.</summary>
public sealed class SkateboardStuckManager : Component
{
    /// <summary>Metres a second, up or down.</summary>
    public float stuckSpeed = 0.01f;

    /// <summary>Seconds.</summary>
    public float stuckDelay = 0.3f;

    readonly DurationTimer stuckTimer = new();
    PlayerSkateboardController skateboardController = null!;
    Body body = null!;
    StreetVehicleCrasher crasher = null!;

    protected override void OnCreated()
    {
        skateboardController = this.GetComponentSafe<PlayerSkateboardController>()!;
        body = this.GetComponentSafe<Body>()!;
        crasher = this.GetComponentSafe<StreetVehicleCrasher>()!;
    }

    protected override void OnDisabled() => stuckTimer.Stop();

    protected override void OnFrame()
    {
        // A frame that breaks the condition starts the delay anew. The top of an ordinary jump
        // therefore doesn't count: under normal gravity it stays within 0.01 m/s for only about 2
        // ms, far less than 0.3 s.
        if (!skateboardController.InAir || MathF.Abs(body.Velocity.Y) >= stuckSpeed || !stuckTimer.Running())
            stuckTimer.Run(stuckDelay);
        else if (stuckTimer.TryFinish())
        {
            crasher.Crash();
        }
    }
}

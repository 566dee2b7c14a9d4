namespace App.Vehicles;

/// <summary>Keeps what hangs on an aircraft, like the place of the eye behind it, upright in every bank.</summary>
public sealed class UprightMount : Component
{
    /// <summary>From the aircraft's middle, in metres.</summary>
    public Vector3 offset;

    /// <summary>How much of a climb it follows, 0 to 1.</summary>
    public float climbShare = 0.7f;

    protected override void OnFrame()
    {
        var aircraft = Transform.Parent!;
        var ahead = aircraft.Forward;
        var view = Maths.LookRotation(ahead with { Y = ahead.Y * climbShare });
        Transform.SetPose(aircraft.Position + Vector3.Transform(offset, view), view);
    }
}

namespace Engine.Animation;

/// <summary>The visible part of a wheel: a child of the wheel's object that turns, steers and springs with it.</summary>
public sealed class WheelFollower : AnimatedComponent
{
    Wheel? wheel;

    protected override void OnCreated() => wheel = FindAbove<Wheel>(includeInactive: true);

    internal override void Animate()
    {
        if (!wheel.Exists())
            return;
        var (position, rotation) = wheel.Pose;
        Transform.SetPose(position, rotation);
    }
}

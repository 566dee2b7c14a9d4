/*
 * Tips its object back for a while after damage: the OnDamage handler notes the time, and OnFrame
 * turns towards the angle that follows from it.
 */
namespace Content.Yard.Range;

/// <summary>Falls back when it is hit, and stands up again.</summary>
sealed class FallingTarget : Component
{
    const float Flat = -82, FallSpeed = 420, RiseSpeed = 70;

    public float secondsDown = 2;
    public AudioClip? sound;

    float angle, hitAt = float.NegativeInfinity;

    protected override void OnCreated() => Find<Health>()!.OnDamage += (_, _, _) =>
    {
        // Asked before hitAt changes: a hit while it is down makes no sound, but keeps it down
        // longer.
        if (Time.Now > hitAt + secondsDown && sound is not null)
            AudioSource.PlayAtPoint(sound, Transform.Position, 0.5f);
        hitAt = Time.Now;
    };

    protected override void OnFrame()
    {
        var isDown = Time.Now < hitAt + secondsDown;
        angle = Maths.MoveTowards(angle, isDown ? Flat : 0, (isDown ? FallSpeed : RiseSpeed) * Time.Delta);
        Transform.LocalRotation = Maths.Euler(angle, 0);
    }
}

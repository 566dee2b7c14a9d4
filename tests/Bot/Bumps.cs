/*
 * Keeps, on the object it is attached to, the hardest collision of the latest moment at which one
 * began. Of fetches or adds the component, OnCollisionEnter fills both fields together, and Other
 * and ToString read them.
 */
namespace Bots;

/// <summary>Remembers what a car touched last.</summary>
public sealed class Bumps : Component
{
    Collision last;
    float touchedAt;

    public static Bumps Of(SceneObject thing)
    {
        if (thing.Find<Bumps>().OrNull() is { } known)
            return known;
        var bumps = new Bumps();
        thing.Components.Add(bumps);
        return bumps;
    }

    public SceneObject? Other => last.Other.Exists() ? last.Other.Object.Root : null;

    public override string ToString() => !last.Other.Exists() ? "nothing"
        : $"{last.Other.Object.Root.Name}/{last.Other.Object.Name} {Time.Now - touchedAt:0.00} s ago, from {last.Normal:0.0}, relative {last.RelativeVelocity:0.0}, {last.Impulse:0} Ns"
            + (last.OtherBody.OrNull() is { } body ? $", {body.mass:0} kg{(body.isKinematic ? " kinematic" : "")} {body.frozen}"
                + $" [{body.FindBelow<AIVehicleModesHandler>(includeInactive: true).OrNull()?.Mode}]" : "");

    protected override void OnCollisionEnter(Collision collision)
    {
        // A later moment replaces the old collision however weak it is; within the same moment
        // only a harder one does, so impulses of 300, 900 and 500 leave 900.
        if (touchedAt < Time.Now || collision.Impulse > last.Impulse)
            (last, touchedAt) = (collision, Time.Now);
    }
}

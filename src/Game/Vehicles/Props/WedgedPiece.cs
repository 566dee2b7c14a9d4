namespace App.Vehicles;

/// <summary>
/// What is left of a thing that has burst is pushed along by whatever drives into it. Where it is wedged, a player who keeps his foot
/// down gets through.
/// </summary>
public sealed class WedgedPiece : Component
{
    /// <summary>Metres a second of a vehicle that is held, and after how many seconds it gets through.</summary>
    const float Held = 1, Patience = 0.5f;

    /// <summary>Seconds. In a heap they touch a vehicle on and off.</summary>
    const float Pause = 0.3f;

    readonly List<(Collider Own, Collider Other)> passed = [];
    float heldSince, touchedAt = float.MinValue;

    protected override void OnCollisionStay(Collision collision)
    {
        if (collision.OtherBody.OrNull() is not { } vehicle || vehicle.Object.Tag != Tags.Vehicle)
            return;
        var isHeld = vehicle.Velocity.Length() < Held && PlayersPush.DirectionOf(vehicle) != Vector3.Zero;
        if (!isHeld || Time.Now > touchedAt + Pause)
            heldSince = Time.Now;
        touchedAt = Time.Now;
        if (Time.Now < heldSince + Patience)
            return;
        // The other pieces of the same thing lie behind it.
        foreach (var own in Object.Parent!.FindAllBelow<Collider>())
            foreach (var other in vehicle.FindAllBelow<Collider>())
            {
                own.IgnoreCollision(other);
                passed.Add((own, other));
            }
    }

    /// <summary>It serves again when the next thing of its kind bursts.</summary>
    protected override void OnDisabled()
    {
        foreach (var (own, other) in passed)
            own.IgnoreCollision(other, ignore: false);
        passed.Clear();
    }
}

namespace App.Player;

/// <summary>
/// Carries a climber over the edge at his chin, as high at each moment as the movement shows it. Whoever takes off or is caught meanwhile
/// is let go.
/// </summary>
sealed class PullUp(Transform hero, Body body, CharacterControl legs, int mask)
{
    /// <summary>Seconds, as long as the movement.</summary>
    const float Duration = 0.7f;

    /// <summary>Metres from the feet to the highest edge that he can reach, and to the lowest that is worth it.</summary>
    const float Chin = 1.5f, Knees = 0.5f;

    /// <summary>Metres that he needs above the edge, and over it while he comes up.</summary>
    const float Room = 1.7f, Clearance = 0.05f;

    /// <summary>Metres a second onto the top; from when on, and until when: far enough to get over a parapet.</summary>
    const float AheadSpeed = 3, AheadFrom = 0.5f, AheadUntil = 1.15f;

    /// <summary>Metres a second up, also where something holds him down.</summary>
    const float Slowest = 0.01f, Fastest = 6;

    /// <summary>Share of the way up by the share of the time.</summary>
    static readonly Curve height = new() { { 0, 0 }, { 0.3f, 0.42f }, { 0.5f, 0.64f }, { 0.7f, 1 } };

    float start, rise, progress = AheadUntil;

    public bool IsOn => progress < AheadUntil;

    /// <param name="ledge">Ground behind an edge.</param>
    public bool CanReach(Vector3 ledge) => ledge.Y - hero.Position.Y is >= Knees and <= Chin
        && !PhysicsQuery.Ray(ledge + Vector3.UnitY * Clearance, Vector3.UnitY, out _, Room, mask, Triggers.Ignore);

    public void Begin(Vector3 ledge)
    {
        (start, rise, progress) = (hero.Position.Y, ledge.Y - hero.Position.Y + Clearance, 0);
        Advance();
    }

    /// <summary>Every physics step.</summary>
    public void Advance()
    {
        progress += Time.PhysicsStep / Duration;
        if (body.isKinematic || !body.useGravity)
            End();
        if (!IsOn)
            return;
        var ahead = Maths.SafeNormalize(Maths.Flat(hero.Forward)) * (progress > AheadFrom ? AheadSpeed : 0);
        var up = (start + rise * height.At(progress) - hero.Position.Y) / Time.PhysicsStep;
        // As long as he rises at all, no ground holds him: neither the edge nor a parapet.
        legs.Leap(ahead with { Y = Math.Clamp(up, Slowest, Fastest) });
    }

    public void End() => progress = AheadUntil;
}

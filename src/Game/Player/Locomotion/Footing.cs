namespace App.Player;

/// <summary>Feels for the ground below a walker, so that he goes down stairs and slopes instead of flying off them.</summary>
sealed class Footing(Transform body)
{
    /// <summary>Metres that one gets up or down without a jump.</summary>
    public const float StepHeight = 0.4f;

    const float FootRadius = 0.2f;

    /// <summary>Metres ahead to the next step, and above the highest; the part of a step's face that points up.</summary>
    const float Stride = 0.4f, Clearance = 0.05f, FlatEnough = 0.8f;

    /// <summary>From here the feet feel for the ground.</summary>
    const float Knee = 0.75f;

    /// <summary>Metres; nothing in the city is higher.</summary>
    const float DeepestFall = 300;

    /// <summary>Metres below the street at which somebody is still looked for.</summary>
    const float DeepestPressed = 6;

    /// <summary>Degrees; on anything steeper one slides.</summary>
    const float SteepestSlope = 50;

    /// <summary>Share of the gap that closes in a second, so to speak: quick, but no jolt.</summary>
    const float Settling = 15;

    /// <summary>How far the feet are above the ground, or below it before a step.</summary>
    public float Gap { get; private set; }

    public Vector3 Slope { get; private set; } = Vector3.UnitY;

    public bool IsSteep => Maths.Angle(Slope, Vector3.UnitY) > SteepestSlope;

    /// <param name="reach">Metres below the feet.</param>
    public bool Feel(float reach, int mask)
    {
        (Gap, Slope) = (0, Vector3.UnitY);
        if (!FindGround(reach, mask, out var hit))
            return false;
        // Dogs run between people's legs, and nobody climbs onto them.
        if (hit.Collider.Object.Tag == Tags.Dog)
        {
            mask &= ~Layers.Mask(Layers.Impact);
            if (!FindGround(reach, mask, out hit))
                return false;
        }
        Gap = hit.Distance - Knee + FootRadius;
        // On the edge of a step the foot feels the edge; what counts is the face on top of it.
        var behindEdge = hit.Point - Maths.SafeNormalize(Maths.Flat(hit.Normal)) * 0.02f;
        if (PhysicsQuery.Ray(behindEdge + Vector3.UnitY * 0.1f, -Vector3.UnitY, out var face, 0.2f, mask, Triggers.Ignore))
            Slope = face.Normal;
        return true;
    }

    /// <param name="reach">Metres below the feet.</param>
    public bool IsOver(float reach, int mask) => FindGround(reach, mask, out _);

    /// <summary>At arm's length that way stands something higher than a step.</summary>
    public bool IsBefore(Vector3 way, int mask)
    {
        const float reach = 0.6f;
        return PhysicsQuery.Ray(body.Position + Vector3.UnitY * StepHeight, way, out _, reach, mask, Triggers.Ignore);
    }

    /// <summary>There is ground all the way, and nowhere does it drop by more than a step.</summary>
    public bool Leads(Vector3 way, int mask)
    {
        const float above = StepHeight + Clearance;
        var (place, steps) = (body.Position, MathF.Ceiling(way.Length() / Stride));
        for (var step = 0; step < steps; step++)
        {
            if (!PhysicsQuery.Ray(place + way / steps + Vector3.UnitY * above, -Vector3.UnitY, out var ground, above + StepHeight, mask,
                Triggers.Ignore))
                return false;
            place = ground.Point;
        }
        return true;
    }

    bool FindGround(float reach, int mask, out RayHit hit) => PhysicsQuery.SphereCast(
        body.Position + Vector3.UnitY * Knee, FootRadius, -Vector3.UnitY, out hit, Knee - FootRadius + reach, mask, Triggers.Ignore);

    /// <summary>There is ground to fall onto. Whoever was pressed through the street has none.</summary>
    public static bool IsAbove(Transform body, int mask) =>
        PhysicsQuery.Ray(body.Position + Vector3.UnitY * Knee, -Vector3.UnitY, out _, DeepestFall, mask, Triggers.Ignore);

    /// <summary>Back onto the street, should something heavy ever press somebody through it.</summary>
    public static bool Surface(Transform body, int mask)
    {
        if (!PhysicsQuery.Ray(body.Position + Vector3.UnitY * DeepestPressed, -Vector3.UnitY, out var street, DeepestPressed, mask,
            Triggers.Ignore))
            return false;
        body.Position = street.Point;
        return true;
    }

    /// <summary>
    /// Gets the feet onto a step before them that is too high to roll over: the edge of the pier, say. Only the ground has such.
    /// </summary>
    public void StepUp(Vector3 way)
    {
        var ahead = Maths.SafeNormalize(Maths.Flat(way));
        var above = body.Position + ahead * Stride + Vector3.UnitY * (StepHeight + Clearance);
        if (ahead != Vector3.Zero
            && PhysicsQuery.Ray(above, -Vector3.UnitY, out var step, StepHeight, Layers.Mask(Layers.Ground), Triggers.Ignore)
            && step.Normal.Y > FlatEnough)
            (Gap, Slope) = (step.Distance - StepHeight - Clearance, Vector3.UnitY);
    }

    /// <summary>A velocity on the level, led along the ground.</summary>
    public Vector3 Follow(Vector3 velocity) => velocity with { Y = -Vector3.Dot(velocity, Slope) / Slope.Y - Gap * Settling };

    /// <summary>Leads past corners and posts. Whoever stands squarely before a wall only looks at it.</summary>
    public Vector3 Around(Vector3 way, int mask)
    {
        // He goes nowhere, but still turns that way.
        const float nowhere = 0.0001f;
        var ahead = Maths.SafeNormalize(way);
        if (ahead == Vector3.Zero)
            return way;
        var right = Vector3.Cross(Vector3.UnitY, ahead);
        var (leftBlocked, rightBlocked) = (IsBlocked(ahead, -right, mask), IsBlocked(ahead, right, mask));
        if (leftBlocked && rightBlocked)
            return way * nowhere;
        if (!leftBlocked && !rightBlocked && !IsBlocked(ahead, Vector3.Zero, mask))
            return way;
        return Vector3.Normalize(ahead + right * (rightBlocked ? -2 : 2)) * way.Length();
    }

    /// <summary>A wall that stands slanting to the way blocks nothing: one slides along.</summary>
    bool IsBlocked(Vector3 ahead, Vector3 side, int mask)
    {
        const float shoulder = 0.32f, reach = 0.5f, square = -0.95f;
        var from = body.Position + Vector3.UnitY * (StepHeight + Clearance) + side * shoulder;
        return PhysicsQuery.Ray(from, ahead, out var wall, reach, mask, Triggers.Ignore) && !wall.Body.Exists()
            && Vector3.Dot(wall.Normal, ahead) < square;
    }
}

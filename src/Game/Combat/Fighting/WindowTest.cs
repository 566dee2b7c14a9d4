namespace App.Fighting;

/// <summary>Breaks the windows of vehicles that a strike goes through.</summary>
static class WindowTest
{
    /// <summary>A strike is a ball that goes ahead: from this high, this far behind his middle, so thick and so far.</summary>
    const float Height = 1.3f, Setback = 0.25f, Radius = 0.25f, Reach = 2;

    /// <summary>Metres ahead from which a window is struck and not just brushed.</summary>
    const float Nearest = 0.6f;

    static readonly RayHit[] hits = new RayHit[16];

    public static void Strike(Transform fighter, float damage)
    {
        var ahead = fighter.Forward;
        var origin = fighter.Position + Vector3.UnitY * Height - ahead * Setback;
        var count = PhysicsQuery.SphereCastAll(origin, Radius, ahead, hits, Reach, 1 << Layers.Impact, Triggers.Ignore);
        for (var i = 0; i < count; i++)
        {
            var offset = Maths.Flat(hits[i].Point - origin);
            if (Vector3.Dot(offset, Maths.Flat(ahead)) >= Nearest && Windows.At(hits[i].Collider).OrNull() is { } window)
                window.Hit(hits[i].Point, -offset, damage);
        }
    }
}

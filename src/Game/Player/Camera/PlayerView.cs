namespace App.Player;

/// <summary>What the player can see: nobody appears or vanishes there from near, and there the street has to live.</summary>
public static class PlayerView
{
    /// <summary>Metres to the side that belong to a person, and to a car: both stick out behind a lamp post.</summary>
    public const float Person = 0.6f, Car = 2.2f;

    /// <summary>Metres up to which one misses a thing that is gone, and notices a person who comes or goes.</summary>
    const float Near = 44, Recognition = 72;

    /// <summary>Metres around the eye in which everybody is seen: above or below the middle of the picture he still fills it.</summary>
    const float Closest = 3;

    /// <summary>Degrees beside the picture that count as seen: one turns one's head fast.</summary>
    const float Margin = 8;

    /// <summary>Metres by which the eye may be elsewhere a moment later, and see past the corner that is close before it.</summary>
    const float Sway = 1.5f;

    /// <summary>Share of it that the eye moves within a frame: between two posts a gap opens that is closed again soon after.</summary>
    const float NextFrame = 0.2f;

    /// <summary>Metres through a railing.</summary>
    const float Railing = 0.3f;

    /// <summary>Metres into the picture at which people and cars are seen best.</summary>
    const float FrontOfStage = 8, BackOfStage = 35;

    /// <summary>Above the feet, and above that: over a hedge or a counter only the head shows.</summary>
    static readonly Vector3 chest = new(0, 1.2f, 0), head = new(0, 0.45f, 0);

    static readonly int walls = Layers.Mask(Layers.Default, Layers.Climbable, Layers.Ground);

    /// <summary>Somebody may be there or gone all at once. Whoever puts people into the streets asks this first.</summary>
    public static bool Overlooks(Vector3 position, float girth = Person) => !Sees(position, Recognition, girth);

    /// <param name="distance">Metres from which on nobody would notice.</param>
    public static bool Sees(Vector3 position, float distance = Near, float girth = Person)
    {
        if (ServiceLocator.GetCamera().OrNull() is not { } camera)
            return false;
        var (eye, ahead) = (camera.Transform.Position, camera.Transform.Forward);
        var way = position + chest - eye;
        // From a little behind the eye: whoever is dragged backwards has more in the picture at
        // once, and a car's end shows before its middle.
        return way.LengthSquared() < distance * distance
            && (way.LengthSquared() < Closest * Closest || Maths.Angle(ahead, way + ahead * (Sway + girth)) < HalfWidth(camera) + Margin)
            && IsOpen(camera.SightStart(position + chest), position, Maths.SafeNormalize(Vector3.Cross(Vector3.UnitY, way)), girth);
    }

    /// <summary>
    /// A wall is between somebody's eyes and a person at that place. Railings and whatever else stands about in the street hide nobody.
    /// </summary>
    public static bool IsHidden(Vector3 eye, Vector3 position)
    {
        var goal = position + chest;
        var course = Maths.SafeNormalize(goal - eye);
        while (Vector3.Dot(goal - eye, course) > 0 && PhysicsQuery.Line(eye, goal, out var hit, walls, Triggers.Ignore))
        {
            if (hit.Collider.Object.Tag != Tags.Breakable)
                return true;
            eye = hit.Point + course * Railing;
        }
        return false;
    }

    /// <summary>Metres of this way up to the first wall.</summary>
    public static float FreeWay(Vector3 eye, Vector3 way) =>
        PhysicsQuery.Line(eye, eye + way, out var wall, walls, Triggers.Ignore) ? wall.Distance : way.Length();

    /// <summary>Somewhere in the picture, at the height of the eye.</summary>
    public static bool TryPick(out Vector3 point)
    {
        point = default;
        if (ServiceLocator.GetCamera().OrNull() is not { } camera)
            return false;
        var (eye, half) = (camera.Transform, HalfWidth(camera));
        var course = Maths.SafeNormalize(Maths.Flat(eye.Forward));
        point = eye.Position + Vector3.Transform(course, Maths.Euler(0, Chance.Range(-half, half)))
            * Chance.Range(FrontOfStage, BackOfStage);
        return course != Vector3.Zero;
    }

    /// <summary>Before the player's eyes rather than behind him, near or far.</summary>
    public static bool IsAhead(Vector3 position) => ServiceLocator.GetCamera().OrNull() is { } camera
        && Maths.Angle(camera.Transform.Forward, position - camera.Transform.Position) < HalfWidth(camera) * 1.5f;

    /// <summary>
    /// Some part of him is seen: chest, head or a side; or his head will be, as soon as the eye moves to a side, up, down or to the hero.
    /// </summary>
    static bool IsOpen(Vector3 eye, Vector3 position, Vector3 aside, float girth) =>
        !(IsHidden(eye, position) && IsHidden(eye, position + head) && IsHidden(eye, position + aside * girth)
            && IsHidden(eye, position - aside * girth)
            && StaysHidden(eye, aside, position + head) && StaysHidden(eye, -aside, position + head)
            && IsHidden(Lean(eye, Vector3.UnitY), position + head) && StaysHidden(eye, -Vector3.UnitY, position + head)
            && IsHiddenFromHero(position + head));

    /// <summary>The eye jumps up to him as soon as a wall comes between them.</summary>
    static bool IsHiddenFromHero(Vector3 position) =>
        ServiceLocator.GetPlayerModel().Transform.OrNull() is not { } hero || IsHidden(hero.Position + chest + head, position);

    /// <summary>Also when the eye moves to this side, or falls past a roof.</summary>
    static bool StaysHidden(Vector3 eye, Vector3 aside, Vector3 position) => Lean(eye, aside) is var farthest
        && IsHidden(farthest, position) && IsHidden(Vector3.Lerp(eye, farthest, NextFrame), position);

    /// <summary>As far as the walls beside the eye allow, and not quite up to them.</summary>
    static Vector3 Lean(Vector3 eye, Vector3 aside) => eye + aside * FreeWay(eye, aside * Sway) * 0.9f;

    /// <summary>Degrees from the middle of the picture to its side.</summary>
    static float HalfWidth(Camera camera) =>
        MathF.Atan(camera.HalfHeight * camera.Aspect) * Maths.RadiansToDegrees;
}

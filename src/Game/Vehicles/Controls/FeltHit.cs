using App.Fighting;

namespace App.Vehicles;

/// <summary>
/// What the player feels and sees of a hit: the picture shakes, sparks and dust fly, and a wall along which he goes on costs speed.
/// </summary>
public sealed class FeltHit
{
    /// <summary>By how many metres the picture shakes for each metre a second that is lost, and at most.</summary>
    const float Shaking = 0.02f, Hardest = 0.25f;

    /// <summary>
    /// The metres a second along a wall that are lost for each that the wall took. Afterwards a car scrapes along it nearly freely, or it
    /// would stay there.
    /// </summary>
    const float Grip = 0.5f;

    /// <summary>Metres a second that are lost when sparks and dust fly, and when its driver also sees them over his roof.</summary>
    const float Hard = 3, Harder = 6.5f;

    /// <summary>By how much more up than back sparks and dust of a hard hit fly: else the car would hide them.</summary>
    const float Upwards = 2;

    /// <summary>How straight it runs into something at least that breaks its radiator, as a cosine.</summary>
    const float Square = 0.5f;

    /// <summary>Seconds in which all parts that touch belong to one hit.</summary>
    const float Duration = 0.3f;

    /// <summary>
    /// Metres a second from which a vehicle scrapes along something, and that a wall takes in a second from the last speed on: a slow one
    /// gets away from there.
    /// </summary>
    const float Scraping = 4, Scraped = 3, Fast = 14;

    /// <summary>Seconds from one shower of sparks to the next.</summary>
    const float Shower = 0.12f;

    /// <summary>How much a touch looks up at most: a landing is no crash.</summary>
    const float Upright = 0.5f;

    public SceneObject? effect, hardEffect, steam, sparks;

    /// <summary>Metres above the place of a hard hit where they begin, for the same reason.</summary>
    public float raised = 0.8f;

    float begunAt = float.MinValue, scrapedAt = float.MinValue, sparkedAt = float.MinValue;
    bool wasHard;

    /// <param name="lost">Metres a second.</param>
    internal void Feel(Body body, in Collision hit, float lost)
    {
        CameraShake.Begin(MathF.Min(lost * Shaking, Hardest));
        var isNew = Time.PhysicsNow >= begunAt + Duration;
        // What breaks loose hardly slows it, and often stands before a wall.
        var isHard = lost > Harder && !hit.Other.Find<IBreakableProp>().Exists();
        if (MathF.Abs(hit.Normal.Y) > Upright || hit.Points.Count == 0 || !isNew && (wasHard || !isHard))
            return;
        (begunAt, wasHard) = (Time.PhysicsNow, isHard);
        if (isNew && hit.Other.Object.Layer == Layers.Climbable)
            Graze(body, hit.Normal, lost);
        if (isHard)
            Burst(body, hit.Points.Middle + Vector3.UnitY * raised, hit.Normal);
        else if (lost > Hard)
            Show(effect, hit.Points[0], hit.Normal);
    }

    /// <summary>In each physics step in which something touches.</summary>
    internal void Scrape(Body body, in Collision touch)
    {
        var (isWall, speed) = (touch.Other.Object.Layer == Layers.Climbable, body.Velocity.Length());
        if (speed < Scraping || MathF.Abs(touch.Normal.Y) > Upright || touch.Points.Count == 0
            || !isWall && touch.OtherObject.Tag != Tags.Vehicle)
            return;
        // Several parts may touch.
        if (isWall && Time.PhysicsNow > scrapedAt)
        {
            var lost = Scraped * Maths.InverseLerp(Scraping, Fast, speed) * Time.PhysicsStep;
            (scrapedAt, body.Velocity) = (Time.PhysicsNow, body.Velocity * (1 - lost / speed));
        }
        if (Time.PhysicsNow < sparkedAt + Shower)
            return;
        sparkedAt = Time.PhysicsNow;
        Show(sparks, touch.Points[0], touch.Normal);
    }

    void Burst(Body body, Vector3 place, Vector3 normal)
    {
        Show(hardEffect, place, normal + Vector3.UnitY * Upwards);
        if (Vector3.Dot(normal, body.Transform.Forward) < -Square)
            Show(steam, place, Vector3.UnitZ).OrNull()?.SetParent(body.Object);
    }

    static SceneObject? Show(SceneObject? effect, Vector3 place, Vector3 normal) =>
        effect.Exists() ? ServiceLocator.Get<SmartPooler>().OrNull()?.Pop(effect, place, Maths.LookRotation(normal)) : null;

    static void Graze(Body body, Vector3 normal, float lost)
    {
        var along = Maths.Flat(body.Velocity - normal * Vector3.Dot(body.Velocity, normal));
        body.Velocity -= Maths.SafeNormalize(along) * MathF.Min(along.Length(), lost * Grip);
    }
}

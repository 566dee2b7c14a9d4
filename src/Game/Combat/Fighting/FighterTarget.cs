namespace App.Fighting;

/// <summary>Whom the hero fights: the living enemy around him whom the player means.</summary>
sealed class FighterTarget(Transform hero)
{
    /// <summary>Enemies are looked for around a point this high above his feet.</summary>
    const float SearchHeight = 1;

    /// <summary>Somebody who stands aside of where the player wants to go, or looks, seems farther by
    /// so many metres, behind him twice that.</summary>
    const float Aside = 0.9f;

    /// <summary>Metres by which somebody seems farther who lies there or gets up: no fist strikes him, and others don't wait.</summary>
    const float OnTheGround = 2;

    const int People = 1 << Layers.Enemy;

    static readonly List<Collider> around = [];

    Transform? enemy;
    Transform bone = null!;
    Health health = null!;
    RagdollHelper? ragdoll;

    /// <summary>Metres from the middle of somebody large to his skin, which is what fists reach; people are thin.</summary>
    float girth;

    public Health? Health => Exists ? health : null;

    /// <summary>Whoever has vanished, swallowed or fetched back, is nobody to fight, though his body waits for its next use.</summary>
    public bool Exists => enemy.Exists() && enemy.Object.ActiveInHierarchy;

    /// <summary>The body, wherever it has fallen to.</summary>
    public Vector3 Position =>
        girth > 0 ? Maths.MoveTowards(enemy!.Position, hero.Position, girth) : ragdoll.OrNull()?.Whereabouts ?? enemy!.Position;

    public void Search(float radius, float lostDistance)
    {
        if (Exists && (health.Dead() || Vector3.Distance(hero.Position, bone.Position) - girth >= lostDistance))
            enemy = null;
        var course = Course();
        var nearest = Exists ? Remoteness(Position, course) + Delay(ragdoll) : float.MaxValue;
        PhysicsQuery.OverlapSphere(hero.Position + Vector3.UnitY * SearchHeight, radius, around, People);
        foreach (var collider in around)
        {
            var remoteness = Remoteness(collider.Transform.Position, course);
            if (remoteness >= nearest)
                continue;
            var found = WhoIs.Resolve(collider, WhoIs.Entities.Enemy);
            if (found.IsEmpty)
                found = WhoIs.Resolve(collider, WhoIs.Entities.Boss);
            if (found.IsEmpty || !found.Transform!.TryFind(out Health? candidate) || candidate.Dead())
                continue;
            remoteness += Delay(found.Transform.Find<RagdollHelper>());
            if (remoteness >= nearest)
                continue;
            Take(found.Transform, candidate);
            nearest = remoteness;
        }
    }

    /// <summary>Before his fists, up to so many metres away.</summary>
    public bool IsWithin(float reach)
    {
        if (!Exists)
            return false;
        var way = Maths.Flat(Position - hero.Position);
        return way.Length() < reach && Vector3.Dot(way, hero.Forward) >= 0 && MathF.Abs(Position.Y - hero.Position.Y) < SearchHeight;
    }

    /// <summary>The stick tells; at rest, the player's eyes do.</summary>
    static Vector3 Course()
    {
        var (directions, stick) = (ViewDirections.Now, InputUtils.Joystick.GetAxes());
        return stick == Vector2.Zero ? directions.Ahead : Maths.SafeNormalize(directions.Way(stick.X, stick.Y));
    }

    float Remoteness(Vector3 place, Vector3 course)
    {
        var way = place - hero.Position;
        return way.Length() + Aside * (1 - Vector3.Dot(Maths.SafeNormalize(Maths.Flat(way)), course));
    }

    static float Delay(RagdollHelper? person) => person.OrNull()?.Ragdolled == true ? OnTheGround : 0;

    void Take(Transform target, Health ofTarget)
    {
        (enemy, health) = (target, ofTarget);
        bone = ofTarget.GetTargetBone();
        ragdoll = target.Find<RagdollHelper>();
        girth = !ragdoll.Exists() && target.TryFind(out CapsuleCollider? body) ? body.radius : 0;
    }
}

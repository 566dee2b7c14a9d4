namespace App.Fighting;

/// <summary>Whom the hero faces in a fight: the nearest living enemy around him.</summary>
sealed class FighterTarget(Transform hero)
{
    /// <summary>Enemies are looked for around a point this high above his feet.</summary>
    const float SearchHeight = 1;
    const int People = 1 << Layers.Enemy;

    static readonly List<Collider> around = [];

    Transform? enemy;
    Transform bone = null!;
    Health health = null!;
    RagdollHelper? ragdoll;

    public Health? Health => Exists ? health : null;

    public bool Exists => enemy.Exists();

    /// <summary>The body, wherever it has fallen to.</summary>
    public Vector3 Position => ragdoll.Exists() && ragdoll.VeryRagdolled ? bone.Position : enemy!.Position;

    public void Search(float radius, float lostDistance)
    {
        var nearest = 0f;
        if (Exists)
        {
            nearest = Vector3.Distance(hero.Position, bone.Position);
            if (health.Dead() || nearest >= lostDistance)
            {
                enemy = null;
                nearest = 0;
            }
        }
        PhysicsQuery.OverlapSphere(hero.Position + Vector3.UnitY * SearchHeight, radius, around, People);
        foreach (var collider in around)
        {
            var distance = Vector3.Distance(hero.Position, collider.Transform.Position);
            if (Exists && distance >= nearest)
                continue;
            var found = WhoIs.Resolve(collider, WhoIs.Entities.Enemy);
            if (found.IsEmpty || !found.Transform!.TryFind(out Health? candidate) || candidate.Dead())
                continue;
            Take(found.Transform, candidate);
            nearest = distance;
        }
    }

    void Take(Transform target, Health ofTarget)
    {
        (enemy, health) = (target, ofTarget);
        bone = ofTarget.GetTargetBone();
        ragdoll = target.Find<RagdollHelper>();
    }
}

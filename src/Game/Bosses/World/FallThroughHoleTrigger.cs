namespace App.Bosses;

/// <summary>The mouth of a hole: over it the ground carries neither the player nor anybody else. Nobody stays below the street.</summary>
public sealed class FallThroughHoleTrigger : Component
{
    /// <summary>Metres: how much ground around the hole gives way, from how high it is looked for, and how deep.</summary>
    const float GroundRadius = 6, LookFrom = 9, LookDown = 999;

    /// <summary>Metres below the mouth from which on somebody is not in the street any more.</summary>
    const float Step = 0.4f;

    /// <summary>Metres below the mouth; whoever is pressed out of the hole deeper down is brought back.</summary>
    public float deepest = 6;

    public int GroundRaycastMask = Layers.Mask(Layers.Ground);

    readonly RayHit[] hits = new RayHit[16];

    /// <summary>Of all whom the ground doesn't carry now, or who are below it.</summary>
    readonly List<Collider> fallen = new(8);
    int found;
    Collider? playerCollider;
    GameplayEffect? gameplayEffect;
    InsideHoleTrigger? insideHoleTrigger;

    protected override void OnCreated()
    {
        playerCollider = ServiceLocator.GetPlayerModel().HeroObject.OrNull()?.Find<CapsuleCollider>();
        gameplayEffect = FindAbove<GameplayEffect>(includeInactive: true);
        insideHoleTrigger = FindBelow<InsideHoleTrigger>(includeInactive: true);
        ServiceLocator.SubscribeMessage(MessageID.Player.Respawned, this, OnPlayerRespawned);
    }

    /// <summary>The hole closes.</summary>
    protected override void OnDisabled()
    {
        for (var i = fallen.Count - 1; i >= 0; i--)
        {
            var person = fallen[i];
            Forget(person);
            if (person.Exists() && IsBelow(person))
                PutBack(person, Transform.Position + Vector3.UnitY * 0.2f);
        }
    }

    protected override void OnPhysicsStep()
    {
        for (var i = fallen.Count - 1; i >= 0; i--)
        {
            var person = fallen[i];
            // Taken out of the city, or lying limp in the street.
            if (!person.Exists() || !person.Object.ActiveInHierarchy || !person.Enabled && !IsBelow(person))
                Forget(person);
            else if (person.Object.Whereabouts.Y < Transform.Position.Y - deepest)
            {
                gameplayEffect.OrNull()?.Deactivate();
                return;
            }
        }
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        if (FallingBody(contact.Other).OrNull() is not { } body || !body.TryFind(out Collider? own))
            return;
        found = PhysicsQuery.SphereCastAll(
            Transform.Position + Vector3.UnitY * LookFrom, GroundRadius, -Vector3.UnitY, hits, LookDown, GroundRaycastMask,
            Triggers.Ignore);
        // It stays open for as long as somebody is in it.
        gameplayEffect.OrNull()?.Enabled = false;
        SetGround(own, isThere: false);
        fallen.AddUnique(own);
    }

    protected override void OnTriggerExit(Contact contact)
    {
        // Whoever vanishes from the hole stands elsewhere before it notices that he isn't inside any more.
        if (FallingBody(contact.Other).OrNull() is { } body && body.TryFind(out Collider? own)
            && !(insideHoleTrigger.OrNull()?.IsInside(body) == true && IsBelow(own)))
            Resetcollision(own);
    }

    public void Resetcollision(Collider collider)
    {
        SetGround(collider, isThere: true);
        // Whoever was pressed out sideways is still below the street.
        if (!IsBelow(collider))
            fallen.Remove(collider);
        gameplayEffect.OrNull()?.Enabled = true;
    }

    /// <summary>He flies out of the hole, limp.</summary>
    public void ThrowOut(Health person, Vector3 velocity)
    {
        if (!person.TryFind(out CapsuleCollider? own) || !person.TryFind(out RagdollHelper? ragdoll))
            return;
        PutBack(own, Transform.Position + Vector3.UnitY);
        Resetcollision(own);
        ragdoll.Ragdolled = true;
        ragdoll.SetRagdollVelocity(velocity);
    }

    /// <summary>He is there at once, on his feet or limp as before.</summary>
    public void PutDown(Health person, Vector3 place)
    {
        if (!person.TryFind(out CapsuleCollider? own))
            return;
        PutBack(own, place + Vector3.UnitY * 0.2f);
        Resetcollision(own);
    }

    /// <summary>The player, or one of the people of the city.</summary>
    static Health? FallingBody(Collider collider) =>
        !collider.isTrigger && collider.Body.Exists() && collider.Object.Tag is Tags.Player or Tags.Enemy
            && collider.FindAbove<Health>().OrNull() is { } health
        && health.Object.Tag is Tags.Player or Tags.Enemy ? health : null;

    bool IsBelow(Collider person) => person.Object.Whereabouts.Y < Transform.Position.Y - Step;

    void Forget(Collider person)
    {
        fallen.Remove(person);
        if (person.Exists())
            SetGround(person, isThere: true);
        gameplayEffect.OrNull()?.Enabled = true;
    }

    static void PutBack(Collider person, Vector3 place)
    {
        var isLimp = person.TryFind(out RagdollHelper? ragdoll) && ragdoll.VeryRagdolled;
        ragdoll.OrNull()?.ResetStates();
        person.Transform.Position = place;
        if (person.Body.Exists())
            person.Body.Velocity = Vector3.Zero;
        if (!isLimp)
            return;
        // A limp body lies elsewhere than its person, and only a clip would bring it back to him.
        ragdoll!.HipsTransform.Position = place + Vector3.UnitY;
        ragdoll.Ragdolled = true;
    }

    void SetGround(Collider body, bool isThere)
    {
        for (var i = 0; i < found; i++)
            if (hits[i].Collider.Exists())
                body.IgnoreCollision(hits[i].Collider, !isThere);
        // Feet that feel for the ground would hold him up as well.
        if (body.TryFind(out CharacterControl? walker))
            walker.groundRaycastMask = isThere
                ? walker.groundRaycastMask | GroundRaycastMask : walker.groundRaycastMask & ~GroundRaycastMask;
    }

    /// <summary>He is somewhere else now, and the hole can close.</summary>
    void OnPlayerRespawned()
    {
        if (playerCollider.Exists())
            Forget(playerCollider);
    }
}

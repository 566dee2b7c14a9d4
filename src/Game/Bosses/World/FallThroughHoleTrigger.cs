namespace App.Bosses;

/// <summary>The mouth of a hole: over it the ground carries neither the player nor anybody else.</summary>
public sealed class FallThroughHoleTrigger : Component
{
    /// <summary>Metres: how much ground around the hole gives way, from how high it is looked for, and how deep.</summary>
    const float GroundRadius = 6, LookFrom = 9, LookDown = 999;

    /// <summary>Metres below the mouth; whoever is pressed out of the hole deeper down is brought back.</summary>
    public float deepest = 6;

    public int GroundRaycastMask = Layers.Mask(Layers.Ground);

    readonly RayHit[] hits = new RayHit[16];
    int found;
    Collider? playerCollider;
    GameplayEffect? gameplayEffect;
    InsideHoleTrigger? insideHoleTrigger;
    bool isPlayerFalling;

    protected override void OnCreated()
    {
        playerCollider = ServiceLocator.GetPlayerModel().HeroObject.OrNull()?.Find<CapsuleCollider>();
        gameplayEffect = FindAbove<GameplayEffect>(includeInactive: true);
        insideHoleTrigger = FindBelow<InsideHoleTrigger>(includeInactive: true);
        ServiceLocator.SubscribeMessage(MessageID.Player.Respawned, this, OnPlayerRespawned);
    }

    protected override void OnDestroyed()
    {
        if (ServiceLocator.GetMessages() is not null)
            ServiceLocator.UnsubscribeMessage(MessageID.Player.Respawned, this, OnPlayerRespawned);
    }

    /// <summary>The hole closes: nobody stays below the street.</summary>
    protected override void OnDisabled()
    {
        if (isPlayerFalling && playerCollider.Exists())
            BringBack(playerCollider);
    }

    protected override void OnPhysicsStep()
    {
        if (isPlayerFalling && playerCollider.Exists() && Whereabouts(playerCollider).Y < Transform.Position.Y - deepest)
            gameplayEffect.OrNull()?.Deactivate();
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
        isPlayerFalling |= own == playerCollider;
    }

    protected override void OnTriggerExit(Contact contact)
    {
        if (FallingBody(contact.Other).OrNull() is { } body && insideHoleTrigger.OrNull()?.IsInside(body) != true
            && body.TryFind(out Collider? own))
            Resetcollision(own);
    }

    public void Resetcollision(Collider collider)
    {
        SetGround(collider, isThere: true);
        // Whoever was pressed out sideways is still below the street.
        isPlayerFalling &= collider != playerCollider || Whereabouts(collider).Y < Transform.Position.Y;
        gameplayEffect.OrNull()?.Enabled = true;
    }

    /// <summary>The player, or one of the people of the city.</summary>
    static Health? FallingBody(Collider collider) =>
        !collider.isTrigger && collider.Body.Exists() && collider.Object.Tag is Tags.Player or Tags.Enemy
            && collider.FindAbove<Health>().OrNull() is { } health
        && health.Object.Tag is Tags.Player or Tags.Enemy ? health : null;

    static Vector3 Whereabouts(Collider person) => person.Find<RagdollHelper>().OrNull()?.Whereabouts ?? person.Transform.Position;

    void BringBack(Collider person)
    {
        Resetcollision(person);
        if (!isPlayerFalling)
            return;
        isPlayerFalling = false;
        person.Find<RagdollHelper>().OrNull()?.ResetStates();
        person.Transform.Position = Transform.Position + Vector3.UnitY * 0.2f;
        if (person.Body.Exists())
            person.Body.Velocity = Vector3.Zero;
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
    void OnPlayerRespawned(object? sender, object? data)
    {
        if (playerCollider.Exists())
            Resetcollision(playerCollider);
        isPlayerFalling = false;
    }
}

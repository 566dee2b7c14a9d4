namespace App.Powers;

/// <summary>Its owner vanishes, and lands with a blast where he aimed.</summary>
public sealed class AbilityTeleport : AbilityBlast
{
    /// <summary>Metres around the owner's middle that have to be free where he lands, and between two tries.</summary>
    const float Girth = 0.35f, Step = 0.5f;
    const int Tries = 8;

    /// <summary>Metres over the floor between which nothing may be in his way: floors are uneven.</summary>
    const float Soles = 0.1f, Crown = 1.85f;

    /// <summary>Metres below an aim from where the floor under it is looked for: it may lie on a ceiling.</summary>
    const float Ceiling = 0.3f;

    static readonly int obstacles = Layers.Mask(Layers.Default, Layers.Climbable, Layers.Ground, Layers.Impact);
    static readonly Collider[] inTheWay = new Collider[4];

    Vector3 positionToTeleport;
    Body? ownerRigidbody;
    RigidbodyHelper? ownerRigidbodyHelper;
    NavigationAgent? ownerNavmesh;
    bool isHeld;

    protected override void OnInitialized()
    {
        base.OnInitialized();
        (ownerRigidbody, ownerRigidbodyHelper) = (Owner.Find<Body>(), Owner.Find<RigidbodyHelper>());
        ownerNavmesh = Owner.Find<NavigationAgent>();
    }

    protected override void OnActivated(Vector3 position)
    {
        Transform.Position = OwnersPlace;
        Hold(true);
        ShowEffect();
        positionToTeleport = position;
    }

    protected override void OnCastingFinished()
    {
        if (!IsRunning)
            return;
        StandUp();
        if (ownerNavmesh.Exists() && ownerNavmesh.Enabled)
            ownerNavmesh.Warp(positionToTeleport);
        else
            Owner.Transform.Position = FreePlace(positionToTeleport);
        Transform.Position = Owner.Transform.Position;
        Hold(false);
        ShowEffect();
        Explode(positionToTeleport);
    }

    /// <summary>Whatever ends it early, the owner can move again.</summary>
    protected override void OnDeactivated()
    {
        base.OnDeactivated();
        Hold(false);
    }

    protected override void OnOwnerDied() => Deactivate();

    /// <summary>Whoever lies on the ground, is just getting up or hangs in a claw arrives on his feet.</summary>
    void StandUp()
    {
        if (!Owner.TryFind(out RagdollHelper? body) || !body.Ragdolled)
            return;
        body.ResetInPlace();
        Owner.Find<PlayerAnimatorHandler>().OrNull()?.ResetStates();
    }

    void Hold(bool held)
    {
        if (isHeld == held)
            return;
        isHeld = held;
        if (ownerRigidbodyHelper.Exists())
            ownerRigidbodyHelper.SetKinematic(held, this);
        else
            ownerRigidbody.OrNull()?.isKinematic = held;
    }

    /// <summary>
    /// He may have aimed at a wall, a car or a ceiling: the first place on top, in front of it or on the floor where he can stand.
    /// </summary>
    Vector3 FreePlace(Vector3 aim)
    {
        var back = Maths.SafeNormalize(Maths.Flat(Owner.Transform.Position - aim));
        var aside = Vector3.Cross(Vector3.UnitY, back) * Step;
        for (var i = 0; i < Tries; i++)
        {
            var (ahead, above) = (aim + back * (Girth + i * Step), aim + Vector3.UnitY * (i * Step));
            if (IsFree(above))
                return above;
            if (TryStand(ahead, out var place) || TryStandBeside(ahead, aside, out place) || TryStandBeside(ahead, -aside, out place))
                return place;
        }
        return Owner.Transform.Position;
    }

    /// <summary>There, or on the floor below.</summary>
    static bool TryStand(Vector3 at, out Vector3 place)
    {
        place = at;
        if (IsFree(place))
            return true;
        place = GroundBelow(at - Vector3.UnitY * Ceiling);
        return IsFree(place);
    }

    /// <summary>Whoever looks along a street aims at houses beside him, and the way back to him leads along their walls.</summary>
    static bool TryStandBeside(Vector3 at, Vector3 step, out Vector3 place)
    {
        place = at;
        return !PhysicsQuery.Line(at, at + step, out _, obstacles, Triggers.Ignore) && TryStand(at + step, out place);
    }

    static bool IsFree(Vector3 feet) => PhysicsQuery.OverlapCapsule(
        feet + Vector3.UnitY * (Soles + Girth), feet + Vector3.UnitY * (Crown - Girth), Girth, inTheWay, obstacles, Triggers.Ignore) == 0;
}

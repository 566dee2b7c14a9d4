namespace App.Powers;

/// <summary>A hole in the ground that hunts people, draws in what is near and swallows what it touches.</summary>
public sealed class AbilityWormHole : Ability
{
    /// <summary>Seconds from one look around to the next, and that it stays open at least.</summary>
    const float HuntEvery = 0.5f, PullEvery = 0.75f, LeastSeconds = 10;

    /// <summary>How it looks: degrees a second, the share by which it grows and shrinks, and metres above the ground.</summary>
    const float Spin = 150, Breath = 0.2f, Rise = 0.1f;

    /// <summary>Whoever is higher or lower than this isn't hunted; nearer, the hole closes in by this share of the way a second.</summary>
    const float HuntHeight = 3, HuntSpeed = 3;

    /// <summary>Newtons for each metre to the hole, and metres a second down through it and towards its middle.</summary>
    const float PullForce = 250, SinkSpeed = 8, CenterSpeed = 5;

    /// <summary>Metres below the ground at which somebody dies, and at which he is gone.</summary>
    const float DeadlyDepth = 5, LastDepth = 10;

    public SceneObject? hole;
    public AbilityWormHoleDetection? holeDetection;
    public Vector3 holeDefaultScale = new(3, 0.001f, 3);

    /// <summary>Metres: how far the hole can be opened, and how far from the player it hunts.</summary>
    public float maxDistanceToTarget = 50;

    /// <summary>Metres; larger things widen the hole no further.</summary>
    public float maxAxisSize = 12;

    /// <summary>Metres: a street and its pavement are one ground.</summary>
    const float Kerb = 0.2f;

    static readonly string[] pulledTags = [Tags.Vehicle, Tags.Enemy, Tags.Breakable, Tags.DestroyableVegetation];

    readonly List<SwallowedBody> targetsToDone = [];
    readonly List<Body> pullHoleTargets = [];
    readonly List<SceneObject> around = new(256), tagged = new(256);
    PlayerModel player = null!;
    VirtualTarget? virtualTarget;
    Health? holeTarget;
    Vector3 holeTargetScale;
    float holeMovingSpeed, yPosition;
    bool isGrowing = true, forceDeactivated;

    /// <summary>On the physics clock: it hunts nobody before the first, and may close after the second.</summary>
    float holeBlockTime, wormHoleTimeAction;

    Transform Hole => hole!.Transform;

    /// <summary>From its middle: half as far again as its edge.</summary>
    float PullDistance => Hole.LocalScale.X * 0.75f;

    /// <summary>Seconds until it may close.</summary>
    public float GetHoleTimeDeactivation() => MathF.Max(LeastSeconds, PlayerOwner.GetAttributeValue(AttributeType.WormHoleTimeAction));

    protected override void OnInitialized()
    {
        player = ServiceLocator.GetPlayerModel();
        virtualTarget = ServiceLocator.Get<VirtualTarget>();
        holeDetection!.CollisionHit = Swallow;
        holeTargetScale = holeDefaultScale;
    }

    /// <summary>Only on the ground on which the hero stands.</summary>
    protected override bool CanActivate() =>
        player.PlayerAnimatorHandler.OrNull()?.OnGround == true && virtualTarget.Exists() && virtualTarget.Hitting
        && AimedGround() is var ground && Vector3.Distance(ground, player.Transform!.Position) <= maxDistanceToTarget
        && MathF.Abs(ground.Y - player.Transform!.Position.Y) <= Kerb && base.CanActivate();

    protected override void OnActivated(Vector3 position)
    {
        position = GroundBelow(position);
        forceDeactivated = false;
        wormHoleTimeAction = Time.PhysicsNow + GetHoleTimeDeactivation();
        holeBlockTime = Time.PhysicsNow + Chance.Range(0.75f, 1.5f);
        (holeTargetScale, yPosition) = (holeDefaultScale, position.Y + Rise);
        (Hole.LocalScale, Hole.Position) = (holeDefaultScale, position);
        hole!.Active = true;
        Invoke(SetTargetToPursuite, HuntEvery, HuntEvery);
        Invoke(SetPullTargets, PullEvery, PullEvery);
    }

    protected override void OnDeactivated()
    {
        forceDeactivated = true;
        DeactivateHole();
        Object.Active = false;
    }

    protected override void OnOwnerDied() => Deactivate();

    protected override void OnDestroyed() => DeactivateHole();

    protected override void OnUpdate(float deltaTime)
    {
        if (!IsRunning)
            return;
        ClearHoleTarget();
        Move(deltaTime);
        Hole.Rotate(Vector3.UnitY * (Spin * deltaTime));
        Breathe(deltaTime);
        PullTargetsIntoHole(deltaTime);
        foreach (var swallowed in targetsToDone)
            if (swallowed.Target.Exists())
                Sink(swallowed.Target, deltaTime);
        DespawnDoneObjects();
        if (targetsToDone.Count == 0 && wormHoleTimeAction < Time.PhysicsNow)
            Deactivate();
    }

    /// <summary>Whoever aims at somebody, or at a car, wants the hole under him.</summary>
    Vector3 AimedGround()
    {
        var point = virtualTarget!.Hit.Point;
        return virtualTarget.Hit.Collider.OrNull()?.Body.Exists() == true ? GroundBelow(point) : point;
    }

    void ClearHoleTarget()
    {
        if (!holeTarget.Exists() || !holeTarget.Object.ActiveInHierarchy
            || Vector3.Distance(holeTarget.Object.Whereabouts, Hole.Position) > maxDistanceToTarget
            || targetsToDone.Count == 0 && holeTarget.Dead())
            holeTarget = null;
    }

    /// <summary>Hunts while it has nothing else to do.</summary>
    void Move(float deltaTime)
    {
        if (holeTarget.Exists() && pullHoleTargets.Count == 0 && targetsToDone.Count == 0 && Time.PhysicsNow > holeBlockTime)
        {
            // It takes some seconds to get going.
            holeMovingSpeed = float.Lerp(holeMovingSpeed, HuntSpeed, deltaTime / 3);
            Hole.Position = Maths.Lerp(Hole.Position, holeTarget.Object.Whereabouts with { Y = yPosition }, holeMovingSpeed * deltaTime);
            return;
        }
        holeMovingSpeed = 0;
        Hole.Position = Maths.Lerp(Hole.Position, Hole.Position with { Y = yPosition }, 2 * deltaTime);
    }

    void Breathe(float deltaTime)
    {
        var goal = holeTargetScale * (isGrowing ? 1 + Breath : 1 - Breath);
        Hole.LocalScale = Maths.Lerp(Hole.LocalScale, goal, 2 * deltaTime);
        if (Vector3.Distance(Hole.LocalScale, goal) < 0.05f)
            isGrowing = !isGrowing;
    }

    void PullTargetsIntoHole(float deltaTime)
    {
        for (var i = pullHoleTargets.Count - 1; i >= 0; i--)
            if (pullHoleTargets[i].Exists())
                pullHoleTargets[i].Transform.Position = Maths.MoveTowards(pullHoleTargets[i].Transform.Position, Hole.Position, deltaTime);
            else
                pullHoleTargets.RemoveAt(i);
    }

    /// <summary>Over the middle, nose down, and through the ground.</summary>
    void Sink(SceneObject target, float deltaTime)
    {
        var body = target.Transform;
        body.Position = Maths.MoveTowards(body.Position, Hole.Position with { Y = body.Position.Y }, CenterSpeed * deltaTime);
        var aside = Maths.Flat(body.Position - Hole.Position).Length();
        if (aside < Hole.LocalScale.X / 2)
        {
            // Not quite straight down, or nothing would tell which way it is turned.
            var down = Maths.LookRotation(Maths.SafeNormalize(Hole.Position - body.Position - Vector3.UnitY * 1000 + body.Forward));
            body.Rotation = Quaternion.Slerp(body.Rotation, down, Math.Min(1, CenterSpeed * deltaTime * 0.4f));
        }
        if (aside < getMaxAxisSizeOfTarget(target) / 2)
            body.Position -= Vector3.UnitY * (SinkSpeed * deltaTime);
        if (Hole.Position.Y - body.Position.Y <= DeadlyDepth || !target.TryFind(out Health? health) || health.Dead())
            return;
        if (target.Layer == Layers.Enemy)
            health.ApplyNamelessDamage(health.MaxHealth, damageType: 0);
        holeBlockTime = Time.PhysicsNow + Chance.Range(2f, 5f);
    }

    void DespawnDoneObjects()
    {
        for (var i = targetsToDone.Count - 1; i >= 0; i--)
        {
            var swallowed = targetsToDone[i];
            var target = swallowed.Target;
            if (target.Exists() && MathF.Abs(Hole.Position.Y - target.Transform.Position.Y) <= LastDepth && !forceDeactivated)
                continue;
            targetsToDone.RemoveAt(i);
            swallowed.Restore();
            if (target.Exists())
                SwallowedBody.Remove(target, Owner);
        }
    }

    void DeactivateHole()
    {
        forceDeactivated = true;
        DespawnDoneObjects();
        foreach (var body in pullHoleTargets)
            LetGo(body);
        pullHoleTargets.Clear();
        hole.SetActiveSafe(false);
        CancelInvokes();
        holeTarget = null;
    }

    float getMaxAxisSizeOfTarget(SceneObject target) => target.FindBelow<BoxCollider>(includeInactive: true).OrNull() is { size: var size }
        ? MathF.Max(MathF.Max(holeDefaultScale.X, size.X), MathF.Max(size.Y, size.Z)) : Hole.LocalScale.X;

    /// <summary>Wide enough for the largest that it has to swallow. People, posts and trunks fit as it is.</summary>
    void SetholeSizeByAddedTarget(SceneObject target)
    {
        if (targetsToDone.Count == 0)
            holeTargetScale = holeDefaultScale;
        if (target.Layer == Layers.Enemy || !target.FindBelow<BoxCollider>(includeInactive: true).Exists())
            return;
        var width = 1.5f * MathF.Min(getMaxAxisSizeOfTarget(target), maxAxisSize);
        if (width <= holeTargetScale.X)
            return;
        holeTargetScale = new(width, 0.0015f, width);
        isGrowing = true;
    }

    void Swallow(SceneObject target)
    {
        if (!IsRunning || targetsToDone.Exists(swallowed => swallowed.Target == target) || IsPlayers(target))
            return;
        SetholeSizeByAddedTarget(target);
        if (target.TryFind(out VehicleComponents? vehicle) && vehicle.type == VehicleType.Bicycle)
            vehicle.KickOffCurrentDriver(relocateCharacter: false, relocateForward: true);
        targetsToDone.Add(new(target));
        // Eight gulps for one bench would be too loud.
        if (target.Tag != Tags.FragmentableObject)
            PlaySound(ActivationSound);
    }

    void SetTargetToPursuite()
    {
        if (holeTarget.Exists())
            return;
        FindAround(maxDistanceToTarget, Tags.Vehicle, Tags.Enemy);
        foreach (var one in around)
            if (one.Layer == Layers.Enemy && one.TryFind(out Health? health) && health.Enabled && !health.Dead()
                && Vector3.Distance(one.Whereabouts, player.Transform!.Position) < maxDistanceToTarget
                && MathF.Abs(one.Whereabouts.Y - player.Transform.Position.Y) < HuntHeight)
            {
                holeTarget = health;
                SetholeSizeByAddedTarget(one);
                return;
            }
    }

    void SetPullTargets()
    {
        FindAround(PullDistance, pulledTags);
        foreach (var one in around)
        {
            var isPerson = one.Layer == Layers.Enemy;
            // The hole is busy with him and his vehicle: what is farther away waits for the next time.
            if (isPerson && one.FindAbove<VehicleComponents>().Exists())
                break;
            if (one.TryFind(out Body? body) && pullHoleTargets.Contains(body) || IsPlayers(one)
                || isPerson && Vector3.Distance(one.Whereabouts, Hole.Position) > PullDistance)
                continue;
            // What stands firm only becomes a body by that, or falls to pieces.
            if (!isPerson && one.TryFind(out IBreakableProp? item))
                item.DestroyByForce(Maths.SafeNormalize(Hole.Position - one.Transform.Position), 3);
            if (!one.TryFind(out body))
                continue;
            pullHoleTargets.Add(body);
            if (isPerson && one.TryFind(out RagdollHelper? ragdoll))
            {
                ragdoll.Ragdolled = true;
                body.AddForce((Hole.Position - one.Transform.Position) * PullForce);
            }
            SwallowedBody.SetNavigating(one, false);
        }
        for (var i = pullHoleTargets.Count - 1; i >= 0; i--)
            if (pullHoleTargets[i].Exists() && Vector3.Distance(pullHoleTargets[i].Transform.Position, Hole.Position) > PullDistance)
            {
                LetGo(pullHoleTargets[i]);
                pullHoleTargets.RemoveAt(i);
            }
    }

    /// <summary>He finds his way again.</summary>
    static void LetGo(Body body)
    {
        if (!body.Exists())
            return;
        body.useGravity = true;
        SwallowedBody.SetNavigating(body.Object, true);
    }

    /// <summary>Nearest first.</summary>
    /// <param name="reach">Metres: a city is full of things.</param>
    /// <param name="tags">Of those it looks for.</param>
    void FindAround(float reach, params ReadOnlySpan<string> tags)
    {
        around.Clear();
        var center = Hole.Position;
        foreach (var tag in tags)
        {
            World.FindAllByTag(tag, tagged);
            foreach (var one in tagged)
                if (Vector3.Distance(one.Transform.Position, center) < reach)
                    around.Add(one);
        }
        around.Sort((a, b) => Vector3.DistanceSquared(a.Transform.Position, center)
            .CompareTo(Vector3.DistanceSquared(b.Transform.Position, center)));
    }

    bool IsPlayers(SceneObject target) =>
        target == player.HeroObject || VehiclePlayerHelper.IsPlayerIn(target);
}

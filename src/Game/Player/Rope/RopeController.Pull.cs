namespace App.Player;

/// <summary>What the rope pulls, and how it goes on from frame to frame.</summary>
public sealed partial class RopeController
{
    /// <summary>Metres from the head to the target at which he has arrived.</summary>
    const float Arrived = 0.5f;

    /// <summary>Metres; so near, he only drifts there.</summary>
    const float Near = 7;

    static readonly int Solid = Layers.Seen & ~Layers.Mask(Layers.Player, Layers.Enemy, Layers.Water);

    /// <summary>Metres a second at the end of the way and at its beginning.</summary>
    const float SlowSpeed = 8, FastSpeed = 50;

    /// <summary>Metres a second from which the air is seen.</summary>
    const float WindSpeed = 35;

    /// <summary>So long the rope holds when nothing comes nearer.</summary>
    const float PatienceSeconds = 0.5f;

    /// <summary>Walls that lean back further are roofs.</summary>
    const float SteepestRoof = 0.3f;

    public RopeResult Control(bool ropeButtonPressedDown, bool climbEnabled)
    {
        if (ragdollHelper.Ragdolled)
        {
            Stop();
            FixingRotation = false;
            return default;
        }
        if (FixingRotation && (!rotationDelayTimer.Running() || rotationDelayTimer.Done()))
        {
            FixingRotation = !CharacterRotator.Turn(Transform, rotationPoint!, targetRotation, rotationSpeed * Time.Delta);
            if (!Running() && animatorHandler.Roll)
                KeepFeetUp();
        }
        if (!Running())
            return default;
        fixRotationAroundHead = false;
        line[0] = ropeOuterPosition!.Position;
        if (animatorHandler.PullToRopeState.Running || animatorHandler.PullRopeState.Running)
        {
            if (ropeButtonPressedDown)
            {
                Stop();
                return default;
            }
            if (animatorHandler.PullToRope)
                return FlyOn(climbEnabled);
            HaulOn();
        }
        return default;
    }

    protected override void OnPhysicsStep()
    {
        if (!Running())
            return;
        if (health.Dead())
            Stop();
        else if (animatorHandler.PullToRopeState.Running)
            MoveToTarget();
        else if (animatorHandler.PullRopeState.Running && !fakePullTimer.Running() && pull is { } pulled && pulled.Object.Exists())
            pulled.Body.Velocity = Maths.SafeNormalize(ropeOuterPosition!.Position - pulled.Object.Position) * pulled.Speed;
    }

    /// <summary>Null when the hero himself is to be pulled, or when one yank is all there is.</summary>
    RopePull? FindPull()
    {
        fakePullTimer.Stop();
        var found = WhoIs.Resolve(hit.Collider, WhoIs.Masks.PullableByRope);
        if (found.IsEmpty)
            return null;
        var distance = Vector3.Distance(Transform.Position, found.Transform!.Position);
        // Whoever sits in a vehicle comes with it.
        if (found.Compare(WhoIs.Entities.RagdollableEnemy) && found.GameObject!.Parent.Exists()
            && WhoIs.ResolveGameObject(found.GameObject.Root, WhoIs.Masks.AllVehicles) is { IsEmpty: false } vehicle)
            found = vehicle;
        var isEngined = found.Compare(WhoIs.Entities.Vehicle);
        if (isEngined
            && (distance > RopeVehicles.Reach || found.Transform!.Find<VehicleComponents>().OrNull() is { type: VehicleType.Tank }))
            return null;
        return found.Compare(WhoIs.Masks.AllStreetVehicles) ? PullOf(RopeVehicles.KnockOver(found.Transform!), found.Transform!)
            : isEngined ? PullOf(Yank(found.Transform!), found.Transform!)
            : PullOf(found.Transform!.Find<RagdollHelper>(), found.Transform!);
    }

    RagdollHelper? Yank(Transform vehicle)
    {
        var rider = RopeVehicles.Yank(vehicle, Transform.Position, ropeOuterPosition!.Position);
        if (!rider.Exists())
            fakePullTimer.Run(YankSeconds);
        return rider;
    }

    /// <summary>Somebody falls and is dragged by the hips; without anybody, the vehicle itself comes.</summary>
    RopePull? PullOf(RagdollHelper? person, Transform vehicle)
    {
        if (!person.Exists())
            return Hang(vehicle, VehicleStopDistance, pullStreetVehicleSpeed);
        person.Ragdolled = true;
        var hips = person.HipsTransform;
        var distance = Vector3.Distance(hips.Position, ropeOuterPosition!.Position);
        person.Find<Health>().OrNull()?.ApplyDamage(Damage, DamageTypes.Punch, Object);
        return Hang(hips, pullCurve?.GetHumanStopDistance(distance) ?? 0, pullHumanSpeed);
    }

    static RopePull? Hang(Transform thing, float stopDistance, float speed)
    {
        var body = thing.GetComponentSafe<Body>();
        return body.Exists() ? new(thing, body, stopDistance, speed) : null;
    }

    RopeResult FlyOn(bool climbEnabled)
    {
        if (Vector3.Distance(headPosition!.Position, hit.Point) > Arrived)
        {
            if (wasInWater)
                swim!.WaterSplash();
            wasInWater = false;
            return default;
        }
        fixRotationAroundHead = climbEnabled && hit.Collider.Exists() && hit.Collider.Object.Layer == Layers.Climbable
            && hit.Normal.Y < SteepestRoof;
        if (!fixRotationAroundHead)
            animatorHandler.Roll = true;
        var result = new RopeResult(fixRotationAroundHead, hit);
        Stop();
        return result;
    }

    void HaulOn()
    {
        if (pull is not { } pulled || !pulled.Object.Exists() || fakePullTimer.Done())
        {
            Stop();
            return;
        }
        var distance = Vector3.Distance(pulled.Object.Position, ropeOuterPosition!.Position);
        if (distance < pulled.StopDistance || !fakePullTimer.Running() && IsStuck(distance))
            Stop();
        else
            line[1] = pulled.Object.Position;
    }

    /// <summary>Fast at first, gently at the end.</summary>
    void MoveToTarget()
    {
        var way = hit.Point - headPosition!.Position;
        var distance = way.Length();
        if (distance <= 0.1f)
            return;
        if (IsStuck(distance))
        {
            Stop();
            return;
        }
        if (distance < Near && progress == 0)
            pullToRopeSpeed = SlowSpeed;
        else
        {
            progress += Near / distance * Time.PhysicsStep;
            pullToRopeSpeed = Maths.Lerp(FastSpeed * (1 + GetPullSpeedModifier()), SlowSpeed, progress);
            if (pullToRopeSpeed > WindSpeed)
                particleDir = hit.Point;
        }
        // Not beyond the target in one step.
        body.Velocity = way / distance * MathF.Min(pullToRopeSpeed, distance / Time.PhysicsStep);
    }

    /// <summary>Something is in the way.</summary>
    bool IsStuck(float distance)
    {
        if (distance < nearest - 0.1f)
        {
            nearest = distance;
            stuckTimer.Run(PatienceSeconds);
        }
        return stuckTimer.Done();
    }

    /// <summary>Whoever comes down head first gets his feet under him, not under the ground.</summary>
    void KeepFeetUp()
    {
        var height = bodyCenter!.LocalPosition.Y;
        if (!PhysicsQuery.Ray(bodyCenter.Position, -Vector3.UnitY, out var ground, height, Solid, Triggers.Ignore))
            return;
        Transform.Position += Vector3.UnitY * (height - ground.Distance);
        body.Velocity = body.Velocity with { Y = MathF.Max(0, body.Velocity.Y) };
    }
}

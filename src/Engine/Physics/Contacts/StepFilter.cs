using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;
using Jitter2.LinearMath;

namespace Engine.Physics;

/// <summary>
/// Whoever walks takes a kerb as ground, not as a wall: where he bumps into something low with room above it, it lifts him.
/// What a pinned body is moved into is parted from it gently, nothing light props up a vehicle, and none is stopped by what it only
/// grazes. All other touches stay as they were found.
/// </summary>
internal sealed class StepFilter : INarrowPhaseFilter
{
    /// <summary>Upward part of the normal, at 50 degrees. Steeper than that, the top of a step is no place to stand on.</summary>
    const float Steepest = 0.64f;

    /// <summary>Cosine from which on the top is the very face that he walks against: a slope, and no step.</summary>
    const float SameFace = 0.95f;

    /// <summary>Metres of room that a foot needs up there.</summary>
    const float Tread = 0.2f;

    /// <summary>The simulation parts two things by this share of their overlap in a second.</summary>
    const float PartingRate = 0.2f / Time.PhysicsStep;

    /// <summary>Metres that count at most of what a pinned body overlaps: it doesn't feel what it
    /// was moved into, and would hurl it away.</summary>
    const float DeepestPinned = 0.1f;

    /// <summary>How much upwards a touch has to push a vehicle to lift it.</summary>
    const float Lifting = 0.3f;

    /// <summary>Metres by which the ground has to rise above the underside of a vehicle to be a wall to it.</summary>
    const float LowestWall = 0.1f;

    /// <summary>Metres between the feet of somebody and the wheels of a vehicle that stand on the same ground.</summary>
    const float SameGround = 0.4f;

    /// <summary>How much a vehicle pushes somebody down at least who would lever it up, and how much a touch pushes aside at least
    /// that parts two things that way.</summary>
    const float Levering = 0.05f, Aside = 0.4f;

    /// <summary>Metres that a fast vehicle is pushed aside or lifted at most, instead of being stopped.</summary>
    const float DeepestGraze = 0.2f;

    /// <summary>Metres a second. Whoever comes down more slowly drives.</summary>
    const float SlowestFall = 1;

    /// <summary>Cosine from which on two directions are the same.</summary>
    const float SameWay = 0.8f;

    static readonly DynamicTree.RayCastFilterPre isFirm = static proxy =>
    {
        var collider = ((IColliderShape)proxy).Collider;
        return !collider.isTrigger && IsFirm(collider);
    };

    static readonly DynamicTree.RayCastFilterPost startsOutside = static hit => hit.Lambda > 0;

    readonly TriangleEdgeCollisionFilter edges = new();

    public bool Filter(RigidBodyShape shapeA, RigidBodyShape shapeB,
        ref JVector pointA, ref JVector pointB, ref JVector normal, ref float penetration)
    {
        if (!edges.Filter(shapeA, shapeB, ref pointA, ref pointB, ref normal, ref penetration))
            return false;
        if (penetration < 0 && (IsGrazed(shapeA, shapeB, normal) || IsGrazed(shapeB, shapeA, normal)))
            return false;
        if (penetration > DeepestPinned && StandInEachOther(shapeA, shapeB, normal))
            PartSideways(shapeA, shapeB, ref pointA, pointB, ref normal, out penetration);
        if (!CanRise(shapeA) && !CanRise(shapeB) && !PushesAside(ref normal, ref penetration))
            return false;
        // The normal points from the first to the second.
        if (normal.Y > Lifting && IsFlattened(shapeA, shapeB) || normal.Y < -Lifting && IsFlattened(shapeB, shapeA))
            return false;
        if (MathF.Abs(normal.Y) < Lifting && (IsSeam(shapeA, shapeB) || IsSeam(shapeB, shapeA)))
            return false;
        if (IsOnFootBy(shapeA, shapeB) && !PushesOut(shapeA, shapeB, -1, ref normal, ref penetration)
            || IsOnFootBy(shapeB, shapeA) && !PushesOut(shapeB, shapeA, 1, ref normal, ref penetration))
            return false;
        // Somebody who is led along his way would stop a vehicle dead, or hurl it away.
        if (IsPinned(shapeA) && IsFlattened(shapeA, shapeB) || IsPinned(shapeB) && IsFlattened(shapeB, shapeA))
            return false;
        if (penetration > DeepestPinned && (IsPinned(shapeA) || IsPinned(shapeB)))
        {
            penetration = DeepestPinned;
            pointA = pointB + normal * DeepestPinned;
        }
        var isFirst = Walks(shapeA);
        if (!isFirst && !Walks(shapeB))
            return true;
        var (legs, other) = isFirst ? (shapeA, shapeB) : (shapeB, shapeA);
        if (!IsFirm(((IColliderShape)other).Collider)
            || !IsStep(legs, isFirst ? normal : -normal, isFirst ? pointB : pointA, out var lift))
            return true;
        // Seen in advance, it is nothing to stop at.
        if (penetration < 0)
            return false;
        penetration = lift;
        normal = isFirst ? -JVector.UnitY : JVector.UnitY;
        if (isFirst)
            pointA = pointB - JVector.UnitY * lift;
        else
            pointB = pointA - JVector.UnitY * lift;
        return true;
    }

    /// <summary>
    /// What a fast car will run into is seen in advance, and would stop it dead: at a low edge, where the next house of a row begins, or
    /// before its springs have softened a landing. With a wheel on the ground it goes on if the step takes it only a little into that,
    /// and it either drives and slips past, or falls and lands on top.
    /// </summary>
    static bool IsGrazed(RigidBodyShape vehicle, RigidBodyShape built, JVector normal)
    {
        // What has two wheels is hardly wider than a graze is deep, and would get past everything.
        if (built.RigidBody.MotionType != MotionType.Static || vehicle.RigidBody.Tag is not Body { Wheels.Count: > 2 } car
            || !car.Wheels.Exists(static wheel => wheel.IsGrounded))
            return false;
        ref var moving = ref vehicle.RigidBody.Data;
        ref var still = ref built.RigidBody.Data;
        if (!NarrowPhase.Collision(vehicle, built, moving.Orientation, still.Orientation,
                moving.Position + moving.Velocity * Time.PhysicsStep, still.Position, out _, out _, out var inwards, out var depth)
            || depth > DeepestGraze)
            return false;
        // The shortest way out is back, or through.
        var isHeadOn = MathF.Abs(JVector.Dot(inwards, normal)) > SameWay;
        return moving.Velocity.Y < -SlowestFall ? isHeadOn && inwards.Y < -SameWay
            : !isHeadOn && !IsHemmedIn(vehicle, moving.Position + moving.Velocity * Time.PhysicsStep, moving.Velocity, inwards, depth);
    }

    /// <summary>Something stands on the other side as well, and the vehicle would be wedged between the two.</summary>
    static bool IsHemmedIn(RigidBodyShape vehicle, Vector3 place, Vector3 velocity, Vector3 inwards, float depth)
    {
        var (ahead, aside) = (Maths.SafeNormalize(Maths.Flat(velocity)), -Maths.SafeNormalize(Maths.Flat(inwards)));
        var nose = (place + ahead * (Reach(ahead) - 0.02f)) with { Y = (float)vehicle.WorldBoundingBox.Center.Y };
        return MathF.Abs(inwards.Y) < Lifting && PhysicsWorld.Simulation.DynamicTree.RayCast(
            nose, aside, Reach(aside) + depth, isFirm, startsOutside, out _, out _, out _);

        float Reach(Vector3 way)
        {
            vehicle.SupportMap(JVector.ConjugatedTransform(way, vehicle.RigidBody.Orientation), out var point);
            return Vector3.Dot(JVector.Transform(point, vehicle.RigidBody.Orientation), way);
        }
    }

    /// <summary>Two people on the same ground, of whom one would be pressed into it.</summary>
    static bool StandInEachOther(RigidBodyShape one, RigidBodyShape other, JVector normal) =>
        MathF.Abs(normal.Y) > Lifting && IsPerson(one) && IsPerson(other)
        && MathF.Abs(one.WorldBoundingBox.Min.Y - other.WorldBoundingBox.Min.Y) < SameGround;

    static bool IsPerson(RigidBodyShape shape) => shape.RigidBody.Tag is Body { IsUpright: true, Wheels.Count: 0 };

    static void PartSideways(
        RigidBodyShape one, RigidBodyShape other, ref JVector pointA, JVector pointB, ref JVector normal, out float penetration)
    {
        var way = Maths.SafeNormalize(Maths.Flat((Vector3)other.RigidBody.Position - (Vector3)one.RigidBody.Position));
        normal = way == default ? Vector3.UnitX : way;
        penetration = DeepestPinned;
        pointA = pointB + normal * penetration;
    }

    static bool CanRise(RigidBodyShape shape) => shape.RigidBody.Data.InverseMassVector.Y > 0;

    /// <summary>
    /// Two things of which neither can be moved up or down, like a dog and a kerb. One above the other, they leave each other alone: to
    /// part them, the simulation would hurl the dog for miles along the slightest slope.
    /// </summary>
    static bool PushesAside(ref JVector normal, ref float penetration)
    {
        var aside = Maths.Flat((Vector3)normal);
        var share = aside.Length();
        if (share < Aside)
            return false;
        normal = aside / share;
        penetration *= share;
        return true;
    }

    static bool IsFlattened(RigidBodyShape below, RigidBodyShape above) =>
        above.RigidBody.Tag is Body vehicle && below.RigidBody.Tag is Body thing && WheelGround.Flattens(vehicle, thing);

    static bool IsOnFootBy(RigidBodyShape person, RigidBodyShape vehicle) =>
        vehicle.RigidBody.Tag is Body { Wheels.Count: > 0 } car
            && person.RigidBody.Tag is Body { IsUpright: true, isKinematic: false, Wheels.Count: 0 }
        && MathF.Abs(person.WorldBoundingBox.Min.Y - car.Transform.Position.Y) < SameGround;

    /// <summary>
    /// Somebody may get up under a vehicle, or it leans over his feet in a bend. It only ever pushes him aside and away from its middle:
    /// between the ground and its floor, or between two of its panes, he would throw it up.
    /// </summary>
    /// <param name="sign">Of the normal, to point at the person.</param>
    static bool PushesOut(RigidBodyShape person, RigidBodyShape vehicle, float sign, ref JVector normal, ref float penetration)
    {
        var push = (Vector3)normal * sign;
        // He stands on a board or a low deck, or is right in the middle of it all.
        if (push.Y > Levering)
            return penetration < SameGround;
        var aside = Maths.Flat(push);
        var share = aside.Length();
        if (share < Aside || Vector3.Dot(aside, (Vector3)person.RigidBody.Position - (Vector3)vehicle.RigidBody.Position) < 0)
            return false;
        if (push.Y < -Levering)
        {
            normal = aside * (sign / share);
            penetration *= share;
        }
        return true;
    }

    /// <summary>Where two pieces of level ground join, neither has a side that a vehicle could run into.</summary>
    static bool IsSeam(RigidBodyShape ground, RigidBodyShape above) =>
        ground.RigidBody.MotionType == MotionType.Static && above.RigidBody.Tag is Body { Wheels.Count: > 0 }
        && ground.WorldBoundingBox.Max.Y < above.WorldBoundingBox.Min.Y + LowestWall;

    static bool IsPinned(RigidBodyShape shape) => shape.RigidBody.Tag is Body { IsPinned: true };

    static bool Walks(RigidBodyShape shape) =>
        shape.RigidBody.Tag is Body { stepHeight: > 0, isKinematic: false, IsWalking: true };

    /// <summary>What lies around loosely is kicked away.</summary>
    static bool IsFirm(Collider collider) => collider.Owner.OrNull()?.isKinematic ?? true;

    /// <param name="ahead">From the walker into what he touches.</param>
    /// <param name="lift">How far it has to seem to overlap him, for him to be up there in time.</param>
    static bool IsStep(RigidBodyShape legs, Vector3 ahead, Vector3 edge, out float lift)
    {
        lift = 0;
        var walker = (Body)legs.RigidBody.Tag!;
        var way = Maths.SafeNormalize(Maths.Flat(ahead));
        var speed = Vector3.Dot(walker.Velocity, way);
        if (way == default || speed <= 0)
            return false;
        legs.CalculateBoundingBox(legs.RigidBody.Orientation, legs.RigidBody.Position, out var around);
        var (foot, width) = (around.Min.Y, (around.Max.X - around.Min.X) / 2);
        var top = foot + walker.stepHeight + 0.01f;
        if (edge.Y > top)
            return false;

        var tree = PhysicsWorld.Simulation.DynamicTree;
        var behind = edge + way * 0.03f;
        if (!tree.RayCast(behind with { Y = top }, -JVector.UnitY, top - foot, isFirm, startsOutside,
                out _, out var face, out var drop)
            || face.Y < Steepest || Vector3.Dot(face, -ahead) > SameFace)
            return false;
        var middle = (Vector3)around.Center with { Y = top };
        if (tree.RayCast(middle, way, width + Tread, isFirm, startsOutside, out _, out _, out _))
            return false;
        var height = top - foot - drop;
        // Who runs has less time to get up there.
        var rise = MathF.Min(height / Time.PhysicsStep, MathF.Max(height * PartingRate, speed * height / width * 1.2f));
        lift = rise / PartingRate;
        return height > 0;
    }
}

/*
 * Moves a climber along the wall in each physics step and decides when and how the climb ends.
 * Control drives it: it updates triggers and capsule, carries on a pull-up and then, while the
 * climb runs, works through fatigue, corner swing, wall normal, movement and edge. Endings go
 * through Stop, which calls Leave to choose an exit from the rays and lastKnownFrontNormal.
 * wall.Count has to run before TryMove and the IsFirm check, because both rely on the memory that
 * it renews.
 */
namespace App.Player;

/// <summary>Every physics step on the wall, and the way off it.</summary>
public sealed partial class ClimbController
{
    /// <summary>Up is where the stick points, as seen by somebody who looks at the wall.</summary>
    public void Control(float horizontalAxis, float verticalAxis)
    {
        wallTrigger.FixedUpdate();
        forbiddenPlace.FixedUpdate();
        resizer.Update(Time.PhysicsStep);
        // A pull-up begins by stopping the climb, so it must advance before the Running check,
        // which would cut it off.
        if (pullUp.IsOn)
            pullUp.Advance();
        if (!Running())
            return;
        if (!Runnable() || standUpTimer.Done() || swim.Exists() && swim.IsUnderwater())
        {
            Stop();
            return;
        }
        var stick = new Vector2(horizontalAxis, verticalAxis);
        if (stick != Vector2.Zero)
        {
            GetTired();
            lastInput = stick;
            recentInputTimer.Run(InputSeconds);
        }
        // GetTired may just have ended the climb, or its animation may not have started yet.
        if (!Running() || !animatorHandler.ClimbMachine.RunningNowOrNext)
            return;

        // A swing once begun goes on whatever the stick does. It sets the pose itself, so velocity
        // is cleared and ordinary movement skipped.
        if (corner.IsOn || stick != Vector2.Zero && !rays.topRaycast.Hit() && !rays.headRaycast.Hit() && corner.TryBegin())
        {
            corner.Advance();
            body.Velocity = Vector3.Zero;
            return;
        }
        NoteFront();
        animatorHandler.ClimbMove = stick.Length() > 0.1f;
        var normal = wall.Count();
        NoteLevel(normal);
        // While the rope fixes his rotation he isn't moved here, but the edge checks still run.
        // False from TryMove means that it has already stopped the climb.
        if (!(rope.Exists() && rope.FixingRotation) && !TryMove(normal, MathF.Min(stick.Length(), 1)))
            return;
        if (forcedRunTimer.InProgress())
            return;
        var ledge = stick != Vector2.Zero ? FindLedge() : null;
        // StandUpOn comes before Begin because Stop turns gravity back on, and a pull-up without
        // gravity ends at once. An edge out of reach matters only when chest and knees have lost
        // the wall. With no edge either, he lets go once the wall memory is older than 0.35
        // seconds (0.7 of 0.5).
        if (ledge is { } edge && !rays.topRaycast.Hit() && pullUp.CanReach(edge.Point))
        {
            StandUpOn(edge);
            pullUp.Begin(edge.Point);
        }
        else if (!HittingWall())
            if (ledge is { } top)
                Vault(top);
            else if (!wall.IsFirm)
                Stop();
    }

    /// <summary>Whoever comes up to an edge finds ground just behind it.</summary>
    RayHit? FindLedge()
    {
        const float upright = 0.8f, over = 1.7f, behind = 0.6f, deep = 2.9f;
        if (Transform.Up.Y < upright)
            return null;
        // The ray starts 1.7 metres above his position and ends 1.2 below it (1.7 - 2.9).
        var above = Transform.Position + Vector3.UnitY * over + Transform.Forward * behind;
        return PhysicsQuery.Ray(above, -Vector3.UnitY, out var ground, deep, rays.fullMask, Triggers.Ignore) && IsStandable(ground.Normal)
            ? ground : null;
    }

    void StandUpOn(RayHit ledge)
    {
        // Set before Stop, since Leave reads it through CanStandUp and so chooses the standing
        // exit.
        lastKnownFrontNormal = ledge.Normal;
        Stop();
    }

    /// <summary>Over an edge below his knees with the last pull, instead of up into the air.</summary>
    void Vault(RayHit ledge)
    {
        const float up = 5, ahead = 2.5f;
        StandUpOn(ledge);
        legs.Leap(Vector3.UnitY * up + Maths.SafeNormalize(Maths.Flat(Transform.Forward)) * ahead);
    }

    /// <summary>
    /// Runs only in steps with stick input, so hanging still costs nothing here. Without an energy
    /// manager Strength is 1, and he never tires.
    /// </summary>
    void GetTired()
    {
        playerOwner.OrNull()?.EnergyManager.OrNull()?.ConsumeClimbEnergy(Time.PhysicsStep);
        if (Strength < Exhausted)
            Stop();
    }

    /// <summary>Remembers the more level one of the surfaces before him: there he may be able to stand.</summary>
    void NoteFront()
    {
        var (top, bottom) = (rays.topRaycast, rays.bottomRaycast);
        if (top.Hit() && (!bottom.Hit() || top.GetRaycastHit().Normal.Y > bottom.GetRaycastHit().Normal.Y))
            lastKnownFrontNormal = top.GetRaycastHit().Normal;
        else if (bottom.Hit())
            lastKnownFrontNormal = bottom.GetRaycastHit().Normal;
    }

    /// <summary>On a floor or below a ceiling there is nothing to climb: after a moment he lets go.</summary>
    void NoteLevel(Vector3 normal)
    {
        const float onFloor = 0.3f, belowCeiling = 0.55f;
        var angle = Maths.Angle(normal, Vector3.UnitY);
        // A running timer isn't started again, or it would never finish. Control acts on it in a
        // later step.
        if (normal != Vector3.Zero && angle is >= Level and <= 180 - Level)
            standUpTimer.Stop();
        else if (!standUpTimer.Running())
            standUpTimer.Run(angle > 180 - Level ? belowCeiling : onFloor);
    }

    bool TryMove(Vector3 normal, float deflection)
    {
        if (rays.headRaycast.Hit() && !rays.headRaycast.HitClimbable())
        {
            Stop();
            return false;
        }
        if (wall.IsFresh)
            TurnToWall(normal, rays.headRaycast.Hit() ? backRotationPoint! : frontRotationPoint!);
        // He only ever moves towards his own head; the stick's direction works through TurnToWall.
        body.Velocity = Transform.Up * (moveSpeed * deflection);
        if (!wallTrigger.IsTriggered() || recentInputTimer.InProgress() || forcedRunTimer.InProgress())
            body.AddForce(Transform.Forward * forwardForce);
        return true;
    }

    /// <summary>Faces the wall, the head where the way leads.</summary>
    void TurnToWall(Vector3 normal, Transform pivot)
    {
        if (normal == Vector3.Zero)
            return;
        var facing = Maths.LookRotation(-normal, Vector3.UnitY);
        // Stick right (1, 0) gives a roll of -90 degrees, straight up gives 0. The last input is
        // kept, so he doesn't swing upright when the stick is released.
        if (lastInput != Vector2.Zero)
            facing *= Maths.Euler(0, 0, -MathF.Atan2(lastInput.X, lastInput.Y) * Maths.RadiansToDegrees);
        CharacterRotator.Turn(Transform, pivot, Quaternion.Normalize(facing), rotationSpeed * Time.PhysicsStep);
    }

    void Leave()
    {
        var up = Transform.Up;
        // Lying face down (Forward.Y = -1) he gets the direction of his head, face up that of his
        // feet; flattening Forward would leave almost no heading.
        var ahead = up.Y < 0 ? -Transform.Forward : Transform.Forward;
        // Whoever lies on his face or back has no way ahead but that of his head or feet.
        if (MathF.Abs(Transform.Forward.Y) > 0.9f)
            ahead = up * -MathF.Sign(Transform.Forward.Y);
        var upright = Maths.LookRotation(Maths.Flat(ahead));
        // Ground to stand on wins; then a free or climbable way overhead allows plain turning
        // upright; anything else overhead means a flip.
        if (CanStandUp())
        {
            resizer.Grow(colliderStandUpSpeed);
            animatorHandler.ClimbExitBlend = 0;
            characterRotator.StandUp(upright, standUpRotationPoint!);
        }
        else if (!rays.headRaycast.Hit() || rays.headRaycast.HitClimbable())
        {
            resizer.Grow(colliderCommonGrowSpeed);
            animatorHandler.ClimbExitBlend = 1;
            characterRotator.CommonRotate(upright, bodyCenter!);
        }
        else
        {
            resizer.Grow(colliderFlipGrowSpeed);
            animatorHandler.ClimbExitBlend = 2;
            characterRotator.Flip(bodyCenter!);
        }
    }

    bool CanStandUp() => IsStandable(rays.topRaycast) || IsStandable(rays.bottomRaycast) || IsStandable(lastKnownFrontNormal);

    static bool IsStandable(ClimbRaycast ray) => ray.Hit() && IsStandable(ray.GetRaycastHit().Normal);

    /// <summary>
    /// Zero stands for no surface remembered, as Run leaves it.
    /// </summary>
    static bool IsStandable(Vector3 normal) => normal != Vector3.Zero && Maths.Angle(normal, Vector3.UnitY) < Standable;
}

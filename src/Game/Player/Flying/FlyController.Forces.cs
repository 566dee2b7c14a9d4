/*
 * Turns stick, lift input and view into a force on the body at each physics step, and turns the
 * flyer towards the view. OnPhysicsStep first picks the horizontal way, through WingedWay for
 * wings, and then asks LiftForce for the vertical strength; both also start and stop wing
 * patterns, so their order matters. While LiftForce gives null, the horizontal push is withheld
 * too. Begin, End and KeepOnly switch the patterns, and clear the animator's glide flag as they
 * do.
 */
namespace App.Player;

/// <summary>What carries the flyer: a steady push, or the beats of wings.</summary>
public sealed partial class FlyController
{
    /// <summary>Of the push ahead, while the wings are held still.</summary>
    const float GlideShare = 0.4f;

    /// <summary>Of the stick; from here on he banks instead of flying ahead.</summary>
    const float Banking = 0.8f;

    protected override void OnPhysicsStep()
    {
        if (!running)
            return;
        // Spent before the check for input, so hovering costs energy too; of winged flight only
        // the glide on the front wings is free.
        if (flyStyle == FlyStyle.Mechanic || HasWings && !wings!.frontWingsAnimationSettings.IsGliding)
            energy.ConsumeFlyEnergy(Time.PhysicsStep, underwater: IsSwimming && swim!.IsUnderwater());
        // Any lift input cancels the timed lift, so while that runs liftInput is 0 and lift counts
        // as 1.
        if (liftUpTimer.Done() || liftInput != 0)
            liftUpTimer.Stop();
        var isLifting = liftUpTimer.Running();
        if (!isLifting && liftInput == 0 && stick == Vector2.Zero)
        {
            if (HasWings)
                Flap(wings!.idleWingsAnimationSettings);
            return;
        }

        var view = ViewDirections.Now;
        var lift = isLifting ? 1 : liftInput;
        var share = IsSwimming && swim!.IsUnderwater() ? underwaterForceReduction : 1;
        var way = flyStyle == FlyStyle.Mechanic ? Basis(view) * stick.Y + view.Right * stick.X
            : HasWings ? WingedWay(view, lift) : Vector3.Zero;
        // At lift 0 the vertical part vanishes, whatever strength came back, and the horizontal
        // part remains; on null neither is applied.
        if (LiftForce(lift, isLifting) is { } force)
            body.AddForce(Vector3.UnitY * (lift * share * force) + way * (horizontalForce * share));
        if (!(characterRotator.Exists() && characterRotator.FixingRotation) && view.Ahead != Vector3.Zero)
            Transform.Rotation = Maths.RotateTowards(Transform.Rotation, Maths.LookRotation(view.Ahead), movingTurnSpeed);
    }

    bool HasWings => flyStyle == FlyStyle.Wings && wings.Exists();

    /// <summary>Forward is where he looks, up and down too; back is on the level.</summary>
    Vector3 Basis(ViewDirections view) => stick.Y < 0 ? view.Ahead : view.Forward;

    /// <summary>Null between two beats.</summary>
    float? LiftForce(float lift, bool isLifting)
    {
        // A timed lift skips the beats: it pushes with upForce at every step, and starts no wing
        // pattern.
        if (flyStyle == FlyStyle.Mechanic || isLifting)
            return lift > 0 ? upForce : downForce;
        if (!HasWings)
            return null;
        var up = wings!.upWingsAnimationSettings;
        if (lift > 0)
        {
            if (wings.frontWingsAnimationSettings.Running)
                End(wings.frontWingsAnimationSettings);
            if (!up.Running)
                Begin(up);
            return up.CanAddForce ? up.moveForce : null;
        }
        if (lift < 0)
            FoldWings();
        else if (up.Running)
            KeepOnly(up);
        return downForce;
    }

    /// <summary>Each direction has its own beat, and pushes only while the wings go down.</summary>
    Vector3 WingedWay(ViewDirections view, float lift)
    {
        var (h, v) = (stick.X, stick.Y);
        var front = wings!.frontWingsAnimationSettings;
        // With the stick at (0.5, 0.6) he flies ahead; at (0.9, 0.3) h exceeds 0.8, and the right
        // wings take over.
        if (v > 0 && MathF.Abs(h) <= Banking)
            return FlyAhead(view, lift, front);
        if (v <= 0 && h <= 0 && front.Running)
            End(front);
        if (v == 0 && h == 0)
            return Vector3.Zero;
        // Sideways wins over back: (-0.2, -1) beats the left wings, and the back pattern is left
        // for h at exactly 0.
        var pattern = h < 0 ? wings.leftWingsAnimationSettings
            : h > 0 ? wings.rightWingsAnimationSettings : wings.backWingsAnimationSettings;
        StartPattern(pattern, lift);
        return Push(view, lift, pattern);
    }

    Vector3 FlyAhead(ViewDirections view, float lift, WingsAnimationSettings front)
    {
        StartPattern(front, lift);
        var isGliding = lift == 0 && front.Glide;
        if (wingsAnimator.Exists())
            wingsAnimator.FwdGlide = isGliding;
        // A glide pushes without waiting for a beat: with stick.Y at 1 the way ahead is 0.4, while
        // sideways keeps its full share.
        return isGliding ? view.Forward * (GlideShare * stick.Y) + view.Right * stick.X : Push(view, lift, front);
    }

    /// <summary>The beats that lift him carry him on as well.</summary>
    Vector3 Push(ViewDirections view, float lift, WingsAnimationSettings pattern) => lift > 0 || pattern.CanAddForce
        ? (stick.Y > 0 ? view.Forward : view.Ahead) * stick.Y + view.Right * stick.X : Vector3.Zero;

    void StartPattern(WingsAnimationSettings pattern, float lift)
    {
        if (pattern.Running)
            return;
        // With lift in play LiftForce decides about the wings right after this, so no pattern for
        // a direction begins here.
        if (lift == 0)
            Begin(pattern);
        else
            StopGliding();
    }

    /// <summary>On the spot: up with every beat, down between them.</summary>
    void Flap(WingsAnimationSettings idle)
    {
        if (!idle.Running)
            Begin(idle);
        body.AddForce(Vector3.UnitY * (idle.CanAddForce ? idle.moveForce : -idle.moveForce));
    }

    void Begin(WingsAnimationSettings pattern)
    {
        KeepOnly(pattern);
        pattern.Begin();
    }

    void End(WingsAnimationSettings pattern)
    {
        pattern.End();
        StopGliding();
    }

    void KeepOnly(WingsAnimationSettings pattern)
    {
        StopGliding();
        wings!.DeactivateOther(pattern);
    }

    void FoldWings()
    {
        if (!HasWings)
            return;
        StopGliding();
        wings!.DeactivateAll();
    }

    void StopGliding()
    {
        if (wingsAnimator.Exists())
            wingsAnimator.FwdGlide = false;
    }
}

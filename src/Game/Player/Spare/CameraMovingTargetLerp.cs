/*
 * Moves the camera along its way and, in the same step, the look target from targetStart to
 * targetFinish, by targetCurve over PlayedTime / Duration. Either the frame or the physics step
 * drives Advance, as useFixedUpdate says, so time is never counted twice.
 */
namespace App.Player;

/// <summary>The camera goes from one point to another, and so does what it looks at.</summary>
public sealed class CameraMovingTargetLerp : CameraSimpleLerp
{
    public Transform? targetStart, targetFinish;
    public Curve targetCurve = new() { { 0, 0 }, { 1, 1 } };

    /// <summary>For targets that physics moves.</summary>
    public bool useFixedUpdate;

    protected override void UpdateAnimation()
    {
        if (!useFixedUpdate)
            Advance(Time.Delta);
    }

    protected override void OnPhysicsStep()
    {
        if (useFixedUpdate && IsPlaying)
            Advance(Time.SmoothDelta);
    }

    void Advance(float seconds)
    {
        // Aims at where the previous step left the target, which moves on only below.
        if (LookAtTarget.Exists() && IsPlaying)
            Eye.LookAt(LookAtTarget.Position);
        PlayedTime += seconds;
        // Without a start of its own the way begins at the spawn point.
        if (!pointA.Exists())
            pointA = ServiceLocator.Get<SpawnPoint>().OrNull()?.Transform;
        MoveCamera();
        if (targetStart.Exists() && targetFinish.Exists() && LookAtTarget.Exists())
            LookAtTarget.Position = Maths.Lerp(targetStart.Position, targetFinish.Position, targetCurve.At(PlayedTime / Duration));
        if (PlayedTime <= Duration)
            return;
        if (Loop)
            PlayedTime = 0;
        else
            Stop();
    }
}

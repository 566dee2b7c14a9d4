namespace App.Player;

/// <summary>The camera goes from one point to another.</summary>
public class CameraSimpleLerp : CameraAnimationBase
{
    public Transform? pointA, pointB;
    public Curve animationCurve = new() { { 0, 0 }, { 1, 1 } };

    public override void Play()
    {
        Prepare();
        // It looks at its target from there.
        if (pointA.Exists())
            Eye.SetPose(pointA.Position, pointA.Rotation);
        base.Play();
    }

    protected override void UpdateAnimation()
    {
        base.UpdateAnimation();
        if (IsPlaying)
            MoveCamera();
    }

    protected void MoveCamera()
    {
        if (pointA.Exists() && pointB.Exists())
            Eye.Position = Maths.Lerp(pointA.Position, pointB.Position, animationCurve.At(PlayedTime / Duration));
    }
}

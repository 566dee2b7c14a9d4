/*
 * Carries the camera round a pivot by turning the pivot itself. Play hangs the view on a point
 * below it, and UpdateAnimation then turns the pivot about the vertical while the shot plays.
 */
namespace App.Player;

/// <summary>The camera circles a point.</summary>
public sealed class CameraRotateAround : CameraAnimationBase
{
    public Transform? pivotPoint;

    /// <summary>Metres.</summary>
    public float distanceFromPivot = 10, cameraHeight = 5;

    /// <summary>Degrees a second.</summary>
    public float rotationSpeed = 5;
    public Transform? cameraPoint;

    public override void Play()
    {
        Prepare();
        // Without a pivot base.Play is not reached.
        if (!pivotPoint.Exists())
            return;
        // A point assigned beforehand keeps its parent, so it circles only if it hangs below the
        // pivot.
        if (!cameraPoint.Exists())
        {
            cameraPoint = new SceneObject("CameraPoint").Transform;
            cameraPoint.Object.SetParent(pivotPoint.Object, keepWorldPose: false);
        }
        View.Object.SetParent(cameraPoint.Object, keepWorldPose: false);
        Eye.SetLocalPose(Vector3.Zero, Quaternion.Identity);
        if (!LookAtTarget.Exists())
            LookAtTarget = pivotPoint;
        cameraPoint.LocalPosition = new(0, cameraHeight, -distanceFromPivot);
        base.Play();
    }

    protected override void UpdateAnimation()
    {
        base.UpdateAnimation();
        if (IsPlaying)
            pivotPoint!.RotateAround(pivotPoint.Position, Vector3.UnitY, rotationSpeed * Time.Delta);
    }
}

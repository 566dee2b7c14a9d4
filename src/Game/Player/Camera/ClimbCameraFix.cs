namespace App.Player;

/// <summary>Turns the rig behind the hero when he climbs and the camera looks too far away from the wall.</summary>
public sealed class ClimbCameraFix : Component
{
    /// <summary>Degrees, degrees a second, and seconds.</summary>
    public float maxAngle = 85, angleFixSpeed = 100, angleFixDelay = 0.5f;

    /// <summary>Degrees. Once it turns, it doesn't stop as soon as he can just be seen.</summary>
    const float GoodAngle = 25;

    readonly DurationTimer badAngleTimer = new(useFixedTime: true);
    PlayerModel player = null!;
    CameraRigController? rig;
    bool touched;

    /// <summary>The player has looked around himself and not moved on since.</summary>
    bool blocked;

    protected override void OnFirstFrame()
    {
        player = ServiceLocator.GetPlayerModel();
        rig = ServiceLocator.Get<CameraRigController>();
        if (!player.ClimbController.Exists() || !rig.Exists())
            Enabled = false;
    }

    protected override void OnFrame()
    {
        var isTouched = RigInputSource.LooksAround;
        blocked |= isTouched && !touched;
        touched = isTouched;
        if (player.ClimbController.OrNull()?.Running() == true)
            Fix();
    }

    void Fix()
    {
        if (blocked && (touched || InputUtils.Joystick.GetAxes() == default))
        {
            badAngleTimer.Stop();
            return;
        }
        blocked = false;
        var heading = player.Transform!.EulerAngles.Y;
        if (MathF.Abs(Maths.DeltaAngle(rig!.Yaw, heading)) <= (badAngleTimer.Done() ? GoodAngle : maxAngle))
            badAngleTimer.Stop();
        else if (!badAngleTimer.Running())
            badAngleTimer.Run(angleFixDelay);
        else if (badAngleTimer.Done())
            rig.Yaw = Maths.MoveTowardsAngle(rig.Yaw, heading, angleFixSpeed * Time.Delta);
    }
}

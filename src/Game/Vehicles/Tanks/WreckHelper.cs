namespace App.Vehicles;

/// <summary>On a tank's wreck: gives it the turret as it stood, and shows it to the player for a
/// moment before he sees himself again.</summary>
public sealed class WreckHelper : Component
{
    /// <summary>Seconds.</summary>
    const float ShownFor = 1.2f;

    public Transform? cameraTarget;
    public Transform? tankTower;

    readonly DurationTimer playerCameraTimer = new();
    CameraManager? cameraManager;

    protected override void OnCreated() => cameraManager = ServiceLocator.Get<CameraManager>();

    protected override void OnFrame()
    {
        if (cameraManager.OrNull()?.RunningWreckCamera() != true)
            Enabled = false;
        else if (!playerCameraTimer.Running())
            playerCameraTimer.Run(ShownFor);
        else if (playerCameraTimer.Done())
        {
            cameraManager!.SetPlayerCamera();
            Enabled = false;
        }
    }

    /// <param name="cameraTarget">Of the tank as it was.</param>
    /// <param name="tower">Of the tank as it was.</param>
    public void FixTankTower(Transform? cameraTarget, Transform? tower)
    {
        Turn(tankTower, tower);
        Turn(this.cameraTarget.OrNull()?.Parent, cameraTarget.OrNull()?.Parent);
    }

    /// <summary>What stands at the very top keeps its place in the world.</summary>
    void Turn(Transform? mine, Transform? former)
    {
        if (mine.Exists() && former.Exists() && mine != Transform)
            mine.LocalRotation = former.LocalRotation;
    }
}

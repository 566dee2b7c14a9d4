namespace App.Player;

/// <summary>
/// Shows its screen only while the camera follows the hero, not while it shows him what he could buy, or whoever talks to him.
/// </summary>
public sealed class HeroSight : Component
{
    CameraManager? cameraManager;
    Canvas canvas = null!;

    protected override void OnFirstFrame() =>
        (cameraManager, canvas) = (ServiceLocator.Get<CameraManager>(), this.GetComponentSafe<Canvas>()!);

    protected override void OnLateFrame() =>
        canvas.Enabled = !InputUtils.GetIsGamePaused() && (cameraManager.OrNull()?.rigCamera).OrNull() is not { Enabled: false };
}

/*
 * Glides from startPosition to wherever SetPosition last pointed. Enabling snaps to the start and
 * puts back the field of view if SetFov has changed it.
 */
namespace App.Player;

/// <summary>Shows a loot box.</summary>
public sealed class LootCamera : Component
{
    public Transform? position, startPosition;

    /// <summary>Metres a second.</summary>
    public float speed = 10;

    Camera? camera;
    float originalFOV;
    bool isChangedFOV;

    /// <summary>Only the first call counts, and only until the camera comes here anew.</summary>
    public void SetFov(float fov)
    {
        if (isChangedFOV || !camera.Exists())
            return;
        isChangedFOV = true;
        camera.fieldOfView = fov;
    }

    public void SetPosition(Transform position) => this.position = position;

    protected override void OnCreated()
    {
        camera = ServiceLocator.GetCamera();
        // Read once, at creation, so this is the width that enabling returns to.
        originalFOV = camera.OrNull()?.fieldOfView ?? 0;
    }

    protected override void OnEnabled()
    {
        Transform.SnapTo(startPosition);
        if (isChangedFOV && camera.Exists())
            camera.fieldOfView = originalFOV;
    }

    protected override void OnFrame()
    {
        // The target is read anew in each frame, so it may move. At speed 10 a frame of 0.02
        // seconds covers up to 0.2 metres.
        if (position.Exists() && (Transform.Position != position.Position || Transform.Forward != position.Forward))
            Transform.GlideAlong(position.Position, position.Forward, speed);
    }
}

namespace App.GUI.HUD;

/// <summary>
/// Things are offered at the hero's hand. Whoever offers something himself has the sign over his head, and at the edge of the window
/// while he is out of sight, so that it hangs over nobody else.
/// </summary>
public sealed class OfferPlace : Component
{
    /// <summary>Canvas units that stay free: for the words, and for other signs below and above.</summary>
    const float Side = 130, Bottom = 230, Top = 130;

    /// <summary>The key beside the picture stands over the head, too.</summary>
    const float HalfKey = 23;

    UiRect rect = null!;
    Vector2 atHand;

    protected override void OnCreated()
    {
        rect = Find<UiRect>()!;
        atHand = rect.anchoredPosition;
    }

    protected override void OnLateFrame()
    {
        if ((ServiceLocator.GetPlayerModel().PlayerMonitor.OrNull()?.InteractiveObjectSensor.InteractiveObject).OrNull() is { } offered)
            rect.anchoredPosition = offered.headHeight > 0 && ServiceLocator.GetCamera().OrNull() is { } camera
                ? Over(offered.Transform.Position + Vector3.UnitY * offered.headHeight, camera) : atHand;
    }

    /// <summary>From the middle of the lower edge.</summary>
    Vector2 Over(Vector3 head, Camera camera)
    {
        var window = Object.Parent!.Find<UiRect>()!;
        var (eye, half, seen) = (camera.Transform, window.Size.X / 2 - Side, camera.WorldToScreen(head));
        var inWindow = window.Transform.InverseTransformPoint(new(seen.X, seen.Y, 0));
        var place = seen.Z > 0 ? new Vector2(inWindow.X, inWindow.Y + window.Size.Y / 2)
            : new(Vector3.Dot(head - eye.Position, eye.Right) > 0 ? half : -half, atHand.Y);
        return new(Math.Clamp(place.X - HalfKey, -half, half), Math.Clamp(place.Y, Bottom, window.Size.Y - Top));
    }
}

/*
 * Enables the image in each late frame only if the rope could be shot now. Show comes last in the
 * chain, so the mark moves only once all other conditions hold.
 */
namespace App.Player;

/// <summary>Shows where the rope would hit, whatever the hero has in his hands.</summary>
public sealed class RopeMark : Component
{
    public Image image = null!;

    protected override void OnLateFrame()
    {
        var player = ServiceLocator.GetPlayerModel();
        image.Enabled = InputUtils.Rope.IsOffered && !InputUtils.GetIsGamePaused()
            && player.RopeController.OrNull() is { } rope && !rope.Running()
            && player.PlayerController.OrNull() is { Controlled: true, UseVehicle: false }
            && rope.TryFindTargetPosition(out var target) && Show(target.Point);
    }

    bool Show(Vector3 point)
    {
        // A point behind the camera has no positive depth and gets no mark.
        if (Camera.Main.OrNull() is not { } view || view.WorldToScreen(point) is not { Z: > 0 } pixel)
            return false;
        Transform.Position = pixel with { Z = 0 };
        return true;
    }
}

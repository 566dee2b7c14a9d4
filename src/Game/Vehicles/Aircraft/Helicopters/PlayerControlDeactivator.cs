/*
 * Switches off a helicopter's steering and the leaning of its model while its health reads zero.
 * The check runs in each frame, so neither stays on if something enables it again; without a
 * Health, only a call to Deactive does this.
 */
namespace App.Player;

/// <summary>A helicopter without any health left no longer obeys.</summary>
public sealed class PlayerControlDeactivator : Component
{
    HelicopterController? controller;
    TiltController? tiltController;
    Health? health;

    protected override void OnCreated()
    {
        controller = Find<HelicopterController>();
        tiltController = FindBelow<TiltController>(includeInactive: true);
        health = FindBelow<Health>(includeInactive: true);
    }

    protected override void OnFrame()
    {
        if (health.Exists() && health.GetCurrentHealthNumeric() == 0)
            Deactive();
    }

    public void Deactive()
    {
        controller.OrNull()?.Enabled = false;
        tiltController.OrNull()?.Enabled = false;
    }
}

namespace App.Weapons;

/// <summary>Shows the crosshair while the hero holds a gun, red on whoever can be hit.</summary>
public sealed class AimMarker : Component
{
    public Image image = null!;
    public Color free = Color.White, onTarget = Palette.Red;

    VirtualTarget? aim;

    protected override void OnFirstFrame() => aim = ServiceLocator.Get<VirtualTarget>();

    protected override void OnFrame()
    {
        var gun = ServiceLocator.GetPlayerModel().ShotController;
        image.Enabled = gun.Exists() && gun.Running();
        if (image.Enabled)
            image.color = aim.Exists() && aim.Hitting && IsSomebody(aim.Hit.Collider) ? onTarget : free;
    }

    /// <summary>Or a limb that one sees beside his own collider.</summary>
    static bool IsSomebody(Collider seen) => WhoIs.Compare(seen, WhoIs.Masks.AllHumans)
        || seen.Object.Layer == Layers.Silhouette && seen.Object.Tag == Tags.RagdollPart;
}

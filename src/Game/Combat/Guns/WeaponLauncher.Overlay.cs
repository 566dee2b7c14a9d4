namespace App.Weapons;

/// <summary>What a gun shows on the screen: where it points, what can be locked, and what is.</summary>
public sealed partial class WeaponLauncher
{
    /// <summary>Share of its way that the crosshair makes in a frame.</summary>
    const float CrosshairEagerness = 0.2f;

    /// <summary>Cosine of the widest angle from the middle of the picture at which something is marked.</summary>
    const float WidestView = 0.5f;

    static readonly List<SceneObject> candidates = [];

    Vector3 crosshairPos;

    protected override void OnLateFrame()
    {
        if (!OnActive || !Seeker && !ShowCrosshair || !Camera.Main.Exists()
            || ServiceLocator.Get<GunOverlay>().OrNull() is not { } overlay)
            return;
        if (Seeker && ShowHUD)
            ShowTargets(overlay, Camera.Main);
        if (!ShowCrosshair)
            return;
        crosshairPos = Vector3.Lerp(crosshairPos, Camera.Main.WorldToScreen(AimPoint), CrosshairEagerness);
        overlay.Show(CrosshairTexture, crosshairPos);
    }

    void ShowTargets(GunOverlay overlay, Camera view)
    {
        if (target.Exists() && IsSeen(target, view))
            overlay.Show(TargetLockedTexture, view.WorldToScreen(target.Transform.Position), target, (int)DistanceTo(target));
        foreach (var tag in TargetTag)
        {
            World.FindAllByTag(tag, candidates);
            foreach (var candidate in candidates)
                if (IsInSight(candidate) && IsSeen(candidate, view))
                    overlay.Show(TargetLockOnTexture, view.WorldToScreen(candidate.Transform.Position));
        }
    }

    static bool IsSeen(SceneObject thing, Camera view) => Vector3.Dot(
        Maths.SafeNormalize(thing.Transform.Position - view.Transform.Position), view.Transform.Forward) > WidestView;
}

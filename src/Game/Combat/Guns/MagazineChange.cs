namespace App.Weapons;

/// <summary>At a reload the magazine drops out and the left hand brings a new one.</summary>
public sealed class MagazineChange : Component
{
    /// <summary>Metres that it comes down.</summary>
    public float way = 0.32f;
    public Transform? magazine, leftGrip;

    WeaponLauncher launcher = null!;
    Vector3 magazinePlace, gripPlace;
    bool isMoved;

    protected override void OnCreated()
    {
        launcher = Find<WeaponLauncher>()!;
        if (magazine.Exists())
            magazinePlace = magazine.LocalPosition;
        if (leftGrip.Exists())
            gripPlace = leftGrip.LocalPosition;
    }

    protected override void OnFrame()
    {
        if (!launcher.Reloading && !isMoved)
            return;
        isMoved = launcher.Reloading;
        var down = isMoved ? MathF.Sin(Math.Clamp(launcher.ReloadingProcess, 0, 1) * MathF.PI) : 0;
        if (magazine.Exists())
            magazine.LocalPosition = magazinePlace - Vector3.UnitY * (way * down);
        // The hand has hold of it after a third of the way.
        if (leftGrip.Exists())
            leftGrip.LocalPosition = Vector3.Lerp(gripPlace, magazinePlace - Vector3.UnitY * (way * down), MathF.Min(1, down * 3));
    }
}

namespace App.Weapons;

/// <summary>A rack of weapons on a vehicle or a machine; one of them is in use.</summary>
public sealed class WeaponController : Component
{
    public string[] TargetTag = [Tags.Enemy];
    public int CurrentWeapon;
    public bool ShowCrosshair;

    /// <summary>Only the weapon in use is shown.</summary>
    public bool HandleWeaponActivation;

    readonly List<WeaponLauncher> launchers = [];

    /// <summary>All weapons below the rack, in the order in which they are switched.</summary>
    public IWeapon[] WeaponLists { get; private set; } = [];

    public IWeapon? GetCurrentWeapon() => CurrentWeapon < WeaponLists.Length ? WeaponLists[CurrentWeapon] : null;

    public void SwitchWeapon() => Switch(CurrentWeapon + 1);

    public void SwitchToPreviousWeapon() => Switch(CurrentWeapon - 1);

    public void ActivateCurrentWeapon()
    {
        if (HandleWeaponActivation)
            for (var i = 0; i < WeaponLists.Length; i++)
                WeaponLists[i].GetGameObject().Active = i == CurrentWeapon;
    }

    public void LaunchWeapon() => GetCurrentWeapon().OrNull()?.Shoot();

    public void LaunchWeapon(int index)
    {
        CurrentWeapon = index;
        LaunchWeapon();
    }

    protected override void OnCreated()
    {
        WeaponLists = [.. FindAllBelow<IWeapon>()];
        launchers.AddRange(WeaponLists.OfType<WeaponLauncher>());
        foreach (var launcher in launchers)
            (launcher.TargetTag, launcher.ShowCrosshair) = (TargetTag, ShowCrosshair);
    }

    protected override void OnFirstFrame() => ActivateCurrentWeapon();

    protected override void OnFrame()
    {
        var current = GetCurrentWeapon();
        foreach (var launcher in launchers)
            launcher.OnActive = launcher == current;
    }

    void Switch(int index)
    {
        CurrentWeapon = index < 0 ? WeaponLists.Length - 1 : index >= WeaponLists.Length ? 0 : index;
        ActivateCurrentWeapon();
    }
}

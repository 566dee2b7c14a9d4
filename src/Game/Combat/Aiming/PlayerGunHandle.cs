namespace App.Weapons;

/// <summary>The trigger of a gun on a vehicle that the player drives.</summary>
public sealed class PlayerGunHandle : Component
{
    public string buttonName = "MiniGunButton";
    public VehicleType VehicleType;
    public bool limitFixAngle;

    /// <summary>Degrees from where the gun points at rest.</summary>
    public float maxFixAngle = 5;

    WeaponController? weaponController;
    HelicopterManager? helicopter;
    TankManager? tank;
    MechManager? mech;
    VehicleComponents? vehicle;
    Transform? virtualTarget;

    bool IsDriven => VehicleType switch
    {
        VehicleType.Helicopter => helicopter.Exists() && helicopter.active,
        VehicleType.Tank => tank.Exists() && tank.Active,
        VehicleType.Mech => mech.Exists() && mech.IsActive,
        _ => true,
    };

    protected override void OnCreated()
    {
        weaponController = FindBelow<WeaponController>(includeInactive: true);
        helicopter = FindAbove<HelicopterManager>(includeInactive: true);
        tank = FindAbove<TankManager>(includeInactive: true);
        mech = FindAbove<MechManager>(includeInactive: true);
        vehicle = FindAbove<VehicleComponents>(includeInactive: true);
        virtualTarget = ServiceLocator.GetGameObject(Tags.VirtualTarget).OrNull()?.Transform;
    }

    protected override void OnEnabled() => SwitchRack(true);

    protected override void OnDisabled() => SwitchRack(false);

    protected override void OnFrame()
    {
        if (!IsDriven || !InputUtils.GetVehicleButton(VehicleType, buttonName) || !virtualTarget.Exists())
            return;
        // A tank's picture follows its hull; a mech goes where its driver looks.
        if (mech.Exists())
            vehicle.OrNull()?.Aim();
        Transform.LookAt(virtualTarget.Position);
        if (limitFixAngle)
            Transform.LocalRotation = Maths.RotateTowards(Quaternion.Identity, Transform.LocalRotation, maxFixAngle);
        if (!weaponController.Exists())
            return;
        // What it does is the player's doing, not that of an empty vehicle.
        if (ServiceLocator.GetPlayerModel().HeroObject.OrNull() is { } hero)
            weaponController.GetCurrentWeapon().OrNull()?.SetOwner(hero);
        weaponController.LaunchWeapon();
    }

    void SwitchRack(bool isOn)
    {
        if (weaponController.Exists())
            weaponController.Enabled = isOn;
    }
}

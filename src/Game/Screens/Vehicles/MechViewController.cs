/*
 * Connects the mech's weapon controllers with the switches of MechView. Initialization gives the
 * view three delegates that all end in PerformWeaponAction, each show refills the controller list
 * from the present vehicle, and refreshes copy the flying state. An index must mean the same
 * weapon place in the view's switches and in this list.
 */
namespace App.GUI;

/// <summary>At the controls of a mech: shows those for flying while it flies, and which weapon is in use.</summary>
public sealed class MechViewController : RideViewController<MechView>
{
    readonly List<WeaponController> controllers = new(2);
    MechController? mech;

    public enum Action
    {
        None = 0,
        Next = 1,
        Prev = 2,
    }

    public string? OnNextWeapon(int controllerIndex) => PerformWeaponAction(controllerIndex, Action.Next);

    public string? OnPrevWeapon(int controllerIndex) => PerformWeaponAction(controllerIndex, Action.Prev);

    public string? OnGetWeapon(int controllerIndex) => PerformWeaponAction(controllerIndex, Action.None);

    protected override void OnInitialize()
    {
        base.OnInitialize();
        (view.NextWeapon, view.PrevWeapon, view.GetWeapon) = (OnNextWeapon, OnPrevWeapon, OnGetWeapon);
    }

    protected override void OnShow(VehicleComponents vehicle)
    {
        mech = vehicle.Find<MechController>();
        // The list outlives a ride and OnHide leaves it filled, so the last mech's weapons are
        // dropped here.
        controllers.Clear();
        vehicle.FindAllBelow(controllers);
        view.isFlyButton.Value = mech.OrNull()?.CanFly ?? false;
        cameraManager.OrNull()?.SetVehicleCamera(vehicle);
    }

    protected override void OnRefresh(bool force) => view.isFlying.Value = mech.OrNull()?.IsFlying ?? false;

    protected override void OnHide(bool suspend) => mech = null;

    string? PerformWeaponAction(int controllerIndex, Action action)
    {
        // The view may have more switches than this mech has weapon places; null tells it to hide
        // the extra ones.
        if (controllerIndex >= controllers.Count)
            return null;
        var controller = controllers[controllerIndex];
        if (action == Action.Next)
            controller.SwitchWeapon();
        else if (action == Action.Prev)
            controller.SwitchToPreviousWeapon();
        // Read after any switching, so the name is the new weapon's; None skips both branches and
        // only reads.
        var weapon = controller.GetCurrentWeapon();
        return weapon.Exists() ? weapon.GetGunName() : null;
    }
}

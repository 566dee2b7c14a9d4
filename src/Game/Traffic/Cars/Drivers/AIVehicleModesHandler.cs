/*
 * Decides by Mode which of a car's three drivers is enabled. SetMode stores the mode, then
 * switches the drivers, the seeker and the controls to suit it. OnDisabled turns off the lane and
 * target drivers and their helpers but leaves Mode alone, so that OnEnabled can apply it again.
 * Switch passes over companions that don't exist.
 */
namespace App.Traffic;

/// <summary>Switches between the three drivers of a car that drives by itself.</summary>
public sealed class AIVehicleModesHandler : AbstractAIScript
{
    CurveVehicleController? laneDriver;
    TargettingVehicleController? targetDriver;
    ManualVehicleController? manualDriver;
    RoadSeeker? seeker;
    SkidBrake? skidBrake;
    IVehicleController? controls;

    public AIVehicleMode Mode { get; private set; }

    protected override void OnCreated() => FindCompanions();

    protected override void OnEnabled()
    {
        SetMode(Mode);
        Switch(skidBrake, true);
    }

    /// <summary>A manual driver goes on being asked for its inputs, but no longer steers.</summary>
    protected override void OnDisabled()
    {
        Switch(laneDriver, false);
        Switch(targetDriver, false);
        Switch(seeker, false);
        Switch(skidBrake, false);
        controls.OrNull()?.SetOptimizedForAI(false);
    }

    /// <summary>Holds also for later when the handler is off.</summary>
    public void SetMode(AIVehicleMode mode)
    {
        // A mode may be set before OnCreated has run, so the companions are looked up here too.
        FindCompanions();
        Mode = mode;
        // A value outside the three modes is stored as well, but switches nothing.
        if (!Enabled || mode is < AIVehicleMode.Common or > AIVehicleMode.Manual)
            return;
        // First those that are relieved.
        foreach (var isOn in (ReadOnlySpan<bool>)[false, true])
        {
            // From Common to Target, the first pass turns off the manual and lane drivers, and
            // only the second turns on the target driver.
            SwitchIf(isOn, targetDriver, mode == AIVehicleMode.Target);
            SwitchIf(isOn, manualDriver, mode == AIVehicleMode.Manual);
            SwitchIf(isOn, laneDriver, mode == AIVehicleMode.Common);
        }
        Switch(seeker, mode == AIVehicleMode.Common);
        controls.OrNull()?.SetOptimizedForAI(mode != AIVehicleMode.Manual);
    }

    static void SwitchIf(bool wanted, Component? driver, bool isOn)
    {
        if (isOn == wanted)
            Switch(driver, isOn);
    }

    static void Switch(Component? component, bool isOn)
    {
        if (component.Exists())
            component.Enabled = isOn;
    }

    void FindCompanions()
    {
        // The lane driver stands for the whole search: once it is found the others are not looked
        // up again, and while it is missing each call searches anew.
        if (laneDriver.Exists())
            return;
        laneDriver = this.GetComponentSafe<CurveVehicleController>();
        targetDriver = this.GetComponentSafe<TargettingVehicleController>();
        manualDriver = Find<ManualVehicleController>();
        seeker = this.GetComponentSafe<RoadSeeker>();
        skidBrake = this.GetComponentSafe<SkidBrake>();
        controls = ComponentsRoot.GetComponentSafe<IVehicleController>();
    }
}

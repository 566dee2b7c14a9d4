/*
 * Passes the player's input to MechController each frame while MechManager has an owner.
 */
namespace App.Vehicles;

/// <summary>Moves a mech with the player's keys.</summary>
public sealed class PlayerMechController : Component
{
    MechController mech = null!;
    MechManager manager = null!;

    protected override void OnCreated()
    {
        mech = this.GetComponentSafe<MechController>()!;
        manager = this.GetComponentSafe<MechManager>()!;
    }

    protected override void OnFrame()
    {
        if (!manager.IsActive)
            return;
        var stick = InputUtils.Joystick.GetAxes();
        // Repeated even with the stick at rest: a centred stick replaces the last wish at once,
        // which would otherwise last 0.25 seconds.
        mech.Move(stick.X, stick.Y);
        if (InputUtils.MechTechnology.IsDown)
            mech.ToggleTechnology();
        if (InputUtils.MechFlyUp.IsPressed)
            mech.MoveUp();
        if (InputUtils.MechFlyDown.IsPressed)
            mech.MoveDown();
    }
}

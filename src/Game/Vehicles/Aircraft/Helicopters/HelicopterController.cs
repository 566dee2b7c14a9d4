namespace App.Vehicles;

/// <summary>Flies a helicopter as the player steers. Its guns fire only while it is on.</summary>
public sealed class HelicopterController : Component
{
    /// <summary>Degrees by which a push ahead leads up or down.</summary>
    const float MaxVerticalAngle = 25;

    /// <summary>Share of the full push that leads straight up or down.</summary>
    const float Lift = 0.4f;

    readonly List<PlayerGunHandle> guns = [];
    HelicopterControls? controls;
    AccelerationJoystick? accelerationJoystick;

    protected override void OnCreated()
    {
        controls = this.GetComponentSafe<HelicopterControls>();
        accelerationJoystick = ServiceLocator.Get<AccelerationJoystick>(showError: true);
        guns.AddRange(FindAllBelow<PlayerGunHandle>(includeInactive: true));
    }

    protected override void OnEnabled() => SwitchGuns(true);

    protected override void OnDisabled() => SwitchGuns(false);

    protected override void OnPhysicsStep()
    {
        if (!controls.Exists())
            return;
        var stick = InputUtils.Joystick.GetAxes();
        var way = new Vector3(stick.X, 0, stick.Y);
        if (stick.Y > 0 && accelerationJoystick.Exists())
            way = Vector3.Transform(way, Maths.Euler(accelerationJoystick.GetVerticalAxis() * MaxVerticalAngle, 0));
        way.Y += ((InputUtils.FlyUp.IsPressed ? 1 : 0) - (InputUtils.FlyDown.IsPressed ? 1 : 0)) * Lift;
        controls.Move(way, InputUtils.ScreenPad.GetAxes().X);
    }

    void SwitchGuns(bool isOn)
    {
        foreach (var gun in guns)
            gun.OrNull()?.Enabled = isOn;
    }
}

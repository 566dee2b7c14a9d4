/*
 * Listens to a touch zone and wakes or rests a stick found among the children. A touch moves the
 * stick under the finger, unless it is fixed, and then activates it. A release, or being disabled,
 * deactivates it and puts it back where it stood at creation. Without a stick, neither does
 * anything.
 */
namespace App.GUI.InputHandling;

/// <summary>Brings the stick to where the finger comes down, and home again when it lifts.</summary>
[CreationOrder(WakeOrder.Controls + 2)]
public sealed class JoystickActivityControlScript : Component
{
    /// <summary>The stick stays at home; fingers only wake it.</summary>
    public bool fixJoystickPosition;

    TouchZoneScript? touchZone;
    JoystickScript? joystick;
    Vector3 initialJoystickPosition;

    public void OnTouchDown()
    {
        if (!joystick.Exists())
            return;
        if (!fixJoystickPosition)
            joystick.Transform.Position = new(touchZone!.GetTouchPosition, 0);
        // Only after the move, since this measures the finger from the stick: with the stick right
        // under it, the axes start at zero.
        joystick.Activate();
    }

    public void OnTouchUp()
    {
        if (!joystick.Exists())
            return;
        joystick.Deactivate();
        if (!fixJoystickPosition)
            joystick.Transform.LocalPosition = initialJoystickPosition;
    }

    protected override void OnCreated()
    {
        touchZone = this.GetComponentSafe<TouchZoneScript>();
        joystick = this.GetComponentInChildrenSafe<JoystickScript>();
        initialJoystickPosition = joystick.OrNull()?.Transform.LocalPosition ?? default;
    }

    protected override void OnEnabled()
    {
        if (!touchZone.Exists())
            return;
        touchZone.OnTouchDown += OnTouchDown;
        touchZone.OnTouchUp += OnTouchUp;
    }

    protected override void OnFirstFrame() => joystick.OrNull()?.Deactivate();

    protected override void OnDisabled()
    {
        if (touchZone.Exists())
        {
            touchZone.OnTouchDown -= OnTouchDown;
            touchZone.OnTouchUp -= OnTouchUp;
        }
        // Unsubscribed, it would miss the release, and the stick would stay touched and away from
        // home.
        OnTouchUp();
    }
}

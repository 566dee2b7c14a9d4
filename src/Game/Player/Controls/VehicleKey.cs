namespace App.Player;

/// <summary>The key for vehicles takes the hero into one, to one nearby, or out of his own. While he can't obey, he remembers it.</summary>
sealed class VehicleKey(CharacterModesHandler modes, PlayerNavigator? navigator)
{
    /// <summary>Seconds: under blows nobody waits for the right moment.</summary>
    const float Memory = 4;

    /// <summary>Seconds in which he would rather have another vehicle than the one out of which he got.</summary>
    const float Weariness = 5;

    /// <summary>Seconds after he has pulled a driver out in which the player takes him for about to get in.</summary>
    const float Expectation = 2;

    /// <summary>Seconds in which one press more only means that he shall hurry to get out. Later he shall get in again.</summary>
    const float Impatience = 1;

    readonly DurationTimer pressed = new(), lastPress = new(), robbery = new(), hurry = new();

    /// <summary>At the wheel of what, if at all, when it was pressed.</summary>
    (AbstractVehicleDriver? Driver, bool Sits) whenPressed;

    /// <summary>Of the vehicle out of which he gets.</summary>
    AbstractVehicleDriver? former;

    bool getsOut;

    /// <summary>On his way to a vehicle, until the player lets go or pushes elsewhere.</summary>
    Vector2 stickAtSetOff;

    public void Forget() => pressed.Stop();

    /// <param name="driver">Of the vehicle that he uses.</param>
    /// <param name="isHeard">He will obey it, if only later.</param>
    /// <param name="isDown">It is pressed, and no other use of the same key is meant.</param>
    public void Listen(AbstractVehicleDriver? driver, bool isHeard, bool isDown)
    {
        var sits = driver.OrNull()?.SittingInVehicle == true;
        if (!driver.Exists())
            former = null;
        getsOut = driver.Exists() && driver == former && !sits;
        var now = (Driver: getsOut ? null : driver, Sits: sits);
        // Whoever has got in or out since by other means, or stands at a counter by now, would wonder at it.
        if (!isHeard || whenPressed != now)
            Forget();
        if (!isHeard || !isDown)
            return;
        // With a press just before he has sat down or got up already: this one was meant for the same.
        var isHasty = lastPress.InProgress() && whenPressed.Sits != now.Sits || getsOut && hurry.InProgress();
        lastPress.Run(InputUtils.DoubleClick);
        if (isHasty)
            return;
        pressed.Run(Memory);
        whenPressed = now;
    }

    public void Obey()
    {
        if (!pressed.InProgress() || getsOut)
            return;
        Forget();
        if (whenPressed.Driver.OrNull() is { } driver)
        {
            // Pressed once more while he gets in, it was meant for that.
            if (driver.TakeSeatAsWell() || !whenPressed.Sits)
                return;
            driver.Vehicle.OrNull()?.JustLeft.Run(Weariness);
            driver.Vehicle.OrNull()?.LostRider.Stop();
            driver.Stop();
            former = driver;
            hurry.Run(Impatience);
        }
        else if (navigator.OrNull()?.IsAtHand == false || !modes.TryRunVehicleDrivers(onlyThrowOutDriver: false))
        {
            navigator.OrNull()?.NavigateToVehicle();
            stickAtSetOff = InputUtils.Joystick.GetAxes();
        }
    }

    /// <summary>
    /// Who presses the key while he runs to a vehicle goes on holding the stick: only another way is a change of mind. Who pushes it when
    /// the driver is being pulled out, or lies in the street, wants to drive off and not to walk away.
    /// </summary>
    /// <param name="driver">Of the vehicle that he uses.</param>
    public Vector2 Steer(Vector2 stick, CharacterMode mode, AbstractVehicleDriver? driver)
    {
        if (driver.OrNull()?.OnlyRobs == true)
            robbery.Run(Expectation);
        else if (mode != CharacterMode.Default)
            robbery.Stop();
        if (stick != Vector2.Zero && robbery.InProgress())
        {
            robbery.Stop();
            if (driver.OrNull()?.TakeSeatAsWell() == true || modes.TryRunVehicleDrivers(onlyThrowOutDriver: false))
                return Vector2.Zero;
        }
        if (!navigator.Exists() || !navigator.Navigating || Vector2.Dot(stick, stickAtSetOff) <= 0)
            stickAtSetOff = Vector2.Zero;
        return stickAtSetOff == Vector2.Zero ? stick : Vector2.Zero;
    }
}

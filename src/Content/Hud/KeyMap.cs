namespace Content.Hud;

/// <summary>
/// Which keys press what. Names are those of the buttons on the screen and, for play with keys alone, those of the input itself.
/// The buttons of the mouse press something only while the cursor is captured.
/// </summary>
public static class KeyMap
{
    static readonly (string[] Names, Key[] Keys)[] buttons =
    [
        (["Fire1", "Attack", "WaterShoot", "TankMinigun", "MiniGun", "MechPrimaryAttack"], [Key.MouseLeft]),
        (["Fire2", "Laser", "TankRockets", "Rockets", "MechSecondaryAttack"], [Key.MouseRight]),
        (["Aim"], [Key.Z]),
        (["Jump", "VehicleJump"], [Key.Space]),
        (["RunFast", "Sprint"], [Key.LeftShift, Key.RightShift]),
        (["Fly"], [Key.F]),
        (["FlyUp", "MechFlyUpButton"], [Key.Space]),
        (["FlyDown", "MechFlyDownButton"], [Key.C]),
        (["Rope"], [Key.Q]),
        (["Grenade"], [Key.G]),
        (["SwitchGrenade"], [Key.H]),
        (["SwitchWeapon"], [Key.Tab]),
        (["StickRocket"], [Key.R]),
        (["LaunchStickyRockets"], [Key.T]),
        (["PrimaryAbility"], [Key.Digit1]),
        (["SecondaryAbility"], [Key.Digit2]),
        (["TertiaryAbility"], [Key.Digit3]),
        (["Clubs"], [Key.Digit1]),
        (["Hearts"], [Key.Digit2]),
        (["Diamonds"], [Key.Digit3]),
        (["Spades"], [Key.Digit4]),
        (["DogAttack"], [Key.X]),
        (["DogRevive"], [Key.Y]),
        (["Interact"], [Key.E]),

        (["Vehicle"], [Key.E]),
        (["GarageDoors"], [Key.E]),
        (["StartShoping", "StartShopping"], [Key.E]),
        (["VehicleForward"], [Key.W, Key.Up]),
        (["VehicleBack"], [Key.S, Key.Down]),
        (["VehicleLeft"], [Key.A, Key.Left]),
        (["VehicleRight"], [Key.D, Key.Right]),
        (["AirplaneReset", "MechTechnologyButton"], [Key.R]),
        (["BackOnTrack"], [Key.R]),
        (["LeaveTrack"], [Key.Backspace]),
        (["DumpStart"], [Key.T]),
        (["DumpEnd"], [Key.G]),
        // Whatever is on the fork.
        (["PitchforkUp", "LiftContainer"], [Key.X, Key.R, Key.PageUp]),
        (["PitchforkDown"], [Key.C, Key.PageDown]),

        (["SwitchCamera"], [Key.V]),
        (["Map"], [Key.M]),
        (["Pause"], [Key.Escape, Key.P]),
        (["Back"], [Key.Escape, Key.Backspace]),
        (["Accept"], [Key.E, Key.Enter, Key.KeypadEnter]),
        (["ShopLeft"], [Key.A, Key.Left]),
        (["ShopRight"], [Key.D, Key.Right]),
        // Not the key that has just opened the shop.
        (["ShopBuy"], [Key.Enter, Key.Space]),
        (["Guide"], [Key.F1]),
        (["Skills"], [Key.K]),
        (["TreasureRoom"], [Key.L]),
        (["NextStation"], [Key.N]),
        (["LastStation"], [Key.B]),
        (["Radio"], [Key.O]),
    ];

    public static void Apply()
    {
        foreach (var (names, keys) in buttons)
            foreach (var name in names)
                InputMap.Buttons[name] = keys;
    }
}

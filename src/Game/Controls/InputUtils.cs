/*
 * Holds one shared InputButton for each action and two pairs of axes, which the game polls.
 * ControlMode decides where their answers come from: in keyboard mode they come back to GetButton
 * and GetButtonDown here, which read the named key; in the other modes they ask handlers taken
 * from the scene's InputContainer. Initialize fetches those handlers and has to run again for each
 * scene, while the buttons themselves live on. Weapons on vehicles can also be asked for by
 * vehicle type and button name.
 */
namespace App.Core;

/// <summary>Where the game asks what the player does. The on-screen controls of the scene answer, which keys press too.</summary>
public static class InputUtils
{
    /// <summary>Seconds after a press in which another one was meant for the same thing.</summary>
    public const float DoubleClick = 0.5f;

    /// <summary>
    /// Must stand above the buttons: static fields are initialized in the order of the text, and
    /// Button adds to this list. Further down it would still be null at the first button, and the
    /// whole class would fail to load.
    /// </summary>
    static readonly List<InputButton> buttons = [];

    /// <summary>
    /// Several buttons share an input name. In keyboard mode one press of Fire1 makes Attack,
    /// TankMinigun, HeliMinigun, MechPrimaryAttack and WaterShoot report IsDown together, so the
    /// asking code has to know which of them applies at the moment.
    /// </summary>
    public static readonly InputButton Attack = Button("Attack", "Fire1");
    public static readonly InputButton TankMinigun = Button("TankMinigun", "Fire1");
    public static readonly InputButton TankRockets = Button("TankRockets", "Fire2");
    /// <summary>
    /// The on-screen name differs from the field's: GetVehicleInputButton finds this one under
    /// "MiniGun", and case counts.
    /// </summary>
    public static readonly InputButton HeliMinigun = Button("MiniGun", "Fire1");
    public static readonly InputButton HeliRockets = Button("Rockets", "Fire2");
    public static readonly InputButton MechPrimaryAttack = Button("MechPrimaryAttack", "Fire1");
    public static readonly InputButton MechSecondaryAttack = Button("MechSecondaryAttack", "Fire2");
    public static readonly InputButton StickRocket = Button("StickRocket");
    public static readonly InputButton LaunchStickyRockets = Button("LaunchStickyRockets");
    public static readonly InputButton Eyes = Button("Laser", "Fire2");
    public static readonly InputButton WaterShoot = Button("WaterShoot", "Fire1");
    public static readonly InputButton FlyDown = Button("FlyDown", "FlyDown");
    public static readonly InputButton FlyUp = Button("FlyUp", "FlyUp");
    public static readonly InputButton Sprint = Button("Sprint", "RunFast");
    public static readonly InputButton Vehicle = Button("Vehicle", "Vehicle");
    public static readonly InputButton LiftContainer = Button("LiftContainer", "LiftContainer");
    public static readonly InputButton DumpStart = Button("DumpStart", "DumpStart");
    public static readonly InputButton DumpEnd = Button("DumpEnd", "DumpEnd");
    public static readonly InputButton PitchforkUp = Button("PitchforkUp", "PitchforkUp");
    public static readonly InputButton PitchforkDown = Button("PitchforkDown", "PitchforkDown");
    public static readonly InputButton Map = Button("", "Map");
    public static readonly InputButton Pause = Button("", "Pause");
    public static readonly InputButton GarageDoors = Button("GarageDoors", "GarageDoors");
    public static readonly InputButton StartShopping = Button("StartShopping", "StartShoping");
    public static readonly InputButton Jump = Button("Jump", "Jump");
    /// <summary>
    /// Shares its key with Jump but has an on-screen button of its own, so the two are told apart
    /// only outside keyboard mode.
    /// </summary>
    public static readonly InputButton VehicleJump = Button("VehicleJump", "Jump");
    public static readonly InputButton VehicleForward = Button("VehicleForward");
    public static readonly InputButton VehicleBack = Button("VehicleBack");
    public static readonly InputButton VehicleLeft = Button("VehicleLeft");
    public static readonly InputButton VehicleRight = Button("VehicleRight");
    public static readonly InputButton Fly = Button("Fly", "Fly");
    public static readonly InputButton Grenade = Button("Grenade", "Grenade");
    public static readonly InputButton Rope = Button("Rope", "Rope");
    public static readonly InputButton SwitchCamera = Button("", "SwitchCamera");
    public static readonly InputButton SwitchWeapon = Button("", "SwitchWeapon");
    public static readonly InputButton SwitchGrenade = Button("SwitchGrenade", "SwitchGrenade");
    public static readonly InputButton MechTechnology = Button("MechTechnologyButton");
    public static readonly InputButton MechFlyUp = Button("MechFlyUpButton");
    public static readonly InputButton MechFlyDown = Button("MechFlyDownButton");
    public static readonly InputButton Interact = Button("Interact");
    public static readonly InputButton ScopeAim = Button("Aim");
    public static readonly InputButton AirplaneReset = Button("AirplaneReset");
    public static readonly InputButton DogAttack = Button("DogAttack");
    public static readonly InputButton PrimaryAbility = Button("PrimaryAbility");
    public static readonly InputButton SecondaryAbility = Button("SecondaryAbility");
    public static readonly InputButton TertiaryAbility = Button("TertiaryAbility");

    /// <summary>Looks around: pixels a frame.</summary>
    public static readonly InputAxes2 ScreenPad = new("ScreenPad", new MouseAxes2("Mouse X", "Mouse Y"), mergeAxesFreely: false);

    /// <summary>Walks and steers: right and forward, up to length 1 on the stick.</summary>
    public static readonly InputAxes2 Joystick =
        new("Joystick", new KeyboardAxes2("Horizontal", "Vertical"), mergeAxesFreely: true);

    /// <summary>The same for the whole run. Read late, so that the edition is known by then.</summary>
    public static ControlMode ControlMode => mode.Value ??= SettingsManager.GameSettings.ControlMode;

    /// <summary>The game is played with keys only, without on-screen controls.</summary>
    public static bool HasCursorControl => ControlMode == ControlMode.keyboard;

    /// <summary>
    /// Null stands for not yet read, which the enum can't express itself, as its values begin at 1.
    /// The first use of ControlMode fills it from the settings.
    /// </summary>
    static readonly Kept<ControlMode?> mode = new(() => null);

    public static ControlMode GetControlMode() => ControlMode;

    public static bool GetIsInputSupportedMode() => HasCursorControl;

    public static bool GetIsGamePaused() => Time.StandsStill;

    /// <summary>
    /// False in every mode but keyboard and also while the game stands still, so a key held through
    /// a pause counts again as soon as time goes on.
    /// </summary>
    public static bool GetButton(string inputName) => HasCursorControl && !GetIsGamePaused() && Input.Held(inputName);

    public static bool GetButtonDown(string inputName) => HasCursorControl && !GetIsGamePaused() && Input.Pressed(inputName);

    /// <summary>
    /// Unlike the two button queries it doesn't look at the pause: in keyboard mode an axis still
    /// gives its value while the game stands still. In other modes it is 0.
    /// </summary>
    public static float GetAxis(string inputName) => HasCursorControl ? Input.Axis(inputName) : 0;

    /// <summary>
    /// Sets capture and visibility as a pair, and UnlockCuros sets the exact opposite. Calls aren't
    /// counted: after two locks a single unlock frees the cursor.
    /// </summary>
    public static void LockCursor() => (Input.CursorCaptured, Input.CursorVisible) = (true, false);

    public static void UnlockCuros() => (Input.CursorCaptured, Input.CursorVisible) = (false, true);

    /// <summary>The weapon button of that name in that vehicle; null where there is none.</summary>
    public static InputButton? GetVehicleInputButton(VehicleType vehicleType, string buttonName)
    {
        // Only these three kinds have weapon buttons here. Any other leaves both places null, and
        // the lookup below then ends in null whatever the name.
        var (first, second) = vehicleType switch
        {
            VehicleType.Tank => (TankMinigun, TankRockets),
            VehicleType.Helicopter => (HeliMinigun, HeliRockets),
            VehicleType.Mech => (MechPrimaryAttack, MechSecondaryAttack),
            _ => (null, null),
        };
        // Compares with the current ButtonName, not the field's name. For a helicopter and
        // "Rockets" the first, "MiniGun", doesn't match and the second does, which gives
        // HeliRockets; the same name in a tank gives null.
        return first?.ButtonName == buttonName ? first : second?.ButtonName == buttonName ? second : null;
    }

    /// <summary>
    /// A name that the vehicle doesn't have counts as not pressed, so callers needn't check for it
    /// first.
    /// </summary>
    public static bool GetVehicleButton(VehicleType vehicleType, string buttonName) =>
        GetVehicleInputButton(vehicleType, buttonName)?.IsPressed ?? false;

    public static bool GetVehicleButtonDown(VehicleType vehicleType, string buttonName) =>
        GetVehicleInputButton(vehicleType, buttonName)?.IsDown ?? false;

    /// <summary>Listens to the scene's on-screen controls from now on. Their container calls it when a scene begins.</summary>
    public static void Initialize()
    {
        // Without a container the method stops here, and buttons and axes keep the handlers they
        // had: those of an earlier call, or the blank ones they were created with.
        var container = ServiceLocator.Get<InputContainer>(showError: true);
        if (!container.Exists())
            return;
        // Handlers are looked up by the ButtonName of this moment. A button renamed later keeps
        // its old handler until the next call.
        foreach (var button in buttons)
            button.Initialize(container);
        ScreenPad.Initialize(container);
        Joystick.Initialize(container);
    }

    /// <param name="buttonName">On the screen; empty where only keys have it.</param>
    /// <param name="inputName">Counts in its place when the game is played without buttons on the screen.</param>
    static InputButton Button(string buttonName, string inputName = "")
    {
        // Create buttons through this method only: one made directly with new would be missing
        // from the list, and Initialize would never give it a handler, so on-screen presses
        // wouldn't reach it.
        var button = new InputButton(buttonName, inputName);
        buttons.Add(button);
        return button;
    }
}

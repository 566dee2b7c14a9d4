/*
 * Readies a pilot and an aircraft for the tests that derive from it. The constructor places the
 * shared input objects and a player who carries a driver for aeroplanes and one for helicopters.
 * Board then loads a machine, seats him in it and adds the screen controls, and MoveMouse moves
 * the pointer frame by frame. Machine stays null until Board has run, so Body and Height can be
 * read only after it.
 */
namespace Game.Tests.Vehicles;

/// <summary>Flat ground, a pilot, and hands that hold keys and a mouse.</summary>
public abstract class FlightTest : DrivingTest
{
    /// <summary>
    /// Hands gets the sum of the movements so far and not the single step, so a second MoveMouse
    /// goes on from where the first ended.
    /// </summary>
    Vector2 mouse;

    protected FlightTest()
    {
        World.Place(new SceneObject("Controls") { Components =
            { new InputContainer(), new AccelerationJoystick { maxVerticalDeviceAngle = 250 } } });
        Pilot = Person(new(30, 0, 0), isPlayer: true);
        foreach (var part in (Component[])[new AirplaneDriver { isPlayer = true }, new HelicopterDriver { isPlayer = true },
            new PlayerMonitor()])
            Pilot.Components.Add(part);
        ServiceLocator.GetPlayerModel().SetPlayer(Pilot);
    }

    protected SceneObject Pilot { get; }

    protected SceneObject Machine { get; private set; } = null!;

    protected Body Body => Machine.Find<Body>()!;

    protected float Height => Machine.Transform.Position.Y;

    /// <summary>Puts the pilot in, as the key for vehicles does, and the controls that his screen brings.</summary>
    protected void Board(string id, float height)
    {
        Machine = Resources.Load<SceneObject>($"Vehicles/{id}")!.Instantiate(new(0, height, 0), Quaternion.Identity);
        Run(1);
        var hub = Machine.Find<VehicleComponents>()!;
        // He carries both drivers, and the type of the machine picks one. A machine of a third
        // type would find none and fail here.
        Pilot.FindAll<AbstractVehicleDriver>().Find(driver => driver.DriverType == hub.type)!.RunDirectlySitting(hub);
        Run(0.1f);
        Input.CursorCaptured = true;
        var isPlane = hub.type == VehicleType.Airplane;
        var pad = new SceneObject("Pad")
        {
            Components = { new UiRect(), new ScreenPad { axesName = isPlane ? "" : "ScreenPad" }, new MouseLook() }
        };
        if (isPlane)
            pad.Components.Add(new FlightStick());
        World.Place(pad);
        foreach (var button in (string[])["FlyUp", "FlyDown"])
            World.Place(new SceneObject(button) { Components =
                { new UiRect(), new App.GUI.InputHandling.EasyButton { axisName = button } } });
    }

    /// <param name="way">Pixels to the right and up.</param>
    protected void MoveMouse(Vector2 way, float seconds = 0.4f)
    {
        // The fraction is cut off: a time shorter than one Picture gives no frames and moves
        // nothing.
        var frames = (int)(seconds / Picture);
        for (var frame = 0; frame < frames; frame++)
        {
            Hands.MoveMouse(mouse += way / frames);
            Run(Picture);
        }
    }
}

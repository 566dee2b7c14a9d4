namespace Game.Tests.Vehicles;

/// <summary>The hero alone on wide open ground, with keys and mouse in the test's hands.</summary>
public abstract class YardTest : GameTest
{
    /// <summary>Pixels in a step for each degree that the crosshair is off: soon there, and never beyond.</summary>
    const float Steadiness = 0.94f;

    Vector2 mouse;

    protected YardTest()
    {
        SceneLoader.Load("ProvingGround");
        Run(0.5f);
        Hero = World.FindByTag(Tags.Player)!;
    }

    protected SceneObject Hero { get; }

    protected static VehicleComponents Put(string id, Vector3 at = default, float yaw = 0) =>
        Resources.Load<SceneObject>($"Vehicles/{id}")!.Instantiate(at + new Vector3(0, 0.1f, 0), Maths.Euler(0, yaw))
            .Find<VehicleComponents>()!;

    protected VehicleComponents Take(VehicleComponents vehicle)
    {
        Hero.FindAll<AbstractVehicleDriver>().Find(driver => driver.DriverType == vehicle.type)!.RunDirectlySitting(vehicle);
        return vehicle;
    }

    /// <summary>Keeps the crosshair on something, until all is done or the time is over.</summary>
    protected void Aim(Func<Vector3> at, float seconds, Func<bool>? isDone = null)
    {
        var sight = World.FindByTag(Tags.CrossHair)!.Transform;
        for (var time = 0f; time < seconds && isDone?.Invoke() != true; time += Picture)
        {
            var look = Camera.Main!.SightRay(new(sight.Position.X, sight.Position.Y));
            var (now, wanted) = (Maths.EulerOf(Maths.LookRotation(look.Direction)), Maths.EulerOf(Maths.LookRotation(at() - look.Origin)));
            mouse += new Vector2(Maths.DeltaAngle(now.Y, wanted.Y), -Maths.DeltaAngle(now.X, wanted.X)) * Steadiness;
            Hands.MoveMouse(mouse);
            Run(Picture);
        }
    }
}

namespace Views.Vehicles;

/// <summary>Vehicles on an empty place, seen from anywhere.</summary>
public abstract class VehicleView : View
{
    public override string Scene => "ProvingGround";

    protected static SceneObject Vehicle(string id, Vector3 at, float yaw = 0) =>
        Resources.Load<SceneObject>($"Vehicles/{id}")!.Instantiate(at, Maths.Euler(0, yaw));

    protected static Step Stand(Vector3 at, Vector3 lookAt) => Do(() =>
    {
        var camera = World.FindByTag(App.Tags.MainCamera)!.Transform;
        camera.Position = at;
        camera.LookAt(lookAt);
    });
}

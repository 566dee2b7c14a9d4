using App;

namespace Views.Vehicles;

/// <summary>Vehicles on an empty place, seen from anywhere.</summary>
public abstract class VehicleView : View
{
    public override string Scene => "ProvingGround";

    protected static SceneObject Vehicle(string id, Vector3 at, float yaw = 0, string folder = "Vehicles") =>
        Resources.Load<SceneObject>($"{folder}/{id}")!.Instantiate(at, Maths.Euler(0, yaw));

    /// <summary>Looks from one place to another, without screens, until <see cref="Eyes"/>.</summary>
    protected static Step Stand(Vector3 at, Vector3 lookAt) => Do(() =>
    {
        var eye = World.FindByName("Viewer").OrNull() ?? TakeOver();
        eye.Transform.Position = at;
        eye.Transform.LookAt(lookAt);
    });

    /// <summary>Moves along with something: the places are in its own frame.</summary>
    protected static Step Beside(Func<SceneObject> thing, Vector3 at, Vector3 lookAt) => stage =>
    {
        var frame = thing().Transform;
        Stand(frame.TransformPoint(at), frame.TransformPoint(lookAt))(stage);
    };

    static SceneObject TakeOver()
    {
        Camera.Main.OrNull()?.Object.Active = false;
        foreach (var screen in World.FindAll<Canvas>())
            screen.Enabled = false;
        return World.Place(new SceneObject("Viewer") { Tag = Tags.MainCamera,
            Components = { new Camera { farClip = 1200 }, new AudioListener() } });
    }
}

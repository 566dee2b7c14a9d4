using App;
using Content.City.Plan;

namespace Views.Life;

/// <summary>An eye of its own in the city: the hero stays where he is, and no screens are in the way.</summary>
static class Onlooker
{
    public static Step Watch(Vector3 from, float yaw, float pitch) => stage =>
    {
        Eye().SetPose(from, Maths.Euler(pitch, yaw));
        stage.Play(0.1f);
    };

    static Transform Eye()
    {
        var eye = World.FindByName("Viewer").OrNull();
        if (!eye.Exists())
        {
            Camera.Main.OrNull()?.Object.Active = false;
            eye = World.Place(new SceneObject("Viewer") { Tag = Tags.MainCamera,
                Components = { new Camera { farClip = CityPlan.Sight } } });
            foreach (var screen in World.FindAll<Canvas>())
                screen.Enabled = false;
        }
        return eye.Transform;
    }
}

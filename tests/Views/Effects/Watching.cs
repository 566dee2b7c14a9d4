using App;
using App.Core;

namespace Views.Effects;

/// <summary>Puts the player's camera somewhere and keeps it there, with what it feels and hears.</summary>
static class Watching
{
    public static void From(Vector3 place, float yaw, float pitch, bool hidesScreens = true)
    {
        foreach (var screen in World.FindAll<Canvas>())
            screen.Enabled &= !hidesScreens;
        var eye = World.FindByTag(Tags.MainCamera)!;
        foreach (var part in eye.FindAll<Component>())
            if (part is not (
                Camera or AudioListener or ImageEffects or ImageEffectCam or Body or Collider or ReverbFilter or LowPassFilter))
                part.Enabled = false;
        eye.Transform.SetPose(place, Maths.Euler(pitch, yaw));
    }
}

using Content.Things;

namespace Content.Places.LootRoom;

/// <summary>
/// The floor of the vault is dark glass. What is to be seen in it stands there a second time, upside down and below the floor,
/// which costs less than drawing the room again.
/// </summary>
static class Reflection
{
    public static SceneObject Of(SceneObject thing)
    {
        var pose = thing.Transform;
        var image = new SceneObject("Reflection");
        // A mirror turns leaning around, but not turning.
        image.Transform.SetLocalPose(
            pose.LocalPosition with { Y = -pose.LocalPosition.Y },
            new(-pose.LocalRotation.X, pose.LocalRotation.Y, -pose.LocalRotation.Z, pose.LocalRotation.W));
        image.Transform.LocalScale = pose.LocalScale;
        foreach (var component in thing.Components)
            if (component is MeshRenderer seen)
                image.Components.Add(new MeshRenderer
                {
                    mesh = seen.mesh!.Scaled(1, -1, 1), materials = seen.materials, isStatic = seen.isStatic, castsShadow = false,
                });
            else if (component is Bobbing bobbing)
                image.Components.Add(new Bobbing
                {
                    height = -bobbing.height, degreesPerSecond = bobbing.degreesPerSecond, secondsPerWave = bobbing.secondsPerWave,
                });
        foreach (var child in thing.Children)
            image.Children.Add(Of(child));
        return image;
    }
}

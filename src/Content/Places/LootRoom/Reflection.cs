namespace Content.Places.LootRoom;

/// <summary>
/// The floor of the vault is dark glass. What is to be seen in it stands there a second time, upside down and below the floor,
/// which costs less than drawing the room again.
/// </summary>
static class Reflection
{
    public static SceneObject Of(SceneObject thing)
    {
        var (place, turn) = (thing.Transform.LocalPosition, thing.Transform.LocalRotation);
        var image = new SceneObject("Reflection");
        // What leans to the left leans to the right below; what is turned stays so.
        image.Transform.SetLocalPose(place with { Y = -place.Y }, new(-turn.X, turn.Y, -turn.Z, turn.W));
        foreach (var component in thing.Components)
        {
            var seen = Of(component);
            if (seen.Exists())
                image.Components.Add(seen);
        }
        foreach (var child in thing.Children)
            image.Children.Add(Of(child));
        return image;
    }

    /// <summary>Of something that comes, goes and opens.</summary>
    public static SceneObject Living(SceneObject thing) => Of(thing).With(new MirrorImage { original = thing.Transform });

    static Component? Of(Component component) => component switch
    {
        MeshRenderer seen => new MeshRenderer
        {
            mesh = seen.mesh!.Scaled(1, -1, 1), materials = seen.materials, isStatic = seen.isStatic, castsShadow = false,
        },
        Bobbing floating => new Bobbing
        {
            height = -floating.height, degreesPerSecond = floating.degreesPerSecond, secondsPerWave = floating.secondsPerWave,
        },
        Rotor turning => new Rotor { degreesPerSecond = -turning.degreesPerSecond },
        RestlessLid lid => new RestlessLid { degrees = -lid.degrees, every = lid.every, after = lid.after },
        _ => null,
    };
}

namespace Content.Vehicles.Assembly;

/// <summary>Horn, doors and crashes. They stand on objects of their own, for the engine owns all sources on the vehicle's.</summary>
static class SingleSounds
{
    public static SceneObject Build(out CarSounds sounds)
    {
        var (crash, horn) = (Source("Crash", 140, near: 8), Source("Horn", 140, near: 9));
        var (open, close) = (Source("DoorOpen", 30), Source("DoorClose", 40));
        sounds = new() { crash = crash, horn = horn, openDoor = open, closeDoor = close };
        return new("Sounds")
        {
            Components = { sounds },
            Children = { new SceneObject("Crash") { Components = { crash } }, new SceneObject("Horn") { Components = { horn } },
                new SceneObject("Door opens") { Components = { open } }, new SceneObject("Door closes") { Components = { close } } },
        };
    }

    public static CabinMusic Music(SceneObject car)
    {
        var music = new CabinMusic { source = Source("CabinMusic", 22, loop: true) };
        car.Children.Add(new SceneObject("Music") { Components = { music.source } });
        return music;
    }

    /// <summary>Of vehicles without an engine.</summary>
    public static RollingSound Rolling(SceneObject vehicle, string clip)
    {
        var source = OfMotion(clip, 25);
        vehicle.Children.Add(new SceneObject("Roll") { Components = { source } });
        return new() { source = source };
    }

    /// <summary>Runs on while something moves.</summary>
    public static AudioSource OfMotion(string clip, float reach)
    {
        var source = Source(clip, reach, loop: true);
        source.restsWithWorld = true;
        return source;
    }

    /// <param name="reach">Metres from which on nobody hears it.</param>
    /// <param name="near">Metres within which it is loudest.</param>
    public static AudioSource Source(string clip, float reach, bool loop = false, float near = 4) => new()
    {
        clip = Resources.Load<AudioClip>($"Sounds/Vehicles/{clip}"), loop = loop, spatialBlend = 1, minDistance = near, maxDistance = reach,
    };
}

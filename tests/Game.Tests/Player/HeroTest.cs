namespace Game.Tests.Player;

/// <summary>The hero as players get him, on a bare floor, with the keyboard in the test's hands.</summary>
public abstract class HeroTest : GameTest
{
    static readonly (string Button, Key Key)[] keys =
    [
        ("Jump", Key.Space), ("Sprint", Key.LeftShift), ("Fly", Key.F), ("FlyUp", Key.R), ("FlyDown", Key.C), ("Rope", Key.Q),
        ("Attack", Key.MouseLeft),
    ];

    protected HeroTest()
    {
        UseKeys();
        World.Place(new SceneObject("Services") { Components =
        {
            new SettingsContainer { settings = [Resources.Load<DogSettings>("Settings/DogSettings")] }, new SaveEntities(),
        } });
        Resources.Load<SceneObject>("Scenes/Fighting")!.Instantiate();
        Resources.Load<SceneObject>("Hud/WalkControls")!.Instantiate();
        Eye = World.Place(new SceneObject("Eye") { Tag = Tags.MainCamera, Components = { new Camera() } });
        Block(new(0, -1, 0), new(400, 1, 400));
    }

    /// <summary>Looks along z until it is turned.</summary>
    protected SceneObject Eye { get; }

    /// <summary>Those that the tests press.</summary>
    internal static void UseKeys()
    {
        foreach (var (button, key) in keys)
            InputMap.Buttons[button] = [key];
    }

    protected static T Of<T>(SceneObject hero) where T : Component => hero.Find<T>()!;

    /// <summary>Alone: his dog would help him.</summary>
    protected static SceneObject Meet(Vector3 at = default, string who = "Hero")
    {
        var hero = Resources.Load<SceneObject>("Player/" + who)!.Instantiate(at, Quaternion.Identity);
        Of<DogManager>(hero).disableDogSpawn = true;
        return hero;
    }

    /// <summary>Alone, too, and some metres above the floor.</summary>
    protected SceneObject MeetInFlight()
    {
        var hero = Meet();
        Run(0.2f);
        Press(Key.F);
        Hands.Hold(Key.R);
        Run(1);
        Hands.Release(Key.R);
        return hero;
    }

    /// <param name="left">Share of his strength.</param>
    protected static void Tire(SceneObject hero, float left)
    {
        var energy = Of<EnergyScript>(hero);
        energy.ConsumeEnergy(energy.CurrentEnergy * (1 - left / energy.GetCurrentEnergy()));
    }

    /// <param name="foot">In the middle of its bottom.</param>
    protected static SceneObject Block(Vector3 foot, Vector3 size, int layer = Layers.Default) => World.Place(new SceneObject("Block")
    {
        Layer = layer, Transform = { LocalPosition = foot },
        Components = { new BoxCollider { center = new(0, size.Y / 2, 0), size = size } },
    });
}

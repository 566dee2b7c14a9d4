/*
 * Shows rows of effects on a bare floor of its own, high above the scene: impacts, bursts, marks,
 * effects laid on bodies, a beam and remains. Floor must run first, because it places the pooler
 * that Show pops from and the Viewer camera that Place moves. Show and Lay both ask Place for
 * positions, which also fits the camera to the row. The bodies from Lay stay standing for Shine to
 * aim at and are destroyed before the remains appear.
 */
using App;
using App.Core;
using App.Effects;

namespace Views.Effects;

/// <summary>Every effect that ends by itself, side by side over a bare floor, and those that lie on a body.</summary>
public sealed class EffectsView : View
{
    /// <summary>
    /// The top of the floor: its box is 1 thick and moved down by 0.5, so its surface lies at
    /// exactly this height, where Place sets things down.
    /// </summary>
    const float Height = 200;

    static readonly string[] impacts =
    [
        "Effects/Impacts/Concrete", "Effects/Impacts/Metal", "Effects/Impacts/Blood", "Effects/Impacts/Foliage", "Effects/Impacts/Glass",
        "Effects/Impacts/GlassBurst",
        "Effects/Impacts/Water", "Effects/Impacts/Dirt",
    ];

    static readonly string[] bursts = ["Effects/LargeBlood", "Effects/FallingLeaves", "Effects/Splash", "Effects/DustPuff",
        "Effects/LevelUp", "Effects/Sparks", "Effects/Explosion"];

    static readonly string[] marks = ["Effects/ObjectiveMark", "Effects/ArrowMark", "Effects/PersonMark", "Effects/EnemyMark"];

    static readonly string[] remains =
        ["Remains/Skeleton", "Remains/BurnedSkeleton", "Remains/AcidSkeleton", "Remains/ElectrifiedSkeleton", "Remains/Muscles"];

    /// <summary>
    /// Each of these gets a body of its own, so the length of this list is also the number of
    /// heroes that Lay places.
    /// </summary>
    static readonly string[] laid =
        ["Effects/HumanFire", "Effects/HumanSmallFire", "Effects/HumanAcid", "Effects/HumanElectricity", "Effects/PlantFire",
            "Effects/PieceFire", "Effects/BurnSmoke"];

    public override string Scene => "Yard";

    /// <summary>
    /// The rows share one spot, so each must be gone before the next. Impacts and bursts get 4 and
    /// 5 seconds to end; marks, beam and bodies are destroyed by hand.
    /// </summary>
    public override IReadOnlyList<Step> Steps =>
    [
        Do(Floor), Wait(0.1f),
        Show(impacts, apart: 1), Wait(0.04f), Film("impacts", 4, 0.12f), Wait(4),
        Show(bursts, apart: 3), Wait(0.04f), Film("bursts", 6, 0.16f), Wait(5),
        Show(marks, apart: 3, height: 0, tilt: 0), Wait(0.1f), Picture("marks"),
        Do(() => World.FindAll<GameplayEffect>().ForEach(mark => mark.Object.Destroy())),
        Lay, Wait(1), Film("laid", 4, 0.3f), Wait(4),
        Do(Shine), Wait(0.5f), Film("beam", 3, 0.15f), Do(() => World.FindByName("Heat beam")!.Destroy()),
        Do(() => World.FindAll<Animator>().ForEach(person => person.Object.Destroy())), Wait(0.1f),
        Show(remains, apart: 1, height: 0, tilt: 0), Film("remains", 6, 0.2f),
    ];

    static void Floor()
    {
        // The scene's own camera is switched off before the Viewer takes over the MainCamera tag.
        Camera.Main.OrNull()?.Object.Active = false;
        foreach (var screen in World.FindAll<Canvas>())
            screen.Enabled = false;
        World.Place(new SceneObject("Services") { Components = { new SmartPooler() } });
        World.Place(new SceneObject("Floor")
        {
            Transform = { LocalPosition = new(0, Height, 0) },
            Components = { new MeshRenderer { mesh = Shapes.Box(80, 1, 80).Moved(0, -0.5f, 0), material = Palette.Concrete },
                new BoxCollider { size = new(80, 1, 80), center = new(0, -0.5f, 0) } },
        });
        World.Place(new SceneObject("Viewer")
        {
            Tag = Tags.MainCamera, Transform = { LocalEulerAngles = new(3, 0, 0) }, Components = { new Camera { fieldOfView = 45 } },
        });
    }

    /// <param name="tilt">Impacts look up and towards the camera, as from a wall.</param>
    static Step Show(string[] names, float apart, float height = 0.6f, float tilt = -50) => _ =>
    {
        // Place is called for each name and moves the camera each time, but to the same point,
        // since that depends only on the count and the spacing.
        for (var i = 0; i < names.Length; i++)
            ServiceLocator.Get<SmartPooler>()!.Pop(Resources.Load<SceneObject>(names[i])!,
                Place(i, names.Length, apart) + Vector3.UnitY * height, Maths.Euler(tilt, 180));
    };

    static void Lay(Stage stage)
    {
        for (var i = 0; i < laid.Length; i++)
        {
            var body = Resources.Load<SceneObject>("People/Hero")!.Instantiate(Place(i, laid.Length, 1.6f), Maths.Euler(0, 180));
            new LaidEffect().Begin(Resources.Load<SceneObject>(laid[i])!, body, 20);
        }
    }

    /// <summary>A beam at one of the bodies, from beside the viewer.</summary>
    static void Shine()
    {
        // Counts on the bodies from Lay: index 3 needs at least four animators, and Lay places
        // seven heroes.
        var target = World.FindAll<Animator>()[3];
        // Reaches from the feet at 0 up to 1.8, so the beam's aim at 1.2 falls inside it.
        target.Object.Components.Add(new CapsuleCollider { center = new(0, 0.9f, 0), radius = 0.25f, height = 1.8f });
        var from = target.Transform.Position + new Vector3(3.5f, 1.9f, -0.8f);
        // Target minus start gives the direction: 3.5 back across, 0.7 down and 0.8 away from the
        // viewer.
        Resources.Load<SceneObject>("Beams/Heat")!.Instantiate(from,
            Maths.LookRotation(target.Transform.Position + Vector3.UnitY * 1.2f - from));
        // Moves in to 4.5 from the one body; the whole row of seven was seen from about 8.1.
        World.FindByName("Viewer")!.Transform.Position = target.Transform.Position + new Vector3(0, 1.3f, -4.5f);
    }

    /// <summary>In a row that fills the picture.</summary>
    static Vector3 Place(int number, int count, float apart)
    {
        // The distance grows with the width of the row: eight impacts 1 apart are seen from 5.76
        // away, seven bursts 3 apart from 15.12.
        World.FindByName("Viewer")!.Transform.Position = new(0, Height + 0.8f + apart * 0.3f, -0.72f * count * apart);
        // Centred on x = 0: with eight things 1 apart, the first stands at -3.5 and the last at
        // 3.5.
        return new((number - (count - 1) / 2f) * apart, Height, 0);
    }
}

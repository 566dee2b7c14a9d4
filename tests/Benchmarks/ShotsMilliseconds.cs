/*
 * Prices continuous rifle fire in two ways: the milliseconds it adds to a frame, and the bytes
 * that a frame full of it allocates. Both benchmarks call BuildScene first, which gives each
 * person a Trigger. Play then sets the flag on all Triggers and steps the game loop, and each
 * Trigger hands its flag to its gun frame by frame. The flag stays as the last Play left it.
 */
using App.Weapons;

namespace Benchmarks;

/// <summary>20 people who empty their rifles into walls and each other's doors, with all that a shot brings with it.</summary>
static class ShotsMilliseconds
{
    const int Shooters = 20, Frames = 120;

    /// <summary>Keeps the trigger pulled.</summary>
    sealed class Trigger : Component
    {
        public bool isPulled;

        ShotController gun = null!;

        protected override void OnFirstFrame()
        {
            gun = Find<ShotController>()!;
            gun.GunType = GunType.Qk47;
            gun.Run();
            // Otherwise the launchers could run dry in the course of the many rounds, and later
            // ones would measure less shooting.
            foreach (var weapon in gun.GetAllWeapons())
                if (weapon is WeaponLauncher launcher)
                    launcher.InfinityAmmo = true;
        }

        protected override void OnFrame() => gun.Control(isPulled, isPulled);
    }

    /// <summary>What the shots add to a frame.</summary>
    [Benchmark("shots_milliseconds")]
    static double Milliseconds()
    {
        BuildScene();
        var (calm, shooting) = (double.MaxValue, double.MaxValue);
        // Calm and shooting rounds alternate, so that a machine that slows down or speeds up
        // affects both alike. The best of each counts, as disturbances only add time.
        for (var round = 0; round < 12; round++)
        {
            calm = Math.Min(calm, Play(isShooting: false));
            shooting = Math.Min(shooting, Play(isShooting: true));
        }
        return shooting - calm;
    }

    [Benchmark("shots_allocated_bytes_per_frame")]
    static double Allocated()
    {
        BuildScene();
        for (var round = 0; round < 10; round++)
            Play(isShooting: true);
        // The triggers are still pulled from the last warm-up round. The frames run here directly
        // and not through Play, whose search for triggers and closure would count as well.
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var frame = 0; frame < Frames; frame++)
            Loop.Frame(0.016f);
        return (GC.GetAllocatedBytesForCurrentThread() - before) / (double)Frames;
    }

    static void BuildScene()
    {
        World.Place(new SceneObject("Services") { Components =
        {
            new ConfigContainer { gameConfig = Resources.Load<GameConfigAsset>("Editions/Practice")! }, new SaveEntities(),
            new SmartPooler(), new EffectsManager(), new AddressableAssetsManager(),
        } });
        World.Place(new SceneObject("Eye") { Tag = Tags.MainCamera, Transform = { LocalPosition = new(0, 2, -5) },
            Components = { new Camera(), new AudioListener() } });
        Resources.Load<SceneObject>("Scenes/Fighting")!.Instantiate();
        PlaceBox(new(0, -0.5f, 0), new(200, 1, 200));
        PlaceBox(new(0, 2, 20), new(60, 4, 1));
        for (var i = 0; i < Shooters; i++)
        {
            var person = Resources.Load<SceneObject>("Yard/Sparring")!.Copy();
            // From x = -20 to 18, two metres apart, in a line before the wall at z = 20.
            person.Transform.SetLocalPose(new(i * 2 - Shooters, 0, 0), Quaternion.Identity);
            person.Components.Add(new Trigger());
            World.Place(person);
        }
        // Runs the first frame of each Trigger, where the guns are set up, before anything is
        // measured.
        Play(isShooting: false);
    }

    static void PlaceBox(Vector3 center, Vector3 size) => World.Place(new SceneObject("Wall")
    {
        Transform = { LocalPosition = center }, Components = { new BoxCollider { size = size } },
    });

    static double Play(bool isShooting)
    {
        foreach (var trigger in World.FindAll<Trigger>())
            trigger.isPulled = isShooting;
        return Measure.BestMilliseconds(1, () =>
        {
            for (var frame = 0; frame < Frames; frame++)
                Loop.Frame(0.016f);
        }) / Frames;
    }
}

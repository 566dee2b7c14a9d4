/*
 * Runs each entry of a table of dangers against a freshly placed civilian and checks that he
 * suffers what the table says. The test's loop lets the entry stage the meeting, then advances the
 * game in steps of 0.1 s while Misfortunes.Of judges the victim, and keeps the worst verdict.
 * Deviations are gathered as text and asserted together after the last danger, so one run reports
 * them all. The rounds share one loaded city and one hero, so each has to clear away powers and
 * victim before the next begins.
 */
using App.Powers;
using App.Traffic;
using App.Vehicles;

namespace Game.Tests.Meetings;

/// <summary>What each danger of the city does to a passer-by. The indispensable are held against the same misfortunes.</summary>
public sealed class HazardTests : GameTest
{
    /// <summary>Seconds.</summary>
    const float LongEnough = 14;

    /// <summary>On a wide street, with room all around.</summary>
    static readonly Vector3 place = new(661, 0.1f, 722);

    /// <summary>A new danger needs one line.</summary>
    static readonly (string Name, Action<SceneObject> Meet, Misfortune Does)[] hazards =
    [
        ("The black hole", static victim => Use("blackHole", victim), Misfortune.Swallowed),
        ("The worm hole", static victim => Use("wormHole", victim), Misfortune.Swallowed),
        ("Hurl", static victim => Use("hurl", victim), Misfortune.Thrown),
        ("The tornado", static victim => Use("tornado", victim), Misfortune.Thrown),
        ("The shock wave", static victim => Use("shockWave", victim), Misfortune.Thrown),
        ("Fire", static victim => victim.Find<HumanFireManager>()!.StartFire(null, acidType: false), Misfortune.Killed),
        ("A car", static victim => Ram("saloon", victim), Misfortune.Killed),
        ("A tank", static victim => Ram("tank", victim), Misfortune.Killed),
        ("The train", static victim => victim.Transform.Position = BeforeTheTrain(), Misfortune.Thrown),
        ("The king's hole", static victim => Resources.Load<SceneObject>("Effects/Hole")!.Instantiate(
            victim.Transform.Position, Quaternion.Identity).Find<GameplayEffect>()!.Activate(victim.Transform.Position), Misfortune.Thrown),
        ("Deep water", FallOffTheQuay, Misfortune.Killed),
        // He stays at its wheel, so nothing comes after it.
        ("The clown car", MeetClowns, Misfortune.Swallowed),
    ];

    [Fact]
    public void Each_danger_does_to_a_passer_by_what_it_is_known_for()
    {
        LoadQuietCity();
        World.Find<FirstErrand>()!.CancelInvokes();
        var hero = ServiceLocator.GetPlayerModel();
        // The same hero goes through every round and stands close to the dangers, so his limit of
        // health is set far beyond ordinary harm.
        hero.Health!.MaxHealth = 1e9f;
        // A power takes whatever is nearest.
        foreach (var parked in World.FindAll<VehicleComponents>())
            if (Vector3.Distance(parked.Transform.Position, place) < 40)
                parked.Object.Active = false;
        var surprises = new List<string>();
        foreach (var (name, meet, does) in hazards)
        {
            // The last round may have taken him elsewhere, for instance to the quay, so he is put
            // back 12 m from the place each time.
            hero.Transform!.Position = place - Vector3.UnitZ * 12;
            (World.Find<CameraRigController>()!.Yaw, World.Find<CameraRigController>()!.Pitch) = (0, 10);
            var victim = Resources.Load<SceneObject>("Citizens/Civilian")!.Instantiate(place, Quaternion.Identity);
            Run(0.5f);
            meet(victim);
            // Whoever is far from the hero leaves the city.
            if (Vector3.Distance(victim.Transform.Position, place) > 50
                && NavigationMesh.SamplePosition(victim.Transform.Position, 60, out var ground))
                hero.Transform.Position = ground.Position + Vector3.UnitY * 0.1f;
            // Taken after the meeting is staged, so a victim whom the entry itself has moved, as
            // to the rails, doesn't count as thrown for that. Only what carries him on from here
            // does.
            var (from, worst) = (victim.Transform.Position, Misfortune.None);
            // Relies on the numeric order of Misfortune. If Killed is expected, a victim who is
            // merely Thrown is watched further, as 2 < 3; the loop ends once the expected value or
            // a higher one is reached, or after 14 s.
            for (var time = 0f; time < LongEnough && worst < does; time += 0.1f)
            {
                Run(0.1f);
                // The maximum is kept because a state can pass: somebody thrown may be on his feet
                // again at the next look.
                worst = (Misfortune)Math.Max((int)worst, (int)Misfortunes.Of(victim, from));
            }
            // Whoever is thrown may also die of it.
            if (worst != does && !(does == Misfortune.Thrown && worst == Misfortune.Killed))
                surprises.Add($"{name}: {worst}, not {does}");
            // A power still at work would otherwise reach the next victim, who appears at the same
            // place.
            hero.Agent!.AbilityManager!.ClearAllAbilities();
            if (victim.Exists())
                victim.Destroy();
            Run(0.5f);
        }
        Assert.True(surprises.Count == 0, string.Join("\n", surprises));
        Assert.Empty(Log.Errors);
    }

    /// <summary>
    /// Gives the hero this power alone and aims it at where the victim stands now. Primary is read
    /// only after SetAbility, since the manager has just been emptied.
    /// </summary>
    static void Use(string power, SceneObject victim)
    {
        var powers = ServiceLocator.GetPlayerModel().Agent!.AbilityManager!;
        powers.ClearAllAbilities();
        powers.SetAbility(power, 0);
        powers.Primary!.Activate(victim.Transform.Position);
    }

    /// <summary>
    /// Places the vehicle 9 m away on the Z axis, turned to face the victim, and drives it through
    /// him.
    /// </summary>
    static void Ram(string vehicle, SceneObject victim)
    {
        var heavy = Resources.Load<SceneObject>($"Vehicles/{vehicle}")!.Instantiate(
            victim.Transform.Position + new Vector3(0, 0.4f, 9), Maths.Euler(0, 180));
        // The speed is set anew for each picture, so neither friction nor the impact slows it for
        // long. At 14 m/s for one second it covers about 14 m, which is 5 m past where the victim
        // stood.
        for (var time = 0f; time < 1; time += Picture)
        {
            heavy.Find<Body>()!.Velocity = new(0, 0, -14);
            Run(Picture);
        }
    }

    /// <summary>
    /// Seats the hero in the car first, then brings the victim in through the spawner like anybody
    /// from the street, and at last sets him right before the car.
    /// </summary>
    static void MeetClowns(SceneObject victim)
    {
        var car = Resources.Load<SceneObject>("Vehicles/clownCar")!.Instantiate(
            victim.Transform.Position - Vector3.UnitZ * 8, Quaternion.Identity).Find<VehicleComponents>()!;
        ServiceLocator.GetPlayerModel().HeroObject!.Find<CarDriver>()!.RunDirectlySitting(car);
        Run(1);
        // It swallows only people of the streets.
        var passerBy = victim.Find<Resetor>()!;
        // Has to come before Spawn: the victim was instantiated by hand, and this puts him into
        // the pool of civilians from which he is then spawned.
        World.Find<EnemyPooler>()!.civilPooler!.SubstituteItem(passerBy);
        World.Find<HumanSpawner>()!.Spawn(passerBy, car.Transform.TransformPoint(new(0, 0, 6)));
        Assert.True(victim.ActiveInHierarchy);
        Run(0.1f);
        victim.Transform.Position = car.Transform.TransformPoint(new(0, 0, 2.3f));
    }

    /// <summary>
    /// Moves the hero to the quay first, as whoever is far from him is removed. The victim stands
    /// at the edge for a second and is then set at (966, -0.8, 192), that is 14 m out and 1 m
    /// lower.
    /// </summary>
    static void FallOffTheQuay(SceneObject victim)
    {
        var edge = new Vector3(966, 0.2f, 206);
        ServiceLocator.GetPlayerModel().Transform!.Position = edge + Vector3.UnitX * 4;
        victim.Transform.Position = edge;
        Run(1);
        victim.Transform.Position = edge - new Vector3(0, 1, 14);
        Run(3);
    }

    /// <summary>
    /// Gives a point 14 m ahead of the train's bumper and half a metre above it. It throws if no
    /// root holds a bumper, so a city without a train fails loudly here.
    /// </summary>
    static Vector3 BeforeTheTrain()
    {
        // Switched off while the train is far away.
        var bumper = World.Roots.Select(static root => root.FindBelow<TrainBumper>(includeInactive: true))
            .First(static bumper => bumper.Exists())!.Transform;
        return bumper.Position + bumper.Forward * 14 + Vector3.UnitY * 0.5f;
    }
}

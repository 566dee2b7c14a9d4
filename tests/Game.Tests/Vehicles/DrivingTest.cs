/*
 * Sets the stage for driving tests and offers helpers that place vehicles and people and measure
 * what they do. This constructor runs before those of derived classes, so ground, camera and
 * services are in the world before a test places its first vehicle.
 */
namespace Game.Tests.Vehicles;

/// <summary>Flat ground, and people who can drive.</summary>
public abstract class DrivingTest : GameTest
{
    protected DrivingTest()
    {
        // Two metres thick round Y -1, so the surface lies at Y 0. It reaches 3000 m each way,
        // enough for tests that set up lanes 100 m apart.
        World.Place(new SceneObject("Ground")
            { Layer = Layers.Ground, Components = { new BoxCollider { center = new(0, -1, 0), size = new(6000, 2, 6000) } } });
        World.Place(new SceneObject("Camera")
            { Tag = Tags.MainCamera, Transform = { LocalPosition = new(0, 4, -8) }, Components = { new Camera() } });
        World.Place(new SceneObject("Services") { Components =
            {
                new SmartPooler(), new FragmentableObjectCache(), new VehiclesManager(),
                new QualitySchemeManager { schemes = Resources.Load<QualitySchemes>("Settings/QualitySchemes")! },
            } });
    }

    /// <summary>All of the catalogue.</summary>
    protected static IEnumerable<string> Every(params VehicleType[] types) => Enum.GetValues<VehicleCategory>()
        .SelectMany(static category => SettingsManager.VehicleSettings[category]!)
        .Where(item => types.Contains(item.type)).Select(static item => item.id);

    /// <summary>
    /// Placed 2 cm above the given point so that it doesn't start inside the ground; yaw is in
    /// degrees.
    /// </summary>
    protected static SceneObject Vehicle(string id, Vector3 at = default, float yaw = 0) =>
        Resources.Load<SceneObject>($"Vehicles/{id}")!.Instantiate(at + new Vector3(0, 0.02f, 0), Maths.Euler(0, yaw));

    /// <summary>Somebody who stands still until he has a reason to move.</summary>
    protected static SceneObject Person(Vector3 at, bool isPlayer = false)
    {
        // Carries a driver component for each kind of street vehicle, so one person can mount any
        // of them. Tag and layer alone tell the hero from a citizen, along with isPlayer on the
        // drivers.
        var person = new SceneObject(isPlayer ? "Hero" : "Citizen")
        {
            Tag = isPlayer ? Tags.Player : Tags.Enemy, Layer = isPlayer ? Layers.Player : Layers.Enemy,
            Transform = { LocalPosition = at },
            Components =
            {
                new Animator { controller = Resources.Load<AnimatorController>("Animators/Human"), rootMotion = false },
                new PlayerAnimatorHandler(), new RigidbodyHelper(), new CharacterControl(), new Ragdoll(), new RagdollHelper(),
                new VehicleHandleSensor(),
                new CapsuleCollider { center = new(0, 0.9f, 0), height = 1.8f, radius = 0.3f }, new Body { mass = 70, isKinematic = true },
                new Health { maxHealth = 100 },
                new CarDriver { isPlayer = isPlayer }, new BikeDriver { isPlayer = isPlayer }, new BicycleDriver { isPlayer = isPlayer },
                new GyroboardDriver { isPlayer = isPlayer }, new SkateboardDriver { isPlayer = isPlayer },
            },
            Children = { HumanSkeleton.Build() },
        };
        World.Place(person);
        // The kinematic body doesn't fall onto the ground, so the flag is set by hand once he is
        // in the world.
        person.Find<PlayerAnimatorHandler>()!.OnGround = true;
        return person;
    }

    /// <summary>How far both limbs get while somebody does something, in his own frame.</summary>
    protected static (float Left, float Right) Farthest(
        SceneObject person, HumanBone left, HumanBone right, AnimatorState doing, Func<Vector3, float> way)
    {
        var animator = person.Find<Animator>()!;
        // Both start at 0, so a limb for which way gives only negative values is reported as 0.
        var farthest = (Left: 0f, Right: 0f);
        float Way(HumanBone limb) => way(person.Transform.InverseTransformPoint(animator.GetBone(limb)!.Position));
        // Waits for the state to begin; otherwise the second wait, which ends when it isn't
        // running, would be over at once. That second condition also does the measuring each time
        // it is asked.
        RunUntil(() => doing.Running);
        RunUntil(() =>
        {
            farthest = (MathF.Max(farthest.Left, Way(left)), MathF.Max(farthest.Right, Way(right)));
            return !doing.Running;
        });
        return farthest;
    }

    /// <summary>
    /// Signed: negative in reverse, and sideways drift doesn't count. A velocity of (3, 0, 4) with
    /// the nose along Z gives 4.
    /// </summary>
    protected static float SpeedOf(SceneObject vehicle) => Vector3.Dot(vehicle.Find<Body>()!.Velocity, vehicle.Transform.Forward);
}

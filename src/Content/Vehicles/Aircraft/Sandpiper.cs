/*
 * Builds a small propeller plane with its wheels, sounds and wreck, and two variants of it in
 * other colours. Build assembles the object from PlaneModel's meshes and from what Flight, Wheel,
 * Noises and Wreck make, then WiredHub joins two components that exist only once the plane does.
 * Guard and Club go through Painted, which copies the template Build is registered under, so a
 * change in Build reaches them as well. Positions are metres from the middle of the body.
 */
using Content.Vehicles.Assembly;
using Content.Vehicles.Bodywork;
using static Content.Things.Placing;

namespace Content.Vehicles.Aircraft;

/// <summary>A sports plane that forgives. It flies level at 35 m/s with the throttle open, and leaves the ground a little before.</summary>
static class Sandpiper
{
    const float Mass = 1100;

    [Template("Vehicles/propellerPlane")]
    static SceneObject Build()
    {
        var seat = Rider.Place("Sit Point", new(0, -0.3f, -0.15f));
        var handle = Rider.Ladder(new(-1.15f, PlaneModel.Ground, -1.3f), reach: 5);
        var look = new SceneObject("Camera target") { Components = { new UprightMount { offset = new(0, 2.6f, -10.5f) } } };
        var (small, big) = (EngineFire.Small().At(0, 0.3f, 2.2f), EngineFire.Big().At(0, 0.3f, 2.2f));
        var propeller = new SceneObject("Propeller") { Components =
            { new MeshRenderer { mesh = PlaneModel.Propeller, material = Paintwork.Trim } } }.At(0, 0, PlaneModel.NoseTip);
        // Sits where the propeller does and starts disabled, so a plane at rest shows its blades;
        // the animator in the list below is given both transforms.
        var blur = new SceneObject("Blur") { Components = { new MeshRenderer { mesh = PlaneModel.Blur, material = Rotors.Blur,
            castsShadow = false, Enabled = false } } }.At(0, 0, PlaneModel.NoseTip);
        var health = new Health { maxHealth = 700 };
        // Called before the plane is put together, as the audio component it hands out goes on the
        // plane itself while the sources it steers hang on the children.
        var noises = Noises(out var sound);
        // Three boxes stand for body, wings and tail. That of the body reaches from z -3.6 to 2.8
        // and so ends short of the propeller at 2.95.
        return new SceneObject("propellerPlane")
        {
            Tag = Tags.Vehicle, Layer = Layers.Impact,
            Components =
            {
                new MeshRenderer { mesh = PlaneModel.Airframe, material = Paintwork.Trim },
                new BoxCollider { center = new(0, 0, -0.4f), size = new(1, 1, 6.4f) },
                new BoxCollider { center = new(0, -0.2f, 0.45f), size = new(8.6f, 0.3f, 1.4f) },
                new BoxCollider { center = new(0, 0.6f, -3.3f), size = new(0.3f, 1, 0.8f) },
                new Body
                {
                    mass = Mass, inertia = new Vector3(3, 4, 2.5f) * Mass, centerOfMass = new(0, -0.15f, 0.4f), drag = 0.055f,
                    angularDrag = 0.09f,
                    movesSmoothly = true,
                },
                health, Flight(), new AirplaneManager(), new PlayerAirplaneController(), sound,
                new AirplanePropellerAnimator { m_PropellorModel = propeller.Transform, m_PropellorBlur = blur.Transform, m_MaxRpm = 24 },
                new VehicleComponents
                {
                    type = VehicleType.Airplane, health = health, sitPoint = seat.Transform, handleTrigger = handle.Transform,
                    cameraTarget = look.Transform,
                    vehicleID = "propellerPlane",
                },
                new VehicleExplosion { burnedVehiclePrefab = Wreck(), engineFire1 = small, engineFire2 = big },
                new FireManager(), new Ditching(), new PassesBorder(), new VehiclePrefabId { tid = "propellerPlane" },
                VehicleParts.Detour(new(1.2f, 1.6f, 6.6f), PlaneModel.Ground, ahead: -0.4f),
            },
            Children =
            {
                PlaneModel.Wheels.Select(Wheel), seat, handle, look, small, big, propeller, blur, noises,
                new SceneObject("Below the wings") { Components =
                    { VehicleParts.Detour(new(8.6f, 1.2f, 1.4f), PlaneModel.Ground, ahead: 0.45f) } },
            },
        }.WiredHub();
    }

    /// <summary>The border guard's. It climbs better, and whoever takes it is chased.</summary>
    [Template("Vehicles/guardPlane")]
    static SceneObject Guard()
    {
        var plane = Painted(Palette.Blue.Darker(0.35f), Palette.Steel, Palette.Yellow);
        // Multiplies what Flight has set, 5.1, to 6.63, so tuning the power there tunes this plane
        // too.
        plane.Find<AirplaneController>()!.m_MaxEnginePower *= 1.3f;
        return plane.With(new AirplaneCrimeReporter());
    }

    /// <summary>The flying club's, free for whoever comes along.</summary>
    [Template("Vehicles/clubPlane")]
    static SceneObject Club() => Painted(Palette.Chalk, Palette.Red, Palette.Chalk);

    /// <summary>
    /// Exchanges the airframe mesh of a copied plane; propeller, materials and wreck stay as Build
    /// made them. The renderer to be found is the one on the plane itself, as propeller and blur
    /// have renderers too.
    /// </summary>
    static SceneObject Painted(Color paint, Color second, Color accent)
    {
        var plane = Resources.Load<SceneObject>("Vehicles/propellerPlane")!.Copy();
        plane.Find<MeshRenderer>()!.mesh = PlaneModel.Painted(paint, second, accent);
        return plane;
    }

    /// <summary>
    /// Runs after the initializer, where hub and manager are created in one list and neither can
    /// name the other yet. Build has to return through it, or the hub is not given its manager
    /// here.
    /// </summary>
    static SceneObject WiredHub(this SceneObject plane)
    {
        plane.Find<VehicleComponents>()!.airplaneManager = plane.Find<AirplaneManager>();
        return plane;
    }

    static AirplaneController Flight() => new()
    {
        m_MaxEnginePower = 5.1f, m_Lift = 0.0101f, m_RollEffect = 0.36f, m_PitchEffect = 0.55f, m_YawEffect = 0.03f,
        m_BankedTurnEffect = 0.12f,
        m_AerodynamicEffect = 0.07f, m_DragIncreaseFactor = 0.0025f, m_AutoRollLevel = 0.8f, m_AutoPitchLevel = 0.8f,
        m_AutoTurnPitch = 0.5f, m_ThrottleChangeSpeed = 0.6f,
        minCrashSpeed = 12, maxCrashDamage = 2.2f, groundRotationSpeed = 45,
        airplaneBounds = Bounds.Around(new(0, -0.1f, -0.3f), new(9.6f, 2.2f, 7)),
    };

    /// <summary>
    /// Carries only the physics: the tyres one sees are part of the airframe, which PlaneModel
    /// builds from the same positions. The sphere's lowest point is 0.13 m under the centre (0.25 -
    /// 0.12) and the tyre's 0.3 m, which leaves the spring 0.17 m before the sphere touches.
    /// </summary>
    static SceneObject Wheel(Vector3 at) => new SceneObject("Wheel")
    {
        Layer = Layers.Impact,
        Components =
        {
            new Wheel
            {
                radius = PlaneModel.WheelRadius, mass = 12, travel = 0.24f, spring = new() { force = 45000, damper = 6500 },
                forwardFriction = new() { peakGrip = 1, slidingGrip = 0.8f },
                sidewaysFriction = new() { peakGrip = 1.4f, slidingGrip = 1.2f },
            },
            // Only a hard landing gets so far.
            new SphereCollider { radius = PlaneModel.WheelRadius - 0.05f, center = new(0, 0.12f, 0), material = smooth },
            new AirplaneWheel(),
        },
    }.At(at);

    /// <summary>
    /// Nearly without friction, so that a sphere which does touch the ground slides on and leaves
    /// the grip to the wheel.
    /// </summary>
    static readonly PhysicsMaterial smooth = new() { friction = 0.02f };

    static SceneObject Noises(out AirplaneAudio sound)
    {
        sound = new()
        {
            m_EngineAudio = Loop("Propeller", 1, 160), m_WindAudio = Loop("Wind", 0.6f, 40),
            m_CrashAudio = SingleSounds.Source("Crash", 120),
            m_EngineMinThrottlePitch = 0.55f, m_EngineMaxThrottlePitch = 1.35f, m_WindBasePitch = 0.6f, m_WindSpeedPitchFactor = 0.01f,
            m_WindMaxSpeedVolume = 60,
        };
        return new("Sounds")
        {
            Children = { new SceneObject("Engine") { Components = { sound.m_EngineAudio } },
                new SceneObject("Wind") { Components = { sound.m_WindAudio } },
                new SceneObject("Crash") { Components = { sound.m_CrashAudio } } },
        };
    }

    internal static AudioSource Loop(string clip, float volume, float reach) => new()
    {
        clip = Resources.Load<AudioClip>($"Sounds/Aircraft/{clip}"), loop = true, volume = volume, spatialBlend = 1, minDistance = 9,
        maxDistance = reach,
    };

    /// <summary>
    /// The propeller is modelled about its own hub and has to be moved to the nose, as Build does
    /// by placing its object. The wreck weighs 600 against 1100 for the whole plane.
    /// </summary>
    static SceneObject Wreck() =>
        Wrecks.Of(Shapes.Combine(PlaneModel.Airframe, PlaneModel.Propeller.Moved(0, 0, PlaneModel.NoseTip)), 600,
            Bounds.Around(new(0, 0, -0.4f), new(3, 1, 6.4f)), new(0, 0.3f, 1.5f));
}

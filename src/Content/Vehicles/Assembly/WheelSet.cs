/*
 * Builds the wheels of a car axle by axle, each as a simulated hub and a separate visible tyre,
 * and makes the controller that drives them. Of must come first, as it fills the lists and notes
 * the centre of mass that Controller reads. The lists of wheels and of shown tyres grow in step,
 * so one index means the same wheel in the controller's colliders, meshes and effects.
 */
using Content.Vehicles.Bodywork;

namespace Content.Vehicles.Assembly;

/// <summary>The wheels of a car, real and shown, front pair first.</summary>
sealed class WheelSet
{
    public const string TyreName = "Tyre";

    /// <summary>The share of its hold that a tyre keeps while it slides sideways: enough to catch the car again.</summary>
    const float SlidingHold = 0.84f;

    readonly List<Wheel> wheels = [];
    readonly List<SceneObject> shown = [], objects = [];
    Vector3 weight;

    public SceneObject[] Objects => [.. objects];

    public SceneObject[] Shown => [.. shown];

    public static WheelSet Of(CarShape shape, Handling handling, Mesh model, params ReadOnlySpan<float> moreAxles)
    {
        var set = new WheelSet { weight = new(0, handling.WeightHeight, handling.WeightAhead) };
        set.AddAxle(shape, handling, model, shape.FrontAxle, handling.FrontGrip, handling.FrontHold);
        set.AddAxle(shape, handling, model, shape.RearAxle, handling.RearGrip, handling.RearHold);
        // Further axles take the rear grip and hold, and come after the first four wheels.
        foreach (var axle in moreAxles)
            set.AddAxle(shape, handling, model, axle, handling.RearGrip, handling.RearHold);
        return set;
    }

    /// <summary>
    /// The centre of mass is the one noted in Of, so pass the same handling to both. Every wheel
    /// needs the WheelEffects that AddAxle puts on its hub.
    /// </summary>
    public CarController Controller(Handling handling) => new()
    {
        m_CarDriveType = handling.Drive, m_WheelColliders = [.. wheels], m_WheelMeshes = Shown,
        m_WheelEffects = [.. wheels.Select(wheel => wheel.Find<WheelEffects>()!)],
        m_CentreOfMassOffset = weight, m_MaximumSteerAngle = handling.Steering, m_SteerHelper = handling.Obedience,
        m_TractionControl = handling.Traction, m_FullTorqueOverAllWheels = handling.Torque, m_ReverseTorque = handling.ReverseTorque,
        m_Downforce = handling.Downforce, m_SpeedType = SpeedType.KPH, m_Topspeed = handling.TopSpeed, NoOfGears = handling.Gears,
        m_BrakeTorque = handling.Brake,
    };

    void AddAxle(CarShape shape, Handling handling, Mesh model, float z, float grip, float hold)
    {
        foreach (var side in (int[])[-1, 1])
        {
            var place = new Vector3(side * shape.Track / 2, shape.WheelRadius, z);
            var wheel = new Wheel
            {
                radius = shape.WheelRadius, mass = handling.Mass / 60, travel = handling.Travel,
                spring = new() { force = handling.Spring, damper = handling.Damper },
                forwardFriction = new() { peakGrip = grip, slidingGrip = handling.SlidingGrip },
                sidewaysFriction = new() { peakGrip = hold, slidingGrip = hold * SlidingHold, peakSlip = 0.16f, slidingSlip = 0.55f },
            };
            wheels.Add(wheel);
            // The hub sits half the spring travel above the tyre's place: with a travel of 0.2
            // metres it is 0.1 higher.
            var hub = new SceneObject("Wheel")
            {
                Transform = { LocalPosition = place + Vector3.UnitY * (handling.Travel / 2) }, Components = { wheel },
            };
            // Only axles behind the car's origin smoke; the others leave just the trail.
            hub.Components.Add(z < 0 ? SkidMarks.Smoking(hub) : SkidMarks.Of());
            objects.Add(hub);
            // The model is made for the right side, where x is positive, and mirrored for the
            // other so that its outer face points outwards.
            shown.Add(new(TyreName)
            {
                Transform = { LocalPosition = place },
                Components = { new MeshRenderer { mesh = side > 0 ? model : model.Mirrored(), material = Paintwork.Trim } },
            });
            objects.Add(shown[^1]);
        }
    }
}

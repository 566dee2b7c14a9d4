namespace Content.Traffic;

/// <summary>
/// What drives a car through the city when nobody sits at the wheel who does it himself: eyes before the bumper, and a head that
/// knows the lanes. All of it sleeps until the car is given to the traffic.
/// </summary>
static class CityDriver
{
    /// <summary>Metres that a standing car feels ahead; driving fast, so many times as far.</summary>
    const float Reach = 4, FastReach = 4;

    /// <summary>
    /// Metres more than the car is wide: else one that has stopped would start again while somebody is still at its front corner. Driving
    /// fast, so many times as much.
    /// </summary>
    const float Margin = 0.3f, FastWidth = 1.3f;

    /// <summary>Metres: whatever is longer counts as heavy.</summary>
    const float ShortestHeavy = 5;

    /// <summary>Metres a second at which a heavy one can still stop for somebody whom it only sees at the end of its reach.</summary>
    const float HeavySpeed = 11;

    /// <summary>Metres a second less for every metre to a halt: gentle brakes can do that.</summary>
    const float Foresight = 0.4f;

    /// <summary>Metres above the road at which it looks.</summary>
    const float EyeHeight = 0.6f;

    const int Obstacles = Layers.Seen & ~(1 << Layers.Ground | 1 << Layers.Road | 1 << Layers.Water);

    /// <summary>For a car of the common size whose origin lies in its middle.</summary>
    [Template("Traffic/Driver")]
    static SceneObject Common() => Build(2, -2, 1.8f);

    /// <param name="nose">Metres from the vehicle's origin to its front.</param>
    /// <param name="tail">Metres to its back; negative.</param>
    public static SceneObject Build(float nose, float tail, float width)
    {
        var reference = new SceneObject("Reference") { Transform = { LocalPosition = new(0, 0, nose) } };
        var isHeavy = nose - tail > ShortestHeavy;
        var driver = new CurveVehicleController { speedChangeFactor = Foresight, Enabled = false };
        if (isHeavy)
            driver.expectedSpeed = HeavySpeed;
        return new("AI")
        {
            Children = { reference, Feeler(nose, width), Eyes(nose, tail, width) },
            Components =
            {
                new RoadSeeker { referencePoint = reference.Transform, length = nose - tail, width = width, Enabled = false },
                new VehicleStuckManager(), new SkidBrake { Enabled = false },
                driver,
                new TargettingVehicleController { Enabled = false },
                new ManualVehicleController { Enabled = false },
                new AIVehicleModesHandler { Enabled = false }, new AIVehicleController(), new TowAway(),
            },
        };
    }

    /// <summary>The box that is stretched begins at the bumper.</summary>
    static SceneObject Feeler(float nose, float width) => new("Feeler")
    {
        Transform = { LocalPosition = new(0, EyeHeight, nose + 0.1f), LocalScale = new(width + Margin, 1, Reach) },
        Children =
        {
            new SceneObject("Feeler box")
            {
                Layer = Layers.IgnoreRaycast,
                Components =
                {
                    new Body { isKinematic = true },
                    new BoxCollider { isTrigger = true, center = new(0, 0, 0.5f), size = Vector3.One },
                    new AICarBoxSensor { maxXScaleMultiplier = FastWidth, maxZScaleMultiplier = FastReach },
                },
            },
        },
    };

    static SceneObject Eyes(float nose, float tail, float width)
    {
        var rays = new CarNavigationRaycasts { fullMask = Obstacles, distance = 5, middleRayDistance = 6, backRayDistance = 3.5f };
        var eyes = new SceneObject("Eyes") { Transform = { LocalPosition = new(0, EyeHeight, 0) }, Components = { rays } };
        rays.frontMiddlePoint = Ray(0, nose, 0);
        (rays.frontLeftPoint0, rays.frontRightPoint0) = (Ray(-0.4f, nose, -8), Ray(0.4f, nose, 8));
        (rays.frontLeftPoint1, rays.frontRightPoint1) = (Ray(-0.5f, nose, -32), Ray(0.5f, nose, 32));
        rays.backMiddlePoint = Ray(0, tail, 180);
        return eyes;

        // A little outside, so that no ray begins in the car itself.
        Transform Ray(float aside, float along, float yaw)
        {
            var ray = new SceneObject("Ray");
            ray.Transform.SetLocalPose(new(aside * width, 0, along + MathF.Sign(along) * 0.12f), Maths.Euler(0, yaw));
            eyes.Children.Add(ray);
            return ray.Transform;
        }
    }
}

using Content.Things;

namespace Content.Vehicles.Assembly;

/// <summary>What bicycles and boards have in common.</summary>
static class StreetVehicleParts
{
    /// <summary>Metres around its sides. When it has fallen over, one of them is in the ground, and it is mounted from anywhere.</summary>
    const float Reach = 1.3f;

    /// <param name="empty">The box it has while nobody rides, in its own frame.</param>
    /// <param name="ridden">Higher above the ground, with the rider's legs.</param>
    /// <param name="rider">As far as one sees of him.</param>
    /// <param name="drag">Of the air on whoever rides it: with the power of his legs or the motor it sets the top speed.</param>
    public static VehicleComponents Complete(SceneObject vehicle, VehicleType type, string colliderTag, float health, Wheel[] wheels,
        Bounds empty,
        Bounds ridden, Bounds rider, SceneObject seat, float side, float drag = 0.06f)
    {
        var (lying, riding) = (Box("Colliders", colliderTag, empty), Box("Colliders with a rider", colliderTag, ridden));
        riding.Active = false;
        var silhouette = Silhouettes.OfRide(colliderTag, empty, rider, out var figure);
        var (left, right) = (Rider.Handle("Handle Trigger", -side, Reach), Rider.Handle("Right Handle Trigger", side, Reach));
        left.Components.Add(new DoorReservator());
        var modes = new StreetVehicleModesHelper
        {
            wheelHubs = wheels, defaultColliders = lying, playerStateColliders = riding, playerStateMass = 85, playerStateDrag = drag,
            playerStateAngularDrag = 2, freeStateDrag = 0.15f, freeStateAngularDrag = 0.6f,
        };
        var life = new Health { maxHealth = health };
        var hub = new VehicleComponents
        {
            type = type, health = life, sitPoint = seat.Transform, handleTrigger = left.Transform, rightHandleTrigger = right.Transform,
            doorReservator = left.Find<DoorReservator>(), streetVehicleModesHelper = modes,
            cameraViewSetting = new() { distance = 3.8f, height = 1.3f }, cameraTarget = seat.Transform,
            riderSilhouette = figure,
        };
        // The front wheel is there before the rider.
        var legs = new NavigationAgent { speed = 4, radius = 0.4f, stoppingDistance = 1, Enabled = false };
        // Parked cars and traffic are in the road.
        GroundKinds.Respect(legs);
        vehicle.Layer = Layers.Impact;
        vehicle.Children.Add([lying, riding, silhouette, left, right]);
        vehicle.AddAll(hub, life, modes, new StreetVehicleCrasher(), OnlyFlattened(), new RandomPositionFinder(),
            legs, new NavigationObstacle { size = new(0.6f, 1, 1.6f) }, new Resetor(),
            new DestroyGameObject { vehicle = true, Enabled = false },
            new VehiclePrefabId { tid = vehicle.Name });
        return hub;
    }

    /// <summary>For what two wheels carry: hits cost it nothing, and a tank rolls over it.</summary>
    public static DeformationLowQuality OnlyFlattened() => new() { harmlessSpeed = float.MaxValue };

    static SceneObject Box(string name, string tag, Bounds box) => new(name)
    {
        Children =
        {
            new SceneObject("Box")
            {
                Tag = tag, Layer = Layers.Impact, Components = { new BoxCollider { center = box.Center, size = box.Size } }
            },
        },
    };
}

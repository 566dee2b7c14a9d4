/*
 * Fits out each garage lot of the city with a manager, a sliding door, trigger volumes and parking
 * places. Build numbers the lots, and Garage furnishes one in a frame with the gate near z 0, the
 * room towards +z and the street towards -z. The door comes first, because its open position and
 * the zone before it both refer to its GarageDoors.
 */
using Content.City.Buildings.Purposes;
using Content.City.Plan;
using Content.Things;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Shops;

/// <summary>What makes the open garages of the city keep vehicles: a door, the ground before it and five parking places.</summary>
static class GarageRooms
{
    /// <summary>Metres a second.</summary>
    const float DoorSpeed = 2.6f;

    /// <summary>
    /// Static fields are set from top to bottom: small has to come before cars, and cars before
    /// anything, since each spreads the one before.
    /// </summary>
    public static readonly VehicleType[] small = [VehicleType.Bike, VehicleType.Skateboard, VehicleType.Bicycle, VehicleType.Gyroboard],
        cars = [VehicleType.Car, .. small];

    static readonly VehicleType[] anything = [.. cars, VehicleType.Tank, VehicleType.Mech];

    /// <summary>
    /// The index from Select becomes garageNum, counted from 0, so the order of the lots decides
    /// which garage has which number.
    /// </summary>
    public static SceneObject Build() => new("Garages") { Children = { Premises.Of(PlaceKind.Garage).Select(Garage) } };

    /// <summary>
    /// The lot needs a Site, whose name is used for both objects. Parking places lie in mirrored
    /// pairs and turn towards the middle: the one at x -2.6 has yaw 180 - 32 = 148, which leads out
    /// to -z and at the same time towards +x, to the gate.
    /// </summary>
    static SceneObject Garage(Lot lot, int number)
    {
        var door = Door(GarageHouse.GateWidth, GarageHouse.GateHeight);
        var room = new SceneObject(lot.Site!.Name)
        {
            Components = { new GarageManager { garageNum = number } },
            Children =
            {
                door, Opened(door, GarageHouse.GateWidth),
                Premises.Volume("Room", new(GarageHouse.Width, GarageHouse.Height, GarageHouse.Depth), new GarageInterior())
                    .At(0, 0, GarageHouse.Depth / 2 + 0.3f),
                Premises.Threshold(GarageHouse.Width, GarageHouse.Depth).At(0, 0, GarageHouse.Depth / 2 + 0.3f),
                Premises.Volume("Before the door", new(GarageHouse.GateWidth + 2, 2.5f, 5),
                    new GarageControlZone { doors = door.Find<GarageDoors>() })
                    .At(0, 0, -2.2f),
                // Turned so that each drives straight out, and none hides behind the wall. The one that everybody fits is the last.
                Place(new GarageSpawnPoint { types = small }, -2.6f, 1.7f, -32),
                Place(new GarageSpawnPoint { types = small }, 2.6f, 1.7f, 32),
                Place(new GarageSpawnPoint { types = cars }, -3.6f, 6.7f, -27),
                Place(new GarageSpawnPoint { types = cars }, 3.6f, 6.7f, 27),
                Place(new OversizeGarageSpawnPoint { types = anything }, 0, 5.3f, 0),
            },
        };
        // In the frame of the lot, at the building's front.
        return new SceneObject(lot.Site.Name) { Children = { room.At(0, 0, lot.Forecourt) } }.In(lot);
    }

    /// <summary>
    /// The origin is at the foot of the leaf, so the collider is raised by half the height. The
    /// body is kinematic: it is moved by script and not pushed by what hits it.
    /// </summary>
    public static SceneObject Door(float width, float height) => new SceneObject("Door")
    {
        Components =
        {
            new MeshRenderer { mesh = Leaf(width, height) }, new Body { isKinematic = true },
            new BoxCollider { center = new(0, height / 2, 0), size = new(width, height, 0.16f) },
            new AudioSource
            {
                clip = Resources.Load<AudioClip>("Sounds/Things/Gate"), spatialBlend = 1, minDistance = 4, maxDistance = 40,
                restsWithWorld = true,
            },
            new GarageDoors { speed = DoorSpeed },
        },
    }.At(0, 0, 0.15f);

    /// <summary>Aside, inside the wall.</summary>
    public static SceneObject Opened(SceneObject door, float aside)
    {
        // The sign of aside picks the side, and 5 cm are added the same way: 3 gives 3.05, -3
        // gives -3.05, and 0 leaves the mark on the door. The position is read from the door now,
        // so place the door before, and put the returned mark under the same parent.
        var mark = new SceneObject("Open").At(door.Transform.LocalPosition + new Vector3(aside + MathF.Sign(aside) * 0.05f, 0, 0));
        door.Find<GarageDoors>()!.openedPostionTransform = mark.Transform;
        return mark;
    }

    /// <param name="turn">From straight out to the street.</param>
    public static SceneObject Place(GarageSpawnPoint place, float x, float z, float turn) =>
        new SceneObject("Parking place") { Components = { place } }.At(x, 0.05f, z, 180 + turn);

    /// <summary>
    /// The number of ribs is cut to a whole one: a height of 3 gives 7, the first at 0.36 and the
    /// last at 2.64. The step of 0.38 is less than the 0.4 in the count, so the top rib stays on
    /// the leaf.
    /// </summary>
    static Mesh Leaf(float width, float height) => Shapes.Combine(
        Box(Palette.Chalk.Darker(0.05f), width, height, 0.1f),
        Box(Palette.Steel, width, 0.07f, 0.14f, 0, 0.36f).Row((int)(height / 0.4f), 0, 0.38f),
        Box(Palette.Terracotta, width, 0.16f, 0.16f), Box(Palette.Ink, 0.5f, 0.08f, 0.2f, 0, 0.6f));
}

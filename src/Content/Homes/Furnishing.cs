using Content.Effects;
using Content.Shops;
using Content.Things;
using Content.Wardrobe;

namespace Content.Homes;

/// <summary>Where furniture stands in a house: some comes with it, some with a room, and some is bought by itself.</summary>
static class Furnishing
{
    /// <summary>Marks a spot where something can be bought.</summary>
    [Template("Homes/FurnitureOffer")]
    static SceneObject FurnitureOffer() => Offer(new FurnitureShoppingZone { captionID = 350003 });

    /// <param name="offer">Where it can be bought.</param>
    public static SceneObject Room(string name, RoomType type, Vector3 offer, params SceneObject[] furniture) => new(name)
    {
        Components = { new HouseRoom { type = type } },
        Children = { Offer(new HouseRoomShoppingZone { captionID = 350002 }).At(offer), furniture },
    };

    /// <summary>
    /// Too small for the camera, which looks in from without, and for climbing. Between the inner faces of its walls; it begins behind
    /// the front.
    /// </summary>
    public static SceneObject Open(string name, float left, float floor, float right, float back, float height = 3)
    {
        const float Front = 0.3f;
        var size = new Vector3(right - left, height, back - Front);
        var room = Premises.Volume(name, size, new OpenRoom { size = size }).At((left + right) / 2, floor, (Front + back) / 2);
        room.Tag = Tags.NotClimb;
        return room;
    }

    /// <param name="y">Of the floor.</param>
    /// <param name="eye">From there the hero is seen while he rests, in the frame of the furniture.</param>
    public static SceneObject Point(string id, float x, float z, float yaw, float y = 0, bool premium = false, Vector3? eye = null)
    {
        var point = new SceneObject(id)
        {
            Components = { new FurnitureSpawnPoint { itemID = id, isPremium = premium, spawnPointID = premium ? id : "" } },
        }.At(x, y + 0.03f, z, yaw);
        if (premium)
            point.Children.Add(new SceneObject("FurnitureShoppingZonePoint").At(0, 0, 0.8f));
        if (eye is { } from)
            point.Children.Add(new SceneObject("CameraPosition") { Transform = { LocalPosition = from,
                LocalRotation = Maths.LookRotation(new Vector3(0, 0.7f, 0.2f) - from) } });
        // Whoever changes his clothes stands before it.
        return id == "wardrobe" ? point.With(Podium.Feet().At(0, 0.06f, 1.2f)) : point;
    }

    /// <summary>Switched on by those who sell there.</summary>
    static SceneObject Offer(InteractiveShoppingZone zone)
    {
        (zone.icon, zone.interactionDistance) = (Ui.UiKit.Icon("Bag"), 2);
        var tag = Shapes.Combine(Shapes.Cylinder(0.17f, 0.05f, 20).Tinted(Palette.Gold),
            Shapes.Cylinder(0.12f, 0.07f, 20).Tinted(Palette.Yellow));
        return new("Offer")
        {
            Active = false, Components = { zone },
            Children =
            {
                WayMarkers.Halo(Palette.Green),
                new SceneObject("Coin")
                {
                    Components = { new MeshRenderer { mesh = tag.Turned(pitch: 90), material = Lights.OwnLight }, new Bobbing() },
                }.At(0, 1.1f, 0),
            },
        };
    }
}

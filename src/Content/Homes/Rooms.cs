/*
 * Lays out the places for furniture in a house, not the furniture itself. Build makes the tree:
 * Point marks a place for one item by its id, and Room groups such places under a room type
 * together with an offer to buy it. Offer makes the sign for rooms and for the single furniture
 * template alike, and it starts switched off.
 */
using App.Houses;
using App.Shop;
using Content.Things;
using Content.Wardrobe;

namespace Content.Homes;

/// <summary>Where furniture stands in a house: some comes with it, some with a room, and some is bought by itself.</summary>
static class Rooms
{
    /// <summary>
    /// The room objects stay at the origin, so points and offers inside them use the same
    /// coordinates as those outside.
    /// </summary>
    public static SceneObject Build() => new("Furniture")
    {
        Children =
        {
            Point("bed", -9.5f, 6.7f, 90, eye: new(2.6f, 1.9f, 2)),
            Point("wardrobe", -10.35f, 2, 90, premium: true).With(Podium.Feet().At(0, 0.06f, 1.2f)),
            Point("bookcase", -3.55f, 6.6f, -90, premium: true),
            Room("Living room", RoomType.LivingRoom, new(-6.2f, 0, 5.2f),
                Point("couch", -6.3f, 7.15f, 180, eye: new(1.7f, 1.8f, 3.6f)), Point("television", -3.6f, 2.4f, -90)),
            Room("Kitchen", RoomType.Kitchen, new(-2.2f, 0, 4.7f),
                Point("kitchen", 0.2f, 7.4f, 180), Point("kitchenChair", 0.2f, 2.2f, 0, eye: new(2.4f, 1.8f, 2.4f))),
        },
    };

    /// <summary>Marks a spot where something can be bought.</summary>
    [Template("Homes/FurnitureOffer")]
    static SceneObject FurnitureOffer() => Offer(new FurnitureShoppingZone { captionID = 350003 });

    /// <summary>Switched on by those who sell there.</summary>
    static SceneObject Offer(InteractiveShoppingZone zone)
    {
        (zone.icon, zone.interactionDistance) = (Ui.UiKit.Icon("Bag"), 2);
        // The upper disc is smaller and 0.01 higher, which leaves the lighter one visible as a
        // rim.
        var ring = Shapes.Combine(Shapes.Cylinder(0.42f, 0.02f, 24).Moved(0, 0.07f, 0).Tinted(Palette.Green.Lighter(0.35f)),
            Shapes.Cylinder(0.34f, 0.02f, 24).Moved(0, 0.08f, 0).Tinted(Palette.Green));
        // The inner disc is thicker, so it stands out on both faces of the coin.
        var tag = Shapes.Combine(Shapes.Cylinder(0.17f, 0.05f, 20).Tinted(Palette.Gold),
            Shapes.Cylinder(0.12f, 0.07f, 20).Tinted(Palette.Yellow));
        // Ring and coin are children, so they appear and vanish with the zone.
        return new("Offer")
        {
            Active = false, Components = { zone },
            Children = { Lights.Shining("Ring", ring), Lights.Shining("Coin", tag.Turned(pitch: 90).Moved(0, 1.1f, 0)) },
        };
    }

    static SceneObject Room(string name, RoomType type, Vector3 offer, params SceneObject[] furniture) => new(name)
    {
        Components = { new HouseRoom { type = type } },
        Children = { Offer(new HouseRoomShoppingZone { captionID = 350002 }).At(offer), furniture },
    };

    /// <param name="eye">From there the hero is seen while he rests, in the frame of the furniture.</param>
    static SceneObject Point(string id, float x, float z, float yaw, bool premium = false, Vector3? eye = null)
    {
        // Only premium points get a spawnPointID; for the others it stays empty.
        var point = new SceneObject(id)
        {
            Components = { new FurnitureSpawnPoint { itemID = id, isPremium = premium, spawnPointID = premium ? id : "" } },
        }.At(x, 0.03f, z, yaw);
        // In the frame of the point, so it stays before the furniture whatever the yaw.
        if (premium)
            point.Children.Add(new SceneObject("FurnitureShoppingZonePoint").At(0, 0, 0.8f));
        // Looks from the eye to a spot 0.7 above the point, so the eye must not be that spot
        // itself. Without an eye there is no camera.
        if (eye is { } from)
            point.Children.Add(new SceneObject("CameraPosition") { Transform =
                { LocalPosition = from, LocalRotation = Maths.LookRotation(new Vector3(0, 0.7f, 0.2f) - from) } });
        return point;
    }
}

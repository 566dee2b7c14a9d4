/*
 * Describes the homes that can be bought, in measures that HousesForSale turns into objects: it
 * calls Of with a lot, places sign, door, start and garage by the plan, and adds Rooms as they
 * are. Doors, gates and stairs are read from the building's own class and move with it, but
 * furniture stands at fixed numbers and has to be moved by hand. A plain Point belongs to the
 * house, one inside a Room comes with that room, and a premium one is bought by itself.
 */
using Content.City.Buildings.Homes;
using Content.City.Plan;
using static Content.Homes.Furnishing;

namespace Content.Homes;

/// <summary>What is where in a home. Seen from the middle of its front: x to the right, z inwards.</summary>
/// <param name="ID">Of the catalogue.</param>
/// <param name="Sign">Where it is offered.</param>
/// <param name="Door">The middle of the front door.</param>
/// <param name="DoorOpened">Degrees; where there is room beside the door it swings out of the way.</param>
/// <param name="Gate">The middle of the garage's.</param>
/// <param name="Start">There begins who lives here.</param>
/// <param name="Rooms">With their furniture, and with what the camera has to know of them.</param>
sealed record HomePlan(string ID, Vector3 Sign, float Door, float DoorOpened, float Gate, Vector3 Start, params SceneObject[] Rooms)
{
    /// <summary>
    /// The district alone decides. Those not named here share the last plan, so a second house
    /// among them would carry the same ID, harbourLoft.
    /// </summary>
    public static HomePlan Of(Lot lot) => lot.District switch
    {
        District.Housing => OverTheShop(),
        District.Beach => BySea(),
        District.Villas => Town("hillVilla", "grandBed", "aquarium"),
        _ => Town("harbourLoft", "bed", "arcade"),
    };

    /// <summary>
    /// One plan for two homes, which differ in id, bed and toy. The volumes leave 0.3 m between
    /// them for the walls, as from -3.35 to -3.05. Yaw turns a piece's back to its wall: the bed at
    /// x = -9.5 with yaw 90 has its head 1.1 m behind its middle, at -10.6, just short of the wall
    /// at -10.7.
    /// </summary>
    static HomePlan Town(string id, string bed, string toy) =>
        new(id, new(TownHouse.DoorX + 4.4f, 0, -2.2f), TownHouse.DoorX, -172, TownHouse.GateX, new(-6.4f, 0.08f, 3.4f),
        Open("Living room", -10.7f, 0, -3.35f, 7.7f), Open("Kitchen", -3.05f, 0, 4, 7.7f), Open("Garage", 4.3f, 0, 10.7f, 7.7f),
        Point(bed, -9.5f, 6.6f, 90, eye: new(2.6f, 1.9f, 2)),
        Point("wardrobe", -10.35f, 2, 90, premium: true),
        Point("bookcase", -3.55f, 6.6f, -90, premium: true), Point(toy, 3.65f, 1.5f, -90, premium: true),
        Room("Living room", RoomType.LivingRoom, new(-6.2f, 0, 5.2f),
            Point("couch", -6.3f, 7.15f, 180, eye: new(1.7f, 1.8f, 3.6f)), Point("television", -3.6f, 2.4f, -90)),
        Room("Kitchen", RoomType.Kitchen, new(-2.2f, 0, 4.7f),
            Point("kitchen", 0.2f, 7.4f, 180), Point("kitchenChair", 0.2f, 2.2f, 0, eye: new(2.4f, 1.8f, 2.4f))));

    /// <summary>
    /// The flat is upstairs, above the garage.
    /// </summary>
    static HomePlan OverTheShop()
    {
        // The height of the upper storey. It goes into the points as y, into the offers and into
        // the start; a point without it would stand down on the ground. The stairs' volume begins
        // at 0 and adds this height to its own, because it spans both storeys.
        var (plan, floor) = (ShopFlat.Plan, ShopFlat.Plan.Floor);
        return new("parkFlat", new(-1.6f, 0, -2.2f), plan.StairsMiddle, -95, ShopFlat.Gate, new(-3.6f, floor + 0.08f, 5.6f),
            Open("Stairs", plan.StairsLeft, 0, plan.StairsRight, plan.Back, floor + StairHome.Height),
            Open("Garage", plan.TerraceLeft, 0, plan.Right, plan.Back),
            Doors.ToTerrace(plan), Open("Flat", plan.Left, floor, plan.RoomsRight, plan.Back),
            Point("bed", -9.5f, 7.2f, 90, floor, eye: new(2.6f, 1.9f, 2)),
            Point("wardrobe", -10.35f, 3.6f, 90, floor, premium: true),
            Point("bookcase", 1.58f, 3.2f, -90, floor, premium: true), Point("arcade", 1.35f, 5.6f, -90, floor, premium: true),
            Room("Living corner", RoomType.LivingRoom, new(-6.3f, floor, 5),
                Point("couch", -6.3f, 3, 0, floor, eye: new(1.7f, 1.8f, 3.6f)), Point("television", -6.3f, 8.2f, 180, floor)),
            Room("Kitchen corner", RoomType.Kitchen, new(-1.5f, floor, 5.6f),
                Point("kitchen", -2.2f, 8.1f, 180, floor), Point("kitchenChair", -1.4f, 3, 0, floor, eye: new(2.4f, 1.8f, 2.4f))));
    }

    /// <summary>
    /// Living is on both storeys here: hall, kitchen and garage below, bedroom above.
    /// </summary>
    static HomePlan BySea()
    {
        // Points that pass floor are upstairs, the others on the ground. The glass doors are built
        // twice, at 0 and at this height. The telescope's z is the building's depth plus 1.6, so
        // it stands outside, behind the upper pair.
        var (plan, floor) = (SeaVilla.Plan, SeaVilla.Plan.Floor);
        return new("seaVilla", new(4.2f, 0, -2.2f), plan.StairsMiddle, -95, SeaVilla.Gate, new(-5.2f, 0.08f, 9),
            Open("Hall", plan.Left, 0, plan.RoomsRight, plan.Back, SeaVilla.Height),
            Open("Stairs", plan.StairsLeft, 0, plan.StairsRight, plan.Back, floor + StairHome.Height),
            Open("Kitchen", plan.TerraceLeft, 0, SeaVilla.KitchenRight, plan.Back, SeaVilla.Height),
            Open("Garage", SeaVilla.GarageLeft, 0, plan.Right, plan.Back, SeaVilla.Height),
            Doors.ToTerrace(plan), Doors.Glass(SeaVilla.TerraceDoor, SeaVilla.GlassWidth, 0, plan.Depth),
            Doors.Glass(SeaVilla.TerraceDoor, SeaVilla.GlassWidth, floor, plan.Depth),
            Open("Bedroom", plan.Left, floor, plan.RoomsRight, plan.Back),
            Point("grandBed", -12.5f, 6.5f, 90, floor, eye: new(2.9f, 1.9f, 2.4f)),
            Point("wardrobe", -3.6f, 0.65f, 0, floor, premium: true),
            Point("telescope", -4, SeaVilla.Plan.Depth + 1.6f, 0, floor, premium: true),
            Point("aquarium", -2.6f, 4.6f, -90, floor, premium: true),
            Point("bookcase", -2.5f, 5.4f, -90, premium: true), Point("piano", -11.6f, 3.2f, 140, premium: true),
            Point("billiards", -6, 1.9f, 0, premium: true),
            Room("Hall", RoomType.LivingRoom, new(-8, 0, 7),
                Point("cornerCouch", -8.2f, 5.3f, 0, eye: new(-1.9f, 1.7f, 3.8f)), Point("television", -13.4f, 8, 90)),
            Room("Kitchen", RoomType.Kitchen, new(3.8f, 0, 6.5f),
                Point("kitchen", 3.8f, 11.3f, 180), Point("kitchenIsland", 3.6f, 9, 180),
                Point("kitchenChair", 3.8f, 4.2f, 0, eye: new(2.4f, 1.8f, 2.4f))));
    }
}

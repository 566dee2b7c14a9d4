/*
 * Turns the lots for houses into homes with a sign, doors, triggers, a start, a garage and the
 * rooms of their HomePlan. Build makes one house for each such lot and hands the container to a
 * HouseManager. House works in the frame of the building's front, so it is moved in by the
 * forecourt before it goes into the lot. Components that several objects need are made first and
 * then shared.
 */
using Content.City.Buildings.Homes;
using Content.City.Plan;
using Content.City.Props.Street;
using Content.Shops;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Homes;

/// <summary>What makes the homes of the city ones that can be bought. Seen from the middle of the front: x to the right, z
/// inwards.</summary>
static class HousesForSale
{
    const float DoorSpeed = 2;

    public static SceneObject Build()
    {
        // Select also passes the index from 0, which the garages need for their numbers.
        var houses = new SceneObject("Houses") { Children = { Premises.Of(PlaceKind.House).Select(House) } };
        houses.Components.Add(new HouseManager { housesContainer = houses });
        return houses;
    }

    /// <summary>
    /// Needs a lot with a site, whose name both objects take. The volume "At home" reaches from 3.5
    /// m before the front to 0.5 m behind the back: with a building 12 m deep it is 16 m long and
    /// centred at 4.5.
    /// </summary>
    static SceneObject House(Lot lot, int number)
    {
        // The house refers to the same start and trigger that are placed among its children below.
        // With new ones there, it would hold a trigger that nobody can enter.
        var (plan, start, info) = (HomePlan.Of(lot), new SpawnPoint(), new Trigger());
        var house = new SceneObject(lot.Site!.Name)
        {
            Components =
            {
                new House
                {
                    houseID = plan.ID, playerSpawnPoint = start, garageInfoTrigger = info,
                    buyFurnitureTemplate = Resources.Load<SceneObject>("Homes/FurnitureOffer"),
                },
            },
            Children =
            {
                ForSale().At(plan.Sign), Doors.Wooden(plan.Door, plan.DoorOpened), Doors.Threshold(plan.Door),
                Premises.Volume("At home", new(lot.Width + 2, 8, lot.Depth - lot.Forecourt + 4), new Trigger())
                    .At(0, 0, (lot.Depth - lot.Forecourt) / 2 - 1.5f),
                new SceneObject("Start") { Components = { start } }.At(plan.Start, 180),
                Garage(plan.Gate, number), Premises.Volume("Before the garage", new(HomeDoors.GateWidth + 1, 2.5f, 3), info)
                    .At(plan.Gate, 0, -1.7f),
                plan.Rooms,
            },
        };
        // In the frame of the lot, at the building's front.
        return new SceneObject(lot.Site.Name) { Children = { house.At(0, 0, lot.Forecourt) } }.In(lot);
    }

    /// <summary>
    /// The sign, with the spot for buying 0.6 m before it.
    /// </summary>
    static SceneObject ForSale()
    {
        // Both boards hang in the same place, so one has to be off. The mark gets both.
        var (open, sold) = (Board("FOR SALE"), Board("SOLD"));
        sold.Active = false;
        return Scenery("Sale mark", Shapes.Combine(Post(Palette.Chalk, 0.05f, 2, -0.9f), Post(Palette.Chalk, 0.05f, 2, 0.9f)))
            .With(new HouseForSaleMark { imageForSale = open, imageSold = sold }).With(open).With(sold)
            .With(new SceneObject("Offer")
            {
                Tag = Tags.Interaction,
                Components =
                {
                    new HouseShoppingZone
                    {
                        captionID = 350000, icon = Ui.UiKit.Icon("House"), interactionDistance = 4,
                        effectPrefab = Resources.Load<SceneObject>("Effects/WayIn")!.Find<GameplayEffect>(),
                    },
                },
            }.At(0, 0, -0.6f));
    }

    /// <summary>
    /// Two panels back to back, 14 cm apart and the second turned round, so that the words can be
    /// read from both sides.
    /// </summary>
    static SceneObject Board(string words) => new SceneObject(words).Showing(Shapes.Combine(
        Boards.Panel(words, 0.5f).Moved(0, 1.4f, -0.07f), Boards.Panel(words, 0.5f).Turned(yaw: 180).Moved(0, 1.4f, 0.07f)));

    /// <summary>Keeps a car and a bike.</summary>
    /// <param name="gate">Its middle.</param>
    static SceneObject Garage(float gate, int number)
    {
        // Made before the rest, as the opened door and the control zone refer to this very object.
        // The garage's number follows those of the streets: with 5 of them, the third house, index
        // 2, gets 7.
        var door = GarageRooms.Door(HomeDoors.GateWidth, HomeDoors.GateHeight);
        door.Find<GarageDoors>()!.speed = DoorSpeed;
        return new SceneObject("Garage")
        {
            // After those of the streets.
            Components = { new GarageManager { garageNum = Premises.Of(PlaceKind.Garage).Count() + number } },
            Children =
            {
                door, GarageRooms.Opened(door, -HomeDoors.GateWidth),
                Premises.Volume("Room", new(6, 2.8f, 7), new GarageInterior()).At(0, 0, 4),
                Premises.Volume("Before the door", new(HomeDoors.GateWidth + 2, 2.5f, 5),
                    new GarageControlZone { doors = door.Find<GarageDoors>() })
                    .At(0, 0, -2.2f),
                // So far in front that even a bus has room behind it.
                GarageRooms.Place(new OversizeGarageSpawnPoint { types = GarageRooms.cars, length = 8.5f }, 0, 3.2f, 0),
                GarageRooms.Place(new GarageSpawnPoint { types = GarageRooms.small }, 2.2f, 4, 0),
            },
        }.At(gate, 0, 0);
    }
}

/*
 * Plays one fixed list of steps in the game scene and takes a picture at each stage of the house
 * "harbourLoft": for sale, bought, empty and furnished. Steps run in order and share only the
 * state of the world, so the score is raised before the offer opens and the empty rooms are shown
 * before Furnish fills them. Others then visits two more houses, and Rest shows the three ways of
 * resting.
 */
using App.Core;
using App.Houses;
using App.Save;

namespace Views.Homes;

/// <summary>A house before and after it was bought, its rooms, and the hero on his couch, in his bed and at his table.</summary>
public sealed class HomeView : View
{
    public override string Scene => SceneNames.GameScene;

    public override IReadOnlyList<Step> Steps =>
    [
        Do(() => World.Find<SaveEntities>()!.PlayerSave.score = 200000), .. Stand(-2.2f, -9, 0), Picture("for-sale"),
        .. Stand(-2.2f, -3.8f, 0), Press(Key.E), Wait(0.5f), Picture("offer"), Press(Key.Enter), Wait(0.7f), .. Stand(-2.2f, -9, 0),
        Picture("bought"),
        .. Stand(-6.4f, 2.2f, 20), Picture("empty"), Do(Furnish), Wait(0.8f), Press(Key.Escape), Wait(0.5f), .. Stand(-6.6f, 1.6f, 20),
        Picture("living-room"),
        .. Stand(-1.5f, 1.5f, 25), Picture("kitchen"),
        .. Others(), .. Rest(RestType.SitDown, "couch"), .. Rest(RestType.LieDown, "bed"), .. Rest(RestType.Eat, "table"),
    ];

    static House House => Named("harbourLoft");

    /// <summary>
    /// Searches the world anew on each call. An id that no house carries gives null in spite of the
    /// "!", and fails only where the result is used.
    /// </summary>
    static House Named(string id) => World.FindAll<House>().Find(house => house.HouseID == id)!;

    static void Furnish()
    {
        foreach (var room in House.FindAllBelow<HouseRoom>())
            room.BuyRoom();
        foreach (var offer in House.FindAllBelow<App.Shop.FurnitureShoppingZone>())
            offer.BuyFurniture();
    }

    /// <summary>
    /// Calls the resting place directly, without keys, and gives the hero a second to get up before
    /// the next step moves him.
    /// </summary>
    static Step[] Rest(RestType type, string name) =>
    [
        Do(() => Place(type).Rest(type)), Wait(2.5f), Picture(name), Do(() => Place(type).StopRest()), Wait(1),
    ];

    /// <summary>
    /// Takes the first match. Each place searched needs a RestPosition below it, or the comparison
    /// itself fails.
    /// </summary>
    static RestPlaceInteractiveObject Place(RestType type) => House.FindAllBelow<RestPlaceInteractiveObject>()
        .Find(place => place.FindBelow<RestPosition>()!.type == type)!;

    /// <summary>
    /// The last Stand names no house and so leads back to "harbourLoft", where the rests that
    /// follow take place.
    /// </summary>
    static Step[] Others() =>
    [
        .. Stand(-2.2f, -9, 0, "hillVilla"), Picture("villa"), .. Stand(-2.2f, -9, 0, "parkFlat"), Picture("park"),
        .. Stand(-1.5f, 1.5f, 25),
    ];

    /// <summary>In metres from the middle of the front, to the right and inwards.</summary>
    static Step[] Stand(float x, float z, float turn, string house = "harbourLoft") =>
    [
        stage => Put(Named(house).Transform.Position + Vector3.Transform(new(x, 0.1f, z), Named(house).Transform.Rotation),
            Named(house).Transform.EulerAngles.Y + turn)(stage),
        stage => Face(Named(house).Transform.EulerAngles.Y + turn)(stage), Wait(0.6f),
    ];
}

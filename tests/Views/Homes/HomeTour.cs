using App.Core;
using App.Houses;
using App.Save;

namespace Views.Homes;

/// <summary>Walks through one of the homes. Places are metres from the middle of its front: to the right, up and inwards.</summary>
public abstract class HomeTour(string id) : View
{
    public override string Scene => SceneNames.GameScene;

    protected House House => World.FindAll<House>().Find(house => house.HouseID == id)!;

    protected Step Rich => Do(() => World.Find<SaveEntities>()!.PlayerSave.score = 500000);

    protected Step Bought => Do(() => House.BuyHouse());

    /// <summary>With all that can be bought for it, and without the messages about it.</summary>
    protected Step[] Furnished =>
    [
        Do(() =>
        {
            foreach (var room in House.FindAllBelow<HouseRoom>())
                room.BuyRoom();
            foreach (var offer in House.FindAllBelow<App.Shop.FurnitureShoppingZone>())
                offer.BuyFurniture();
        }),
        Wait(0.8f), Press(Key.Escape), Wait(2.5f),
    ];

    protected Step[] Stand(float x, float y, float z, float turn) =>
    [
        stage => Put(House.Transform.Position + Vector3.Transform(new(x, y + 0.1f, z), House.Transform.Rotation),
            House.Transform.EulerAngles.Y + turn)(stage),
        stage => Face(House.Transform.EulerAngles.Y + turn)(stage), Wait(0.6f),
    ];

    protected Step[] Rest(RestType type, string name) =>
    [
        Do(() => Place(type).Rest(type)), Wait(2.5f), Picture(name), Do(() => Place(type).StopRest()), Wait(1),
    ];

    RestPlaceInteractiveObject Place(RestType type) => House.FindAllBelow<RestPlaceInteractiveObject>()
        .Find(place => place.FindBelow<RestPosition>()!.type == type)!;
}

using App.Garages;
using App.GUI;
using App.Houses;
using App.Save;

namespace Views.Homes;

/// <summary>
/// The house in the old town before and after somebody moved in, and what he does there, all by key: he buys it and a room, reads about
/// that, changes clothes, rests, and fetches a car from the garage.
/// </summary>
public sealed class HomeTownView() : HomeTour("harbourLoft")
{
    public override IReadOnlyList<Step> Steps =>
    [
        Rich, Do(FillGarage), .. Stand(0, 0, -9, 0), Picture("for-sale"), .. Stand(-2.2f, 0, -3.8f, 0), Press(Key.E), Wait(0.5f),
        Picture("offer"),
        Press(Key.Enter), Wait(0.7f), .. Stand(0, 0, -9, 0), Picture("bought"), .. Stand(-6.2f, 0, 4.2f, 0), Picture("empty"),
        Press(Key.E), Wait(0.5f), Picture("room"), Press(Key.Enter), Wait(1), Picture("tip"), Press(Key.Escape), Wait(0.5f),
        .. Furnished, .. Stand(-5, 0, 3, -30), Picture("living-room"), .. Stand(-1.5f, 0, 2, 25), Picture("kitchen"),
        .. Stand(-8.6f, 0, 2, -90), Press(Key.E), Wait(2), Picture("clothes"), Press(Key.Escape), Wait(1),
        .. Stand(-6.3f, 0, 4.6f, 0), Press(Key.E), Wait(0.5f), Picture("rest"), Press(Key.Enter), Wait(2), Picture("couch"),
        Press(Key.Escape), Wait(1), .. Rest(RestType.LieDown, "bed"), .. Rest(RestType.Eat, "table"),
        .. Stand(7.5f, 0, -4, 0), Press(Key.E), Wait(0.5f), Press(Key.Enter), Wait(0.5f), Do(TakeOut), Wait(3),
        Picture("garage"),
    ];

    void FillGarage()
    {
        var garage = House.FindBelow<GarageManager>()!;
        var save = World.Find<SaveEntities>()!.PlayerSave.GetGarageSave(garage.garageNum)!;
        save.Vehicles.Add("sportsCar");
        save.Save();
        garage.LoadStoredVehicles();
    }

    static void TakeOut()
    {
        var view = World.Find<GarageWithdrawView>()!;
        view.ItemSelected!(view.Data[0]);
        view.Spawn!();
    }
}

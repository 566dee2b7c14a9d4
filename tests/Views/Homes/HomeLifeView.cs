/*
 * Goes through a bought home: the offer and the tip, the clothes, the couch and the garage. Most
 * of it is done by key, but TakeOut picks the car through the garage view itself. Fill has to run
 * before the garage is opened, so that there is a car to fetch.
 */
using App.Garages;
using App.GUI;
using App.Houses;
using App.Save;

namespace Views.Homes;

/// <summary>What one does at home, all by key: buys a room, reads about it, changes clothes, rests, and fetches a car from the
/// garage.</summary>
public sealed class HomeLifeView() : HomeTour("harbourLoft")
{
    public override IReadOnlyList<Step> Steps =>
    [
        Rich, Bought, Do(Fill), .. Stand(-6.2f, 0, 4.2f, 0), Press(Key.E), Wait(0.5f), Picture("room"), Press(Key.Enter), Wait(1),
        Picture("tip"),
        Press(Key.Escape), Wait(0.5f), .. Furnished,
        .. Stand(-8.6f, 0, 2, -90), Press(Key.E), Wait(2), Picture("clothes"), Press(Key.Escape), Wait(1),
        .. Stand(-6.3f, 0, 4.6f, 0), Press(Key.E), Wait(0.5f), Picture("rest"), Press(Key.Enter), Wait(2), Picture("couch"),
        Press(Key.Escape), Wait(1),
        .. Stand(7.5f, 0, -4, 0), Picture("garage"), Press(Key.E), Wait(0.5f), Picture("garage-offer"), Press(Key.Enter), Wait(0.5f),
        Do(TakeOut), Wait(3), Picture("car"), .. Stand(7.5f, 0, 1.5f, 0), Picture("garage-inside"),
    ];

    /// <summary>
    /// Needs the garage view open with at least one entry. The first one is selected before Spawn
    /// is called, as a player would do it.
    /// </summary>
    static void TakeOut()
    {
        var view = World.Find<GarageWithdrawView>()!;
        view.ItemSelected!(view.Data[0]);
        view.Spawn!();
    }

    void Fill()
    {
        // Looked up below this tour's own House, so its number leads to the matching save.
        var garage = House.FindBelow<GarageManager>()!;
        var save = World.Find<SaveEntities>()!.PlayerSave.GetGarageSave(garage.garageNum)!;
        save.Vehicles.AddRange(["sportsCar", "motorbike"]);
        save.Save();
        // Comes after the vehicles are in the save, since the garage would otherwise load without
        // them.
        garage.LoadStoredVehicles();
    }
}

/*
 * Stocks garage 0, opens its offer at the door with keys, and takes out three of six vehicles.
 * Fill comes first, so that there is something to offer. Choose and Spawn call the delegates of
 * the withdrawal screen directly and therefore need that screen to be open.
 */
using App.Core;
using App.Garages;
using App.GUI;
using App.Save;
using Content.City.Plan;

namespace Views.Shops;

/// <summary>A garage that keeps three cars: its door, its screens, and the cars when they have come out.</summary>
public sealed class GarageView : View
{
    public override string Scene => SceneNames.GameScene;

    public override IReadOnlyList<Step> Steps =>
    [
        Do(Fill), .. Stand(4.2f), Picture("closed"), Press(Key.E), Wait(0.5f), Picture("offer"), Press(Key.Enter), Wait(0.5f),
        Do(() => Choose("sportsCar", "pickup", "taxi")), Wait(0.3f), Picture("choice"),
        Do(() => World.Find<GarageWithdrawView>()!.Spawn!()),
        Wait(3), Picture("three-cars"), .. Stand(-3), Picture("inside"),
    ];

    /// <summary>
    /// The same number 0 picks the save in Fill; the two must agree.
    /// </summary>
    static GarageManager Garage => World.FindAll<GarageManager>().Find(garage => garage.garageNum == 0)!;

    static void Fill()
    {
        var save = World.Find<SaveEntities>()!.PlayerSave.GetGarageSave(0)!;
        save.Vehicles.AddRange(["sportsCar", "pickup", "taxi", "van", "motorbike", "saloon"]);
        save.Save();
        // Comes after the list has changed, so that the garage takes up the new vehicles.
        Garage.LoadStoredVehicles();
    }

    static void Choose(params string[] vehicles)
    {
        var view = World.Find<GarageWithdrawView>()!;
        // Each id must be among those on offer, which Fill has stored.
        foreach (var id in vehicles)
            view.ItemSelected!(view.Data.Find(item => item.Settings.ID == id)!);
    }

    /// <summary>In metres from the door, looking at it.</summary>
    static Step[] Stand(float away)
    {
        var place = CityLayout.Place(PlaceKind.Garage);
        // The door lies 1.5 behind the place's position: Stand(4.2f) ends 2.7 in front of that
        // position, Stand(-3) 4.5 behind it.
        var at = place.Position + Vector3.Transform(new(0, 0.3f, away - 1.5f), Maths.Euler(0, place.Yaw));
        return [Put(at, place.Yaw + 180), Face(place.Yaw + 180), Wait(0.5f)];
    }
}

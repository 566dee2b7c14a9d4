/*
 * Earns money, enters the shop, leafs along its wall with D and A, buys a rifle and looks around.
 * Stand places the player relative to the building's front, and Turn then faces him to either side
 * of the counter.
 */
using App.Core;
using App.GUI;
using App.Save;
using Content.City.Plan;

namespace Views.Shops;

/// <summary>Into the shop, along its wall, and out again with something new in hand.</summary>
public sealed class WeaponShopView : View
{
    public override string Scene => SceneNames.GameScene;

    public override IReadOnlyList<Step> Steps =>
    [
        Do(Earn), .. Stand(away: 9, aside: 4), Picture("street"), .. Stand(away: -3.2f, aside: 0), Picture("inside"),
        Press(Key.E), Wait(1.2f), Picture("pistol"), .. Next(Key.D, 4), Wait(1.2f), Picture("rifle"),
        Press(Key.Enter), Wait(0.3f), Picture("bought"), .. Next(Key.A, 5), Wait(1.5f), Picture("armour"),
        Press(Key.Escape), Wait(1), Picture("in-hand"),
        .. Stand(away: -2.2f, aside: 2), Turn(-60), Picture("stock"), Turn(60), Picture("targets"), Press(Key.M), Wait(0.6f), Picture("map"),
    ];

    /// <summary>
    /// Each press gets a short wait of its own, so that it counts singly. Four times D and then
    /// five times A end one place before the pistol, at the armour.
    /// </summary>
    static IEnumerable<Step> Next(Key key, int times) => Enumerable.Range(0, times).SelectMany(_ => new[] { Press(key), Wait(0.1f) });

    static void Earn()
    {
        var save = World.Find<SaveEntities>()!.PlayerSave;
        save.score = 12480;
        save.Save();
    }

    /// <summary>From the counter, to the right.</summary>
    static Step Turn(float yaw) => Face(CityLayout.Place(PlaceKind.WeaponShop).Yaw + 180 + yaw);

    /// <summary>In metres from the building's front, looking at it.</summary>
    static Step[] Stand(float away, float aside)
    {
        var place = CityLayout.Place(PlaceKind.WeaponShop);
        var facing = Maths.Euler(0, place.Yaw);
        // The front is 2 behind the place's position, so away 9 stands 7 before that position and
        // away -3.2 stands 5.2 behind it.
        var front = place.Position - Vector3.Transform(Vector3.UnitZ, facing) * 2;
        var at = front + Vector3.Transform(new(aside, 0.3f, away), facing);
        // Whoever stands aside is turned 20 degrees back towards the middle; from 9 away and 4
        // aside the middle lies at about 24.
        return [Put(at, place.Yaw + 180), Face(place.Yaw + 180 + (aside > 0 ? 20 : 0)), Wait(0.5f)];
    }
}

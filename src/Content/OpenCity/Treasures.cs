using Content.City.Plan;
using Content.Money;

namespace Content.OpenCity;

/// <summary>Things to find where players look: behind counters and bins, at the end of the pier, on every eighth roof.</summary>
static class Treasures
{
    /// <summary>Above the highest roof, in metres; from there they sink onto what is below.</summary>
    const float Sky = 250;

    const int RoofsApart = 8;

    public static SceneObject Build() => new("Treasures")
    {
        Children =
        {
            Around(PlaceKind.CashMachine, "Money", 1.6f, 1.5f), Around(PlaceKind.Dumpster, "Money", 1, -2.8f),
            Around(PlaceKind.Hospital, "HealBox", -4, 5), Around(PlaceKind.Hospital, "HealBox", 4, 5),
            Around(PlaceKind.PoliceStation, "Armor", 5, 3), Around(PlaceKind.FightClub, "HealBox", 6, 3),
            Around(PlaceKind.Boss, "Armor", 12, 10), Around(PlaceKind.Boss, "HealBox", -12, 10), Around(PlaceKind.Boss, "Ammo", 0, 13),
            Around(PlaceKind.Helicopter, "Ammo", 7, 7), Around(PlaceKind.Landfill, "Ammo", 5, 5), Around(PlaceKind.Taxi, "Money", 3, 2),
            Around(PlaceKind.Tank, "Armor", 6, 6), Around(PlaceKind.Station, "HealBox", 3, 1), Roofs(), Secrets(),
        },
    };

    /// <param name="right">Metres beside the place, as seen by someone who stands there and looks out.</param>
    static IEnumerable<SceneObject> Around(PlaceKind kind, string pickup, float right, float ahead) =>
        CityLayout.Places.Where(place => place.Kind == kind).Select(place =>
            Lying(pickup, place.Position + Vector3.Transform(new(right, 1.5f, ahead), Maths.Euler(0, place.Yaw)), Economy.StreetFind));

    /// <summary>For those who climb and fly.</summary>
    static IEnumerable<SceneObject> Roofs() => CityLayout.Lots.Where((lot, number) => number % RoofsApart == 3)
        .Select((lot, number) => Lying(
            (number % 5) switch { 1 => "HealBox", 3 => "Ammo", 4 => "Armor", _ => "Money" },
            lot.Ground.Point(0, (lot.Forecourt + lot.Depth) / 2, Sky), Economy.RoofFind));

    static IEnumerable<SceneObject> Secrets() =>
    [
        // The end of the pier, the sea bed beside it, the lower end of the glass tunnel.
        Hidden(655, 20, 153), Hidden(700, -3, 150), Hidden(701, -5.5f, 180),
        // A beam of the crane at the quay, the containers farther east, a corner of the playing field in the park.
        Hidden(866.6f, 30, 214), Lying("Armor", new(1010, 30, 250), 0), Lying("HealBox", new(498, 20, 640), 0),
        // On top of what stands alone: the casino, the ring hall, the control tower.
        Hidden(586.7f, Sky, 348.5f), Hidden(934, Sky, 832.5f), Hidden(661, Sky, 999),
        // A hangar, the terminal, the store at the harbour, the one at the landfill, the bandstand.
        Lying("Ammo", new(501, Sky, 1000), 0), Lying("Armor", new(688, Sky, 998), 0), Lying("HealBox", new(815, Sky, 235), 0),
        Lying("Ammo", new(1068, Sky, 739), 0), Lying("HealBox", new(510, Sky, 735.5f), 0),
    ];

    static SceneObject Hidden(float x, float y, float z) => Lying("Money", new(x, y, z), Economy.SecretFind);

    static SceneObject Lying(string pickup, Vector3 at, int value)
    {
        var thing = Resources.Load<SceneObject>($"Pickups/{pickup}")!.Copy();
        thing.Transform.LocalPosition = at;
        if (thing.TryFind(out CollectableMoney? money))
            money.value = value;
        return thing.With(new LiesOnGround());
    }
}

using Bots;

namespace Views.Life;

/// <summary>Somebody is suddenly elsewhere, comes back at once, looks down from a roof's height and flies along the avenue: the city must
/// have been there all the time.</summary>
public sealed class ReturnView : View
{
    static readonly Vector3 market = Array.Find(StreetCorners.All, static at => at.Name == "Market").Place,
        museum = Array.Find(StreetCorners.All, static at => at.Name == "Museum").Place;

    public override string Scene => "SmallCity (Simple)";

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(3), Put(market), Wait(0.04f), Picture("arrival"), Wait(20), Picture("before"), Put(museum), Wait(0.04f), Picture("elsewhere"),
        Wait(10), Put(market), Wait(0.04f), Picture("again"), Wait(4),
        Press(Key.F, 0.3f), Hold(Key.Space), Wait(2), Release(Key.Space), Look(0, -120), Wait(0.5f), Picture("above"),
        Hold(Key.W), Film("flight", 8, 0.7f), Release(Key.W),
    ];
}

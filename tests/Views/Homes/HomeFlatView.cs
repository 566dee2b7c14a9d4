using App.Houses;

namespace Views.Homes;

/// <summary>The room over the bakery: the way up on foot, the room before and after it was furnished, and the terrace.</summary>
public sealed class HomeFlatView() : HomeTour("parkFlat")
{
    public override IReadOnlyList<Step> Steps =>
    [
        Rich, .. Stand(0, 0, -9, 0), Picture("street"), .. Stand(7.5f, 3.4f, 7.8f, -90), Picture("locked"), Bought,
        .. Stand(3, 0, -1.5f, 0), Picture("door"),
        Hold(Key.W), Wait(1.1f), Picture("stairs"), Wait(1.5f), Release(Key.W), Wait(0.5f), Picture("landing"),
        .. Stand(-2, 3.4f, 3, -40), Picture("empty"), .. Furnished, .. Stand(-1, 3.4f, 5.5f, -100), Picture("room"),
        .. Stand(-6, 3.4f, 6, 150), Picture("windows"), .. Rest(RestType.SitDown, "couch"), .. Rest(RestType.LieDown, "bed"),
        .. Rest(RestType.Eat, "table"),
        .. Stand(7, 3.4f, 4, 180), Picture("terrace"), .. Stand(7.5f, 3.4f, 7.8f, -90), Picture("terrace-door"),
    ];
}

using App.Houses;

namespace Views.Homes;

/// <summary>The house in the old town, before and after somebody moved in.</summary>
public sealed class HomeTownView() : HomeTour("harbourLoft")
{
    public override IReadOnlyList<Step> Steps =>
    [
        Rich, .. Stand(0, 0, -9, 0), Picture("for-sale"), .. Stand(-2.2f, 0, -3.8f, 0), Press(Key.E), Wait(0.5f), Picture("offer"),
        Press(Key.Enter), Wait(0.7f),
        .. Stand(0, 0, -9, 0), Picture("bought"), .. Stand(-6.4f, 0, 3, -30), Picture("empty"),
        .. Furnished, .. Stand(-5, 0, 3, -30), Picture("living-room"), .. Stand(-1.5f, 0, 2, 25), Picture("kitchen"),
        .. Rest(RestType.SitDown, "couch"), .. Rest(RestType.LieDown, "bed"), .. Rest(RestType.Eat, "table"),
    ];
}

/*
 * Leads through the house "seaVilla" with the steps inherited from HomeTour, which get its id
 * through the constructor. The order matters: the score is raised before Bought, and the empty
 * hall is pictured before Furnished.
 */
using App.Houses;

namespace Views.Homes;

/// <summary>The villa at the beach, from the street to the sea and up to the bedroom.</summary>
public sealed class HomeVillaView() : HomeTour("seaVilla")
{
    /// <summary>
    /// Negative z lies before the front and positive z behind it, so z 34 with a turn of 180 looks
    /// back at the villa. Stand adds 0.1 to y: 3.7 puts him at 3.8 metres, upstairs.
    /// </summary>
    public override IReadOnlyList<Step> Steps =>
    [
        Rich, .. Stand(0, 0, -12, 0), Picture("street"), .. Stand(-2, 0, 34, 180), Picture("sea"), Bought,
        .. Stand(-0.8f, 0, 2.5f, 0), Picture("stairs"),
        .. Stand(-5, 0, 3, -30), Picture("empty"), .. Furnished, .. Stand(-5, 0, 4, -50), Picture("hall"), .. Stand(-5, 0, 8, 200),
        Picture("games"), .. Stand(2, 0, 3, 20), Picture("kitchen"),
        .. Rest(RestType.SitDown, "couch"), .. Stand(-8, 0, 14, 0), Picture("terrace"),
        .. Stand(-6, 3.7f, 4, -20), Picture("bedroom"), .. Rest(RestType.LieDown, "bed"), .. Stand(-8, 3.7f, 13, 0), Picture("balcony"),
        .. Stand(8, 3.7f, 3, 30), Picture("deck"),
    ];
}

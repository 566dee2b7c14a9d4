/*
 * Brings the salon to its busiest by sending accepted results instead of playing the earlier
 * levels. The steps then wait until five customers are waiting at once and picture the crowd from
 * two places. One more accepted result leads to the last picture.
 */
using App.Minigames.HairDressing;

namespace Views.Places;

/// <summary>The last level, in which nobody has time for everybody.</summary>
public sealed class SalonRushView : View
{
    public override string Scene => "HairdressingSaloon";

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(0.5f),
        Do(static () =>
        {
            // Sends three results, for level 1, 2 and 3, each with the same numbers.
            for (var level = 1; level < 4; level++)
                ServiceLocator.SendMessage(MessageID.HairDressing.ResultAccept, null, new ResultViewDataContext(5, 100000, 100000, 0));
        }),
        Put(new(3, 0.1f, -4)),
        Face(-20),
        Wait(14),
        Film("coming", frames: 9, secondsBetween: 2),
        Await(static () => World.FindAll<Customer>().Count(static customer => customer.IsWaiting) == 5, 60),
        Put(new(2.4f, 0.1f, -0.6f)),
        Face(5),
        Picture("full"),
        Put(new(-2, 0.1f, -2)),
        Face(235),
        Picture("waiting"),
        Do(static () => ServiceLocator.SendMessage(
            MessageID.HairDressing.ResultAccept, null, new ResultViewDataContext(4, 100000, 100000, 0))),
        Wait(0.5f),
        Picture("master"),
    ];
}

using App.Util.Ads;
using static Views.Life.Onlooker;

namespace Views.City;

/// <summary>The large boards along the streets, from the pavement and from the middle of the road.</summary>
public sealed class BillboardsView : View
{
    public override string Scene => "SmallCity (Simple)";

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(1), Do(Count), Before(6, 32, 6), Wait(2), Picture("avenue"), Before(0, 12, 3), Wait(2), Picture("near"),
        Before(-4, 9, 14), Wait(2), Picture("street"), Do(Count),
        Moving(14), Wait(1), Film("moving", 4, 3),
    ];

    static List<BannerSpawnPoint> Places => World.FindAll<BannerSpawnPoint>();

    static void Count() =>
        Console.WriteLine($"  {Places.Count} places, {World.Find<BannersManager>()!.GetSpawnedBannersCount()} pictures");

    static Step Moving(float ahead) => stage =>
        Look(World.FindByName("Moving board")!.Transform, new(2, -3, ahead))(stage);

    /// <summary>Looks at a place from so many metres before and beside it.</summary>
    static Step Before(int number, float ahead, float beside) =>
        stage => Look(Places[number < 0 ? Places.Count + number : number].Transform, new(beside, -3.6f, ahead))(stage);

    static Step Look(Transform board, Vector3 from)
    {
        var eye = board.TransformPoint(from);
        var towards = Maths.EulerOf(Maths.LookRotation(board.Position - eye));
        return Watch(eye, towards.Y, towards.X);
    }
}

using App.Spawn;
using App.Traffic;

namespace Game.Tests.Traffic;

/// <summary>Whatever waits for a rider at its place in the real city leaves the lanes free.</summary>
public sealed class KerbsideTests : GameTest
{
    /// <summary>Metres to either side of a lane's middle that the traffic needs.</summary>
    const float HalfLane = 1;

    [Fact]
    public void Nothing_is_parked_in_a_lane()
    {
        LoadQuietCity();
        var places = World.FindAll<CarSpawnPoint>();
        Assert.NotEmpty(places);
        var faults = string.Join("; ", places.Select(Fault).Where(static fault => fault != ""));
        Assert.True(faults == "", faults);
    }

    static string Fault(CarSpawnPoint place)
    {
        var id = place.VehicleID == "" ? "saloon" : place.VehicleID;
        var box = Resources.Load<SceneObject>($"Vehicles/{id}")!.FindBelow<BoxCollider>(includeInactive: true)!.size / 2;
        if (NearestLane.Find(place.Position, 30) is not var (segment, route))
            return "";
        var side = segment.Transform.Right;
        var reach = MathF.Abs(Vector3.Dot(place.Transform.Right, side)) * box.X
            + MathF.Abs(Vector3.Dot(place.Transform.Forward, side)) * box.Z;
        var beside = MathF.Abs(route.GetSegmentRemainDistance(segment, place.Position).X);
        return beside > HalfLane + reach ? "" : $"{id} at {place.Position:0.0}, {beside:0.0} m beside the lane, needs {reach:0.0}";
    }
}

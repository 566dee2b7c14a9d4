/*
 * Visits ramps and lookouts by their number among the objects of the same name, and takes off from
 * the first ramp with W and LeftShift held.
 */
namespace Views.City;

/// <summary>What waits for those who climb: ramps to take off from, lookouts, finds.</summary>
public sealed class RoofsView : View
{
    public override string Scene => "SmallCity (Simple)";

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(0.5f), AboveRamp(3), Wait(1), Picture("ramp"), Hold(Key.W), Hold(Key.LeftShift), Film("take-off", 8, 0.35f), Release(Key.W),
        Release(Key.LeftShift),
        AboveRamp(60), Wait(1), Picture("ramp2"), AboveRamp(120), Wait(1), Picture("ramp3"), AboveRamp(200), Wait(1), Picture("ramp4"),
        AboveRamp(5, "Lookout"), Wait(1), Picture("lookout"), AboveRamp(40, "Lookout"), Wait(1), Picture("lookout2"),
    ];

    static Step AboveRamp(int number, string name = "Take-off ramp") => stage =>
    {
        // An array, because its length is needed both for the printed count and for the limit
        // below.
        var lures = Named(name).ToArray();
        Console.WriteLine($"  {lures.Length} of {name}");
        // Too high a number means the last one: with 50 ramps, 60 becomes index 49. With none the
        // index is -1 and the step throws.
        var place = lures[Math.Min(number, lures.Length - 1)].Transform;
        Put(place.TransformPoint(new(name == "Lookout" ? 0.5f : 0, 0.6f, name == "Lookout" ? 0.6f : 2.6f)),
            place.EulerAngles.Y + 180)(stage);
        Face(place.EulerAngles.Y + 180)(stage);
    };

    /// <summary>
    /// An object with several colliders turns up once for each, hence the Distinct.
    /// </summary>
    static IEnumerable<SceneObject> Named(string name) =>
        World.FindAll<Collider>().Select(collider => collider.Object).Where(thing => thing.Name == name).Distinct();
}

/*
 * Drops the hero into the sea twice from the same point, filmed first from above the water and
 * then from below, and then shows him swimming, a drifting body, the shore and the quay. The
 * camera is placed before each drop, so that it is already waiting when he falls.
 */
using App;
using App.Util;

namespace Views.Effects;

/// <summary>The hero falls into the sea, seen from above and from below.</summary>
public sealed class DivingView : View
{
    /// <summary>
    /// The drop point, 12 up; the first camera reuses its X and Z and stands at (700, 2, 141).
    /// </summary>
    static readonly Vector3 place = new(700, 12, 150);

    public override string Scene => "SmallCity (Simple)";

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(0.5f),
        Watch(place with { Y = 2 } + new Vector3(0, 0, -9), yaw: 0, pitch: 6), Put(place), Wait(1.3f), Film("above", 9, 0.12f),
        Watch(new(705, -3.5f, 144), yaw: -40, pitch: -10), Wait(0.5f), Put(place), Wait(1.4f), Film("below", 6, 0.2f),
        Wait(1), Picture("swimming"),
        Watch(new(700, 2, 140), yaw: 0, pitch: 12), Do(Drown), Wait(9), Picture("drifting"),
        Watch(new(706, -6, 170), yaw: 10, pitch: -5), Wait(0.5f), Picture("shore"),
        Watch(new(968, -6, 184), yaw: 185, pitch: 4), Wait(0.5f), Picture("quay"),
    ];

    /// <summary>Whoever dies over the sea drifts on it.</summary>
    static void Drown() => Resources.Load<SceneObject>("Citizens/Civilian")!.Instantiate(place with { Y = 4, Z = 146 }, Quaternion.Identity)
        .Find<Health>()!.Kill(DamageTypes.Punch, null);

    /// <summary>
    /// Wrapped in Do so that the camera moves when the step's turn comes, not while the list is
    /// being built.
    /// </summary>
    static Step Watch(Vector3 from, float yaw, float pitch) => Do(() => Watching.From(from, yaw, pitch));
}

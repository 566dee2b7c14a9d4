/*
 * Sets a low, dim sun and a dark sky, puts the hero beside the circuit C4 and asks for three
 * stars. After 8.5 seconds the camera is handed to a HelicopterWatch, which steers it through both
 * films, the attack and the end.
 */
using App.AI;
using App.Core;
using Views.Effects;

namespace Views.Life;

/// <summary>Three stars in the park at dusk: a helicopter comes, and its gunner opens fire.</summary>
public sealed class HelicopterView : View
{
    public override string Scene => "SmallCity (Simple)";

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(1), Do(Dusk), Put(Ground, 180), Do(static () => Want(stars: 3)), Wait(8.5f), Do(LookUp), Wait(0.1f),
        Film("attack", 6, 0.5f),
        Do(ShootDown), Film("end", 6, 0.6f),
    ];

    static Vector3 Ground =>
        World.FindAll<SplineCircuit>().Find(circuit => circuit.Object.Name == "C4")!.Transform.Position + new Vector3(0, 0.1f, 12);

    static void Dusk()
    {
        var sun = World.FindAll<Light>().First(light => light.isSun);
        sun.Transform.LocalEulerAngles = new(6, 300, 0);
        (sun.color, sun.intensity) = (Palette.Orange, 0.35f);
        var sky = Sky.Current;
        (sky.zenith, sky.horizon, sky.ambient) = (Palette.Violet.Darker(0.72f), Palette.Orange.Darker(0.35f), 0.35f);
    }

    static void LookUp()
    {
        // The pose given here does not last: the watch sets the camera anew in each late frame.
        Watching.From(default, 0, 0);
        World.FindByTag(Tags.MainCamera)!.Components.Add(new HelicopterWatch());
    }

    /// <summary>
    /// Without a helicopter the whole chain stops at the null, and the second film is taken all the
    /// same.
    /// </summary>
    static void ShootDown() => World.Find<HelicopterAI>().OrNull()?.Find<Health>()!.Kill(0, null);
}

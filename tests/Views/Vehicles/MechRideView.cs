using App.Player;
using App.Vehicles;

namespace Views.Vehicles;

/// <summary>The hero walks a mech, flies it over a row of cars and lets it drop among people.</summary>
public sealed class MechRideView : VehicleView
{
    SceneObject mech = null!;

    public override IReadOnlyList<Step> Steps =>
    [
        Do(() =>
        {
            mech = Vehicle("mech", new(0, 0.1f, 0));
            foreach (var (i, id) in new[] { "hatchback", "saloon", "taxi" }.Index())
                Vehicle(id, new(i * 4 - 4, 0.05f, 38));
        }),
        Wait(1), Do(() => World.FindByTag(Tags.Player)!.Find<MechDriver>()!.RunDirectlySitting(mech.Find<VehicleComponents>()!)),
        Wait(1), Picture("seat"), Hold(Key.W), Film("walk", frames: 6, secondsBetween: 0.12f), Press(Key.R),
        Film("launch", frames: 6, secondsBetween: 0.5f),
        Press(Key.R), Release(Key.W), Film("landing", frames: 9, secondsBetween: 0.25f), Wait(1),
        Beside(() => mech, new(-8, 2.5f, 6), new(0, 2.4f, 0)), Picture("portrait"), Hold(Key.W),
        Film("gait", frames: 9, secondsBetween: 0.1f), Release(Key.W),
    ];
}

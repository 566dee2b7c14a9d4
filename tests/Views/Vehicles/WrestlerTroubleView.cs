/*
 * Swaps the scene's player for a wrestler, then pictures him burning, falling and sitting in a
 * saloon. The steps run in order on the same hero, so each starts from the state the last one
 * left.
 */
using App.Player.SkeletonEffect;
using App.Vehicles;

namespace Views.Vehicles;

/// <summary>The hero who is put together from his clothes burns, falls and drives.</summary>
public sealed class WrestlerTroubleView : VehicleView
{
    /// <summary>
    /// Filled by steps while the view plays. Steps may read them only inside lambdas, since they
    /// are still null when the list is built.
    /// </summary>
    SceneObject hero = null!, car = null!;

    public override IReadOnlyList<Step> Steps =>
    [
        Do(() =>
        {
            World.FindByTag(Tags.Player)!.DestroyNow();
            hero = Resources.Load<SceneObject>("Player/Wrestler")!.Instantiate();
            ServiceLocator.GetPlayerModel().SetPlayer(hero);
        }),
        Wait(0.5f), Beside(() => hero, new(-1.2f, 1.5f, 3.2f), new(0, 1, 0)),
        Do(() => hero.Find<HumanFireManager>()!.StartFire(null, acidType: false)), Wait(1.2f), Picture("fire"),
        Do(() => hero.Find<HumanFireManager>()!.StopFire()), Do(() => hero.Find<RagdollHelper>()!.Ragdolled = true), Film("fall", 6, 0.6f),
        Do(() => car = Vehicle("saloon", new(0, 0.05f, 6))), Wait(0.5f),
        Do(() => hero.Find<CarDriver>()!.RunDirectlySitting(car.Find<VehicleComponents>()!)), Wait(1),
        Beside(() => car, new(-2.4f, 2.3f, 1.7f), new(0, 0.95f, 0)), Wait(0.02f), Picture("car"),
    ];
}

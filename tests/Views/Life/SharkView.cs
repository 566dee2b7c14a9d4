/*
 * Cuts the deep water's patience to 1 before the hero is put into it, then waits for a shark
 * controller to exist before filming its circles and its attack.
 */
using App.AI;
using App.Player;

namespace Views.Life;

/// <summary>Somebody swims out too far.</summary>
public sealed class SharkView : View
{
    public override string Scene => SceneNames.GameScene;

    public override IReadOnlyList<Step> Steps =>
    [
        Do(() => World.Find<DeepWater>()!.patience = 1), Put(new(600, -2.6f, 75)), Wait(0.5f),
        Do(() => World.Find<CameraRigController>()!.Yaw = 60),
        Await(static () => World.Find<QvSharkController>().Exists(), 5), Wait(0.4f), Film("circles", 4, 0.4f), Film("takes", 12, 0.25f),
    ];
}

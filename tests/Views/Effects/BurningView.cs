/*
 * Sets a tree and a man alight in one step, then films the same fire twice: four close frames for
 * the start and six wider apart for the end. Ignite does all the staging, and the camera takes its
 * place from the tree it finds.
 */
using App;
using App.Core;
using App.Player.SkeletonEffect;
using App.Util;

namespace Views.Effects;

/// <summary>A burning tree beside a burning man, from the first flame to bones and charcoal.</summary>
public sealed class BurningView : View
{
    static readonly Vector3 place = new(600, 0.15f, 735);

    public override string Scene => "SmallCity (Simple)";

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(0.5f), Do(Ignite), Wait(0.6f), Film("start", 4, 0.4f), Film("end", 6, 1.2f),
    ];

    static void Ignite()
    {
        // Only plants whose normalState still exists count, and the nearest to the fixed place
        // wins; with none left, MinBy gives null and the next use of the tree throws.
        var tree = World.FindAll<DestroyableVegetation>()
            .Where(plant => plant.normalState.Exists()).MinBy(plant => Vector3.Distance(plant.Position, place))!;
        var man = Resources.Load<SceneObject>("Citizens/Civilian")!.Instantiate(tree.Position + new Vector3(2.4f, 0, -1),
            Maths.Euler(0, 180));
        Watching.From(tree.Position + new Vector3(1.4f, 2.4f, -12), yaw: 0, pitch: -3);
        tree.Burn();
        man.Find<Health>()!.maxHealth = 130;
        man.Find<HumanFireManager>()!.StartFire(null, acidType: false);
    }
}

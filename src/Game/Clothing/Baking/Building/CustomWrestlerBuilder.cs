/*
 * Looks up the head by its id and then the body by that head's own race, not by the RaceType of
 * the info. Without a head nothing is built; without a body the head stands alone and the skeleton
 * keeps its height.
 */
using static App.Clothing.CustomizationItem;

namespace App.Clothing;

/// <summary>Builds a head and the body that belongs to it.</summary>
public class CustomWrestlerBuilder(SceneObject skeleton, AssetsManager assetsManager) : WrestlerBuilder(skeleton)
{
    protected AssetsManager Assets => assetsManager;

    protected SceneObject? Head { get; private set; }

    protected SceneObject? Body { get; private set; }

    protected override void Assemble(CustomInfo info)
    {
        // Build has just destroyed the former objects, so a failed lookup mustn't leave them here.
        Head = Body = null;
        if (assetsManager.FindHead(info.HeadId).OrNull() is not { } head)
        {
            Log.Error($"BuildWrestler: Head item is not found. race:{info.RaceType}, type:{info.BodyType}");
            return;
        }
        Head = Model(head, info);
        if (assetsManager.FindBody(head.raceType, info.BodyType).OrNull() is not { } body)
        {
            Log.Warning($"inBodyParts: Body item is not found. race:{info.RaceType}, type:{info.BodyType}");
            return;
        }
        Body = Model(body, info);
        // From scale 1 to Tall, the hips rise by (1.1 - 1) * 0.9 = 0.09 metres.
        ChangeCharactereHeight(info.StatureType switch { StatureType.Small => 0.9f, StatureType.Tall => 1.1f, _ => 1 });
    }

    /// <summary>Some items have none: they stand for wearing nothing.</summary>
    protected SceneObject? Model(CustomizationItem item, CustomInfo info) =>
        item.GetItemPath(info.BodyType) is { Length: > 0 } path ? CombineMesh(path, item) : null;
}

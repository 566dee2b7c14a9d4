/*
 * Draws a head and then, type by type, decides by chance whether an item of that type is worn. The
 * result is only a description, which a builder must still turn into models.
 */
namespace App.Clothing;

/// <summary>Thinks of somebody; another builder makes him.</summary>
public sealed class RandomDressedWrestlerBuilder(AssetsManager assetsManager)
{
    /// <summary>The share of people who have one of each.</summary>
    static readonly (CustomizationItemTypes Type, float Probability)[] probabilities =
    [
        (CustomizationItemTypes.Glass, 0.3f), (CustomizationItemTypes.Haircut, 0.5f), (CustomizationItemTypes.Beard, 0.5f),
        (CustomizationItemTypes.Trousers, 1), (CustomizationItemTypes.TatooTorsoFront, 0.7f), (CustomizationItemTypes.TattoFace, 0.3f),
        (CustomizationItemTypes.TattoTorsoBack, 0.5f), (CustomizationItemTypes.Arms, 0.3f), (CustomizationItemTypes.TattoArm, 0.3f),
        (CustomizationItemTypes.Torso, 0.5f), (CustomizationItemTypes.Elbow, 0.3f),
    ];

    public CustomInfo Build()
    {
        // Setting HeadId alone leaves RaceType at its default; the body is later found by the race
        // of the head item.
        var info = new CustomInfo(assetsManager)
        {
            BodyType = CustomizationItem.BodyTypes.Normal, HeadId = assetsManager.GetRandomID(CustomizationItemTypes.Head),
        };
        // A probability of 1 skips the draw, so trousers are always asked for.
        foreach (var (type, probability) in probabilities)
            if (probability >= 1 || Chance.Value < probability)
                info.SetItemId(type, assetsManager.GetRandomID(type));
        return info;
    }
}

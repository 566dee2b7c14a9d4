/*
 * Maps places on the hero to the kinds that shops know. The catalogue relies on it as well: of the
 * optional items that share a kind, it keeps only the first.
 */
namespace App.Clothing;

using static CustomizationItemTypes;

/// <summary>A hero who is put together has kinds of items of his own; shops know those of everybody's clothes.</summary>
public static class CustomizationItemTypesExt
{
    /// <summary>Under what shops offer it.</summary>
    public static ClothesKind Translate(this CustomizationItemTypes type)
    {
        switch (type)
        {
            case Head: return ClothesKind.Face;
            case Body: return ClothesKind.Body;
            case Elbow: return ClothesKind.Elbow;
            case Arms: return ClothesKind.Wrist;
            case Knees: return ClothesKind.Knee;
            case Glass: return ClothesKind.Glasses;
            case Haircut: return ClothesKind.Hair;
            case Torso: return ClothesKind.Shirt;
            case Mask: return ClothesKind.Mask;
            case TattoTorsoBack: return ClothesKind.TattooBack;
            case TatooTorsoFront: return ClothesKind.TattooChest;
            case TattoFace: return ClothesKind.TattooFace;
            case TattoArm: return ClothesKind.TattooArm;
            case Beard: return ClothesKind.Beard;
            // Three places share one kind, so a single optional item stands for wearing no
            // trousers of any sort.
            case Shorts or KShorts or Trousers: return ClothesKind.Pants;
            // Foot, Hat and HairCut, unlike Haircut, are among those that end here. They log an
            // error at each call and count as one kind.
            default:
                Log.Error($"Class: CustomizationItemTypesExt: enum value: {type} - is not implemented.");
                return ClothesKind.Unsorted;
        }
    }
}

using Content.People;

namespace Content.Wardrobe;

/// <summary>The method makes a piece for the head, which fits everybody; at the path stands what shops hang on people.</summary>
sealed class WearableAttribute(string id, ClothesKind kind) : ResourceAttribute($"Clothes/{id}")
{
    public override object Finish(object? built) => new SceneObject(id)
    {
        // It is only shown when somebody looks at it or wears it.
        Active = false,
        Components =
        {
            new ClothesItem { tid = id, kind = kind },
            new Garment { pattern = PiecePattern.Of((Piece)built!, Physique.Man), pivot = HumanSkeleton.Joint(HumanBone.Head) },
        },
    };
}

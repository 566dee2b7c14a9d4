using Content.People;

namespace Content.Wardrobe;

/// <summary>Something to wear, as it hangs in a wardrobe: its pieces are cut to fit whoever owns one.</summary>
/// <param name="Price">What everybody has costs nothing.</param>
sealed record Cloth(string Id, ClothesKind Kind, int Price, params Piece[] Pieces)
{
    /// <summary>Ready to be shown, on an object of its own.</summary>
    public SceneObject For(Physique body, bool isWorn = false)
    {
        var item = Bare(isWorn);
        item.AddAll(Cut(body));
        return item;
    }

    /// <summary>The same, but left out below an outfit that covers everything, as the hero's own does.</summary>
    public SceneObject Below(DependencyItemDefinition nothing, DependencyItemDefinition outfits, Physique body, bool isWorn)
    {
        var (item, seen, covered) = (Bare(isWorn), new SceneObject("Seen") { Active = false }, new SceneObject("Covered"));
        seen.AddAll([.. Cut(body), Variant(nothing)]);
        covered.Components.Add(Variant(outfits));
        return item.With(seen).With(covered);
    }

    SceneObject Bare(bool isWorn) => new(Id)
    {
        Active = isWorn,
        Components = { new ClothesItem { tid = Id, kind = Kind, price = Price, order = Price } },
    };

    Component[] Cut(Physique body) => Array.ConvertAll(Pieces, piece => (Component)new Garment { pattern = PiecePattern.Of(piece, body) });

    DependencyItem Variant(DependencyItemDefinition below) =>
        new() { itemID = Id, clothesKind = Kind, dependencyKind = ClothesKind.Outfit, dependencyItemDefinition = below };
}

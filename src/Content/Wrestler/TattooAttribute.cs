/*
 * Makes two resources from one method under the same id: an item for the wrestler's catalogue and,
 * through its companion, the painted picture that the item names by its path.
 */
using Content.Painting;

namespace Content.Wrestler;

/// <summary>The method tells how it is painted on that part of the skin, or nothing where the item stands for bare skin.</summary>
sealed class TattooAttribute(string id, CustomizationItemTypes type, int price) : ResourceAttribute($"Wrestler/Items/{id}")
{
    public override IEnumerable<ResourceAttribute> Companions => [new Ink(id, type)];

    /// <summary>
    /// Without a painting the item becomes optional, gets Order -1 and names no picture, which fits
    /// the companion: it then finishes as null.
    /// </summary>
    public override object Finish(object? built) => new TextureItem
    {
        Name = id, Id = id, CustomizationItemType = type, Price = price, Order = built is null ? -1 : price, IsOptional = built is null,
        diftexture = built is null ? "" : $"Wrestler/Tattoos/{id}", specular = built is null ? "" : $"Wrestler/Tattoos/{id}",
    };

    sealed class Ink(string id, CustomizationItemTypes type) : ResourceAttribute($"Wrestler/Tattoos/{id}")
    {
        /// <summary>
        /// Front ink lands in the last case.
        /// </summary>
        public override object? Finish(object? built) => built is not Action<Brush> paint ? null : type switch
        {
            CustomizationItemTypes.TattoFace => SkinSheet.Head.Paint(front: paint),
            CustomizationItemTypes.TattoArm => SkinSheet.Body.Paint(arms: paint),
            CustomizationItemTypes.TattoTorsoBack => SkinSheet.Body.Paint(back: paint),
            _ => SkinSheet.Body.Paint(front: paint),
        };
    }
}

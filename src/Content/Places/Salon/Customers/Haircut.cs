using App.Minigames.HairDressing;
using Content.People;
using static App.Minigames.HairDressing.HairCutPriceType;

namespace Content.Places.Salon.Customers;

/// <summary>A line on the price list.</summary>
/// <param name="Level">Of the salon, from which on one can have it.</param>
/// <param name="Dye">Comes with it; without one everybody keeps his own colour, and the piece is white.</param>
sealed record Haircut(string Name, int Level, int Price, HairLengthType Length, HairType Type, Color? Dye, Piece Piece)
{
    /// <summary>The same for all heads.</summary>
    readonly Lazy<Mesh> mesh = new(() => Sew(Piece));

    HairDefinition Definition => new(Length, Type,
        Price switch { < 50 => Cheap, < 150 => MediumExpensive, < 400 => Expensive, _ => VeryExpensive },
        Dye is null ? HairCutLookType.Nice : HairCutLookType.Marvelous);

    public SceneObject For(SceneObject[] bones, Color own, bool isWorn) => new(Name)
    {
        Active = isWorn,
        Components =
        {
            new SkinnedMeshRenderer { mesh = mesh.Value, bones = bones, material = Dye is null ? own : Color.White },
            new HairDressingClothesItem
            {
                id = Name, price = Price, order = Price, level = (short)Level, material = Dye ?? own, hairDefinition = Definition,
            },
        },
    };

    public static Mesh Sew(Piece piece)
    {
        var builder = new SkinBuilder(Skin.None, coarse: false);
        piece.Cut(builder, Physique.Man);
        return builder.Build(piece.Name);
    }
}

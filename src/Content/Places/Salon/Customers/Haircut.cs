using App.Minigames.HairDressing;
using static App.Minigames.HairDressing.HairCutPriceType;

namespace Content.Places.Salon.Customers;

/// <summary>A line on the price list.</summary>
/// <param name="Level">Of the salon, from which on one can have it.</param>
/// <param name="Dye">Of the roots. Without it everybody keeps his own colour, and the hair is modelled in white.</param>
/// <param name="Model">In the space of the head.</param>
sealed record Haircut(string Name, int Level, int Price, HairLengthType Length, HairType Type, Color? Dye, Func<Mesh> Model)
{
    /// <summary>The same for all heads.</summary>
    readonly Lazy<Mesh> mesh = new(Model);

    HairDefinition Definition => new(Length, Type,
        Price switch { < 50 => Cheap, < 150 => MediumExpensive, < 400 => Expensive, _ => VeryExpensive },
        Dye is null ? HairCutLookType.Nice : HairCutLookType.Marvelous);

    public SceneObject For(Color own, bool isWorn) => new(Name)
    {
        Active = isWorn,
        Components =
        {
            new MeshRenderer { mesh = mesh.Value, material = Dye is null ? own : Color.White },
            new HairDressingClothesItem
            {
                id = Name, price = Price, order = Price, level = (short)Level, material = Dye ?? own, hairDefinition = Definition,
            },
        },
    };
}

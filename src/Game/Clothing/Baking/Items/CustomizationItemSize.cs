/*
 * Slim and fat wearers get their own model, with no fallback if its path is empty; others get
 * Widget3D.
 */
namespace App.Clothing;

/// <summary>Comes in three sizes.</summary>
public sealed class CustomizationItemSize : CustomizationItem
{
    public string Widget3dSlim { get; init; } = "";
    public string Widget3dFat { get; init; } = "";

    public override string GetItemPath(BodyTypes bodyType) => bodyType switch
    {
        BodyTypes.Fat => Widget3dFat,
        BodyTypes.Slim => Widget3dSlim,
        _ => Widget3D,
    };
}

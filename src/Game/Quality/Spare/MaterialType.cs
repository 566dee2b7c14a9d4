/*
 * Marks the object it sits on with one kind of surface; left unset, the kind is Plaster, the
 * enum's zero value.
 */
namespace App.Core;

/// <summary>What a surface is made of.</summary>
public sealed class MaterialType : Component
{
    public MaterialTypeEnum TypeOfMaterial;

    public enum MaterialTypeEnum
    {
        Plaster,
        Metall,
        Folliage,
        Rock,
        Wood,
        Brick,
        Concrete,
        Dirt,
        Glass,
        Water,
    }
}

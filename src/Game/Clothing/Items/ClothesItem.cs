/*
 * Takes its id and kind from two public fields; ClothesItemBase does the rest.
 */
namespace App.Clothing;

/// <summary>One thing to wear.</summary>
public sealed class ClothesItem : ClothesItemBase
{
    public string tid = "";
    public ClothesKind kind;

    public override string Id => tid;

    public override ClothesKind ClothesKind => kind;
}

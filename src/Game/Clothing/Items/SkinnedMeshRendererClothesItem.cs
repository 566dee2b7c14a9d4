namespace App.Clothing;

/// <summary>The part of a body that one kind of clothes dresses.</summary>
public sealed record SkinnedMeshRendererClothesItem(ClothesKind clothesKind, SkinnedMeshRenderer skinnedMeshRenderer);

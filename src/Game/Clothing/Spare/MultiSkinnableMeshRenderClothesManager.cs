namespace App.Clothing;

/// <summary>For a hero who is put together from several skins, each dressed by a kind of clothes of its own.</summary>
public sealed class MultiSkinnableMeshRenderClothesManager : ClothesManager
{
    public SkinnedMeshRenderer[] skinnedMeshRender = [];

    /// <summary>The kind that dresses each of them.</summary>
    public ClothesKind[] positionSkinnedMeshRender = [];

    SkinnedMeshRendererClothesItem[] skinnedMeshRendererClothesItems = [];

    protected override void OnCreated()
    {
        skinnedMeshRendererClothesItems = [.. positionSkinnedMeshRender.Zip(skinnedMeshRender,
            static (kind, renderer) => new SkinnedMeshRendererClothesItem(kind, renderer))];
        base.OnCreated();
    }

    protected override void SetActiveClothesItem(ClothesItem item, bool isActive) => item.SetActive(isActive, isActive
        ? Array.Find(skinnedMeshRendererClothesItems, skin => skin.clothesKind == item.ClothesKind)?.skinnedMeshRenderer
        : null);
}

namespace App.Effects;

/// <summary>Turns the pages of an overlay's texture, which holds them in rows, from the top left on.</summary>
public sealed class UvTextureAnimator : Component
{
    public int columns = 4, rows = 4;

    /// <summary>Pages a second.</summary>
    public float speed = 20;

    Material? material;
    float began;

    public void Begin(Material material)
    {
        (this.material, began) = (material, Time.Now);
        material.textureScale = new(1f / columns, 1f / rows);
        ShowPage(0);
    }

    protected override void OnFrame() => ShowPage((int)((Time.Now - began) * speed) % (columns * rows));

    void ShowPage(int page) =>
        material?.textureOffset = new Vector2(page % columns, page / columns) / new Vector2(columns, rows);
}

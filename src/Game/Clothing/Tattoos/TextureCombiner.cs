namespace App.Clothing;

/// <summary>Paints layers onto the picture of one surface.</summary>
public sealed class TextureCombiner(Material material, IReadOnlyList<RenderChannel.PropertyChannel> layers)
{
    /// <summary>Of fresh ink.</summary>
    const float Shine = 0.7f;

    public void Apply()
    {
        if (layers.Any(static layer => layer.texSpecular is not null))
            material.gloss = Shine;
        if (material.texture is { } picture)
            material.texture = new RenderChannel(picture, layers).Render();
    }
}

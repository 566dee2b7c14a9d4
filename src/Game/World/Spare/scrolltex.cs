namespace App.Showpieces;

#pragma warning disable CS8981 // The compiler warns of names in small letters alone: it may want them for itself one day.

/// <summary>Lets a texture run over its surface.</summary>
public sealed class scrolltex : Component
{
    /// <summary>Widths and heights of the texture a second.</summary>
    public float Scrollx = 0.5f, Scrolly = 0.5f;

    Material? material;

    protected override void OnFirstFrame() => material = Find<Renderer>().OrNull()?.OwnMaterial();

    protected override void OnFrame() => material?.textureOffset = new Vector2(Scrollx, Scrolly) * Time.Now;
}

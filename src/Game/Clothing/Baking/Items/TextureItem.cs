namespace App.Clothing;

/// <summary>An item that is painted onto the skin.</summary>
public sealed class TextureItem : BaseItem
{
    /// <summary>The path of its picture, laid out like the skin's own.</summary>
    public string diftexture = "";

    /// <summary>The path of a second picture: where it covers, the skin shines.</summary>
    public string specular = "";

    /// <summary>Lower ones are painted first.</summary>
    public int zOrder;
}

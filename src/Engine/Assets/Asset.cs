namespace Engine.Assets;

/// <summary>A shared thing with an identity of its own: copies of an object go on using the same one.</summary>
public abstract class Asset
{
    public string Name { get; set; } = "";
}

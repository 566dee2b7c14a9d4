namespace App.Core;

/// <summary>The services that only one edition has.</summary>
public sealed class ServicesExtraType
{
    public GameTitle GameTitle;
    public SceneObject? Template;
}

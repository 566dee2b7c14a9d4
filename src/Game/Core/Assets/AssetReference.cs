namespace App.Core;

/// <summary>Names a template that is loaded when it is needed. References are told apart by identity, not by path.</summary>
public sealed class AssetReference(string path) : Asset
{
    public string Path { get; } = path;
}

namespace App.Clothing;

/// <summary>Items that several variants go with.</summary>
public sealed class DependencyItemDefinition : Asset
{
    public string[] dependencyItemIDs = [];
}

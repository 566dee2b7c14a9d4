namespace App.Core;

/// <summary>Which piece of an imported model a tool that puts templates together fills the field with.</summary>
[System.AttributeUsage(AttributeTargets.Field)]
public sealed class FbxSubAssetAttribute : System.Attribute
{
    /// <summary>Words in the names of the pieces: wanted, refused, and wanted when nothing else fits.</summary>
    public string[] SubassetNames { get; init; } = [];

    public string[] DeclinedSubassetNames { get; init; } = [];

    public string[] SecondarySubbassetNames { get; init; } = [];

    public Type? SubAssetType { get; init; }

    /// <summary>The field that holds the model.</summary>
    public string FbxAssetPropertyName { get; init; } = "";

    public PrefabHiearchyModel? hiearchyInformation;
}

/// <summary>The field has to be filled, perhaps only while another one says so.</summary>
[System.AttributeUsage(AttributeTargets.Field)]
public sealed class NotNullableAttribute : System.Attribute
{
    public PropertyDependency propertyDependencyType = PropertyDependency.TargetBoolValue;
    public string activeOnlyWithProperty = "";
}

/// <summary>What the field holds before it is filled, and where the tool keeps what it made for it.</summary>
[System.AttributeUsage(AttributeTargets.Field)]
public sealed class SavedFieldSourceAttribute : System.Attribute
{
    public string DefaultAsset { get; init; } = "";

    public string SavedAsset { get; init; } = "";

    public string[] DefaultAssets { get; init; } = [];

    public string[] SavedAssets { get; init; } = [];

    public Type? arrayType;
}

public enum PropertyDependency
{
    TargetIsNotNull = 0,
    TargetBoolValue = 1,
    TargetBoolValueInverted = 2,
}

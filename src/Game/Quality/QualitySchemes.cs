namespace App.Core;

/// <summary>One scheme for each graphics quality, 0 to 3.</summary>
public sealed class QualitySchemes : Asset
{
    public QualityScheme[] schemes = [];
}

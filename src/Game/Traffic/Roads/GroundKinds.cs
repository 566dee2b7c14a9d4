namespace App.Traffic;

/// <summary>Kinds of ground in the city's navigation mesh, beyond what every mesh has.</summary>
public static class GroundKinds
{
    /// <summary>People avoid it, unless they flee. A zebra crossing counts as pavement.</summary>
    public const int Road = 3;
}

namespace App.Vehicles;

/// <summary>A mesh that takes dents.</summary>
public sealed class ImpactDeformable : Component, IRepairable
{
    public event Action<ImpactDeformable>? OnDeform;

    /// <summary>Touches no longer dent it; calls still do.</summary>
    public bool IsDisabled { get; set; }

    public float StructuralDamage => 0; // open
    public float AverageStructuralDamage => 0; // open

    /// <summary>Both in the world; the force's length is the strength of the blow.</summary>
    public void Deform(Vector3 point, Vector3 force) => OnDeform?.Invoke(this); // open
    public void Repair(float percentual, Vector3? point = null, float? radius = null) { } // open
    public void Repair() => Repair(1);
}

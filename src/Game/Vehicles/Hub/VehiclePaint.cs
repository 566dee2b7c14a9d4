namespace App.Vehicles;

/// <summary>Gives every new vehicle one of its paints.</summary>
public sealed class VehiclePaint : Component
{
    public Material[] paints = [];

    /// <summary>Their first material is the paint.</summary>
    public Renderer[] painted = [];

    protected override void OnCreated()
    {
        if (paints.Length > 0)
            Paint(Chance.Of(paints));
    }

    public void Paint(Material paint)
    {
        foreach (var renderer in painted)
            renderer.materials = [paint, .. renderer.materials[1..]];
    }
}

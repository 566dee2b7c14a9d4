namespace App.Vehicles;

/// <summary>Prepares the parts of a vehicle that take dents, and spares devices that run out of memory.</summary>
public sealed class DeformationController : Component
{
    public float hardness = 0.6f;

    /// <summary>Parts of the cabin: they take dents and stay.</summary>
    public SceneObject[] mainCabs = [];

    /// <summary>Loose panels: they take dents and fall off.</summary>
    public SceneObject[] parts = [];

    readonly List<ImpactDeformable> impactDeformables = new(16);

    public bool AreComponentsApplied { get; private set; }

    protected override void OnCreated()
    {
        ApplyComponents();
        // A vehicle may be the first in a scene that listens.
        ServiceLocator.Begin();
        ServiceLocator.SubscribeMessage(MessageID.Game.LowMemoryWarning, this, StopDenting);
    }

    public List<ImpactDeformable> GetDeformables()
    {
        if (impactDeformables.Count == 0)
            FindAllBelow(impactDeformables, includeInactive: true);
        return impactDeformables;
    }

    void StopDenting()
    {
        foreach (var part in GetDeformables())
            part.IsDisabled = true;
    }

    void ApplyComponents()
    {
        if (AreComponentsApplied)
            return;
        foreach (var part in mainCabs.Concat(parts))
        {
            (part.Tag, part.Layer) = (Tags.VehicleCollider, Layers.Impact);
            if (!part.Find<ImpactDeformable>().Exists())
            {
                var added = part.Add<ImpactDeformable>();
                (added.OverrideMaster, added.Hardness) = (true, hardness);
            }
        }
        foreach (var part in parts)
            part.AddUniqueComponent<DropOff>();
        AreComponentsApplied = true;
    }
}

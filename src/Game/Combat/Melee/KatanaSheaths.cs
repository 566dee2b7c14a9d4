namespace App.Weapons;

/// <summary>A hero's own katanas lie on his back until he fights with them.</summary>
public sealed class KatanaSheaths : Component
{
    /// <summary>By how many degrees he raises the blades in his hands: in a guard, and where his arms hang down.</summary>
    const float Raised = 20, RaisedMost = 75;

    /// <summary>In his hands.</summary>
    public MeshRenderer[] blades = [];

    /// <summary>The same ones on his back.</summary>
    public SceneObject hilts = null!;

    AdvancedFightController fight = null!;

    protected override void OnCreated() => fight = this.GetComponentSafe<AdvancedFightController>()!;

    protected override void OnLateFrame()
    {
        var isDrawn = fight.Running() && blades[0].Object.ActiveInHierarchy;
        hilts.Active = !isDrawn;
        foreach (var blade in blades)
        {
            blade.Enabled = isDrawn;
            if (isDrawn)
                Raise(blade.Transform);
        }
    }

    /// <summary>No tip touches the ground.</summary>
    static void Raise(Transform blade)
    {
        var hanging = Maths.InverseLerp(-0.3f, -0.9f, blade.Parent!.Forward.Y);
        blade.LocalEulerAngles = new(-Maths.Lerp(Raised, RaisedMost, hanging), 0, 0);
    }
}

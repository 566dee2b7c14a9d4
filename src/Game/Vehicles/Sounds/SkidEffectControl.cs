namespace App.Vehicles;

/// <summary>Smoke, marks and noise of tyres on cars of the city that brake hard.</summary>
public sealed class SkidEffectControl : Component
{
    public bool EffectEnabled { get; set; } // open
    public bool EffectForced { get; set; } // open
}

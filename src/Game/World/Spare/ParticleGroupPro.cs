namespace App.Showpieces;

/// <summary>Lets each system of its group throw out one more particle.</summary>
public sealed class ParticleGroupPro : Component
{
    protected override void OnEnabled() => Find<ParticlesGroup>().OrNull()?.Emit(1);
}

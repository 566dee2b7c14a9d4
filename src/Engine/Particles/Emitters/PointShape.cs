namespace Engine.Particles.Emitters;

/// <summary>From one point to all sides.</summary>
public sealed class PointShape : EmitterShape
{
    protected override (Vector3 Position, Vector3 Direction) Pick(ref Luck luck) => (Vector3.Zero, luck.OnSphere());
}

namespace Engine.Particles.Emitters;

/// <summary>Where particles are born around their object, and which way they set out.</summary>
public abstract class EmitterShape
{
    /// <summary>In the emitter's own space; the direction has length 1.</summary>
    protected abstract (Vector3 Position, Vector3 Direction) Pick(ref Luck luck);

    internal virtual (Vector3 Position, Vector3 Direction) PickInWorld(Transform emitter, ref Luck luck)
    {
        var (position, direction) = Pick(ref luck);
        return (emitter.TransformPoint(position), emitter.TransformDirection(direction));
    }
}

namespace App.Effects;

/// <summary>
/// An effect from the pool that is laid over a thing: fire, acid, electricity. It ends by itself or when it is told; then its
/// last flames rise and somebody else may have it.
/// </summary>
public sealed class LaidEffect
{
    /// <summary>Seconds that the last flames and smoke need.</summary>
    const float Fading = 2;

    Poolable? poolable;
    int lease;
    PSMeshRendererUpdater? meshEffect;
    ParticlesGroup? particles;

    public bool IsOn => poolable.Exists() && !poolable.IsPooled && poolable.Lease == lease;

    /// <param name="template">Carries a <see cref="PSMeshRendererUpdater"/> and a <see cref="ParticlesGroup"/>.</param>
    public void Begin(SceneObject template, SceneObject target, float seconds)
    {
        End();
        var pooler = ServiceLocator.Get<SmartPooler>(showError: true);
        if (!pooler.Exists())
            return;
        var effect = pooler.Pop(template, target.Transform.Position, Quaternion.Identity, out poolable);
        lease = poolable.Lease;
        (meshEffect, particles) = (effect.FindBelow<PSMeshRendererUpdater>(true), effect.FindBelow<ParticlesGroup>(true));
        Last(seconds);
        if (meshEffect.Exists())
            meshEffect.Object.Active = meshEffect.Enabled = true;
        Cover(target);
        particles.OrNull()?.Play();
    }

    /// <summary>Moves it to another surface.</summary>
    public void Cover(SceneObject target)
    {
        if (!IsOn || !meshEffect.Exists())
            return;
        meshEffect.Clear();
        meshEffect.UpdateMeshEffect(target);
    }

    /// <summary>So many seconds from now.</summary>
    public void Last(float seconds)
    {
        if (IsOn)
            poolable!.UpdatePushTime(seconds + Fading);
    }

    public void End()
    {
        if (IsOn)
        {
            poolable!.UpdatePushTime(Fading);
            particles.OrNull()?.Stop();
            meshEffect.OrNull()?.Clear();
        }
        (poolable, meshEffect, particles) = (null, null, null);
    }
}

using App.Particles;

namespace Content.Gallery;

/// <summary>Lays an effect over somebody for as long as both are shown.</summary>
sealed class Wearing : Component
{
    public SceneObject person = null!, effect = null!;

    /// <summary>In the next frame, when all of him is awake.</summary>
    protected override void OnEnabled() => Invoke(PutOn, 0);

    protected override void OnDisabled() => effect.Find<PSMeshRendererUpdater>().OrNull()?.Clear();

    void PutOn()
    {
        effect.Find<PSMeshRendererUpdater>()!.UpdateMeshEffect(person);
        effect.Find<ParticlesGroup>()!.Play();
    }
}

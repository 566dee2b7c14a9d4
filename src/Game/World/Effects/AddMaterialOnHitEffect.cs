namespace App.Effects;

/// <summary>Lays a material over the renderer that it hangs under, for as long as it lasts: frost, stone, glow.</summary>
public sealed class AddMaterialOnHitEffect : GameplayEffect
{
    const int NoQueue = -1;

    public PrefabSettings? EffectSettings;
    public Material? Material;

    Renderer? parentRenderer;
    Material? instanceMat;
    MaterialFader[] faders = [];

    /// <summary>Place in the order of drawing; -1 for the material's own.</summary>
    public int MaterialQueue { get; set; } = NoQueue;

    public int DefaultMaterialQueue => instanceMat?.queue ?? NoQueue;

    public void UpdateMaterial(RayHit hit) => UpdateMaterial(hit.Collider.Transform);

    public void UpdateMaterial(Transform? target)
    {
        if (!target.Exists())
            return;
        ResetTimer();
        TakeOff();
        parentRenderer = Object.Parent.OrNull()?.Find<Renderer>();
        if (!parentRenderer.Exists() || Material is null)
            return;
        instanceMat ??= Material.Copy();
        if (MaterialQueue != NoQueue)
            instanceMat.queue = MaterialQueue;
        foreach (var fader in faders)
            fader.Begin(instanceMat, EffectSettings);
        parentRenderer.AddOverlay(instanceMat);
    }

    protected override void OnInitialize() => faders = [.. FindAll<MaterialFader>()];

    protected override void OnActivate() => SetVisible(true);

    protected override void OnUpdate()
    {
        if (EffectSettings.Exists() && EffectSettings.IsVisible)
            ResetTimer();
    }

    protected override void OnDeActivate()
    {
        SetVisible(false);
        TakeOff();
    }

    void SetVisible(bool isVisible)
    {
        if (EffectSettings.Exists())
            EffectSettings.IsVisible = isVisible;
    }

    /// <summary>Only its own material: others may lie on the same surface.</summary>
    void TakeOff()
    {
        if (parentRenderer.Exists() && instanceMat is not null)
            parentRenderer.RemoveOverlay(instanceMat);
        parentRenderer = null;
    }
}

namespace App.Effects;

/// <summary>Lays a material over the renderer that it hangs under, for as long as it lasts: frost, stone, glow.</summary>
public sealed class AddMaterialOnHitEffect : GameplayEffect
{
    const int NoQueue = -1;

    /// <summary>Turns the texture towards whoever looks along the beam.</summary>
    static readonly Quaternion facing = Maths.Euler(180, 180);

    public PrefabSettings? EffectSettings;
    public Material? Material;

    /// <summary>Covers only a spot around the point that was hit.</summary>
    public bool UsePointMatrixTransform;

    /// <summary>Half the width, height and depth of that spot, in metres on a thing of usual size.</summary>
    public Vector3 TransformScale = Vector3.One;

    Renderer? parentRenderer;
    Material? instanceMat;
    MaterialFader[] faders = [];
    UvTextureAnimator? uvTextureAnimator;

    /// <summary>Place in the order of drawing; -1 for the material's own.</summary>
    public int MaterialQueue { get; set; } = NoQueue;

    public int DefaultMaterialQueue => instanceMat?.queue ?? NoQueue;

    public void UpdateMaterial(Transform? target) => UpdateMaterial(target, point: Vector3.Zero);

    public void UpdateMaterial(RayHit hit) => UpdateMaterial(hit.Collider.Transform, hit.Point);

    /// <param name="point">In the world; zero for none.</param>
    public void UpdateMaterial(Transform? target, Vector3 point)
    {
        if (!target.Exists())
            return;
        ResetTimer();
        TakeOff();
        parentRenderer = Object.Parent.OrNull()?.Find<Renderer>();
        if (!parentRenderer.Exists() || Material is null)
            return;
        instanceMat ??= Material.Copy();
        MoveSpot(point);
        if (MaterialQueue != NoQueue)
            instanceMat.queue = MaterialQueue;
        foreach (var fader in faders)
            fader.Begin(instanceMat, EffectSettings);
        uvTextureAnimator.OrNull()?.Begin(instanceMat);
        parentRenderer.AddOverlay(instanceMat);
    }

    /// <summary>The beam wanders over the same thing.</summary>
    public void MoveSpot(Vector3 point)
    {
        if (!UsePointMatrixTransform || point == Vector3.Zero || !parentRenderer.Exists())
            return;
        var place = parentRenderer.Transform.InverseTransformPoint(point);
        Matrix4x4.Invert(Matrix4x4.CreateScale(TransformScale) * Matrix4x4.CreateFromQuaternion(facing)
            * Matrix4x4.CreateTranslation(place), out var toSpot);
        instanceMat!.spot = toSpot;
    }

    protected override void OnInitialize()
    {
        faders = [.. FindAll<MaterialFader>()];
        uvTextureAnimator = Find<UvTextureAnimator>();
    }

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

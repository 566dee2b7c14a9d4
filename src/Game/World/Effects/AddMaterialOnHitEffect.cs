namespace App.Effects;

/// <summary>Lays a material over the renderer that it hangs under, for as long as it lasts: frost, stone, glow.</summary>
public sealed class AddMaterialOnHitEffect : GameplayEffect
{
    public PrefabSettings? EffectSettings;
    public Material? Material;
    public bool UsePointMatrixTransform;
    public Vector3 TransformScale = Vector3.One;

    /// <summary>Place in the order of drawing; -1 for the material's own.</summary>
    public int MaterialQueue { get; set; } = -1;

    public int DefaultMaterialQueue => -1; // open

    public void UpdateMaterial(Transform? target) { } // open

    public void UpdateMaterial(RayHit hit) => UpdateMaterial(hit.Collider.Transform); // open
}

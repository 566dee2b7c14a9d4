namespace Content.Effects;

/// <summary>Surfaces that are laid over a thing while something happens to it.</summary>
static class Overlays
{
    /// <summary>Pages of the boiling picture, each way.</summary>
    const int Pages = 4;

    [Template("Effects/Freeze")]
    static SceneObject Freeze() => Overlay("Frost", new()
    {
        Material = new()
        {
            Name = "Frost", color = Palette.Haze.Lighter(0.45f) with { A = 0.72f }, gloss = 0.8f, blend = BlendMode.Transparent,
        },
    });

    /// <summary>Where a beam burns: a spot that boils.</summary>
    [Template("Effects/Scorch")]
    static SceneObject Scorch()
    {
        var scorch = Overlay("Scorch", new() { Material = Boiling(), UsePointMatrixTransform = true, TransformScale = new(0.8f) });
        scorch.Components.Add(new UvTextureAnimator { columns = Pages, rows = Pages });
        return scorch;
    }

    static SceneObject Overlay(string name, AddMaterialOnHitEffect effect)
    {
        var settings = new PrefabSettings();
        (effect.EffectSettings, effect.deactivationTime) = (settings, 1);
        return new(name) { Components = { settings, new MaterialFader(), effect } };
    }

    static Material Boiling()
    {
        var boiling = EffectPictures.Boiling(Pages).Copy();
        (boiling.Name, boiling.color, boiling.blend) = ("Scorch", Palette.Orange.Lighter(0.15f), BlendMode.Additive);
        return boiling;
    }
}

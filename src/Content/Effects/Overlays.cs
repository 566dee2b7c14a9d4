namespace Content.Effects;

/// <summary>Surfaces that are laid over a thing while something happens to it.</summary>
static class Overlays
{
    [Template("Effects/Freeze")]
    static SceneObject Freeze() => Overlay("Frost", new()
    {
        Name = "Frost", color = Palette.Haze.Lighter(0.45f) with { A = 0.72f }, gloss = 0.8f, blend = BlendMode.Transparent,
    });

    /// <summary>Where a beam burns.</summary>
    [Template("Effects/Scorch")]
    static SceneObject Scorch() => Overlay("Scorch", new()
    {
        Name = "Scorch", color = Palette.Orange with { A = 0.5f }, glow = 1, blend = BlendMode.Additive,
    });

    static SceneObject Overlay(string name, Material material)
    {
        var settings = new PrefabSettings();
        return new(name)
        {
            Components =
            {
                settings, new MaterialFader(),
                new AddMaterialOnHitEffect { EffectSettings = settings, Material = material, deactivationTime = 1 },
            },
        };
    }
}

/*
 * Moves the alpha of the material given to Begin a little each frame, up while the settings say
 * IsVisible or are missing, otherwise down to 0.
 */
namespace App.Effects;

/// <summary>Lets an overlay come and go softly.</summary>
public sealed class MaterialFader : Component
{
    /// <summary>Seconds.</summary>
    public float fadeIn = 0.3f, fadeOut = 0.6f;

    Material? faded;
    PrefabSettings? settings;
    Color full;

    public void Begin(Material material, PrefabSettings? settings)
    {
        // The same material may come back half faded, so its full colour is read only when the
        // material is a different one.
        if (faded != material)
            full = material.color;
        (faded, this.settings) = (material, settings);
        material.color = full with { A = 0 };
    }

    protected override void OnFrame()
    {
        if (faded is null)
            return;
        var isComing = !settings.Exists() || settings.IsVisible;
        var (goal, seconds) = isComing ? (full.A, fadeIn) : (0, fadeOut);
        faded.color = full with { A = Maths.MoveTowards(faded.color.A, goal, full.A * Time.Delta / MathF.Max(seconds, 0.01f)) };
    }
}

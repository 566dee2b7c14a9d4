/*
 * Keeps the colours of the house and two shared materials, and wraps meshes in static renderers
 * that use them, so a change to Gold or Polish shows on each piece made here.
 */
namespace Content.Places.Casino;

/// <summary>The colours and surfaces of the house.</summary>
static class Decor
{
    public static readonly Color Wine = Palette.Red.Darker(0.5f), Plum = Palette.Violet.Darker(0.55f),
        Night = Palette.Blue.Darker(0.68f), Ivory = Palette.Plaster.Lighter(0.25f), Felt = Palette.Green.Darker(0.42f),
        Walnut = Palette.DarkWood.Darker(0.25f);

    public static readonly Material Gold = new() { Name = "Gilding", color = Palette.Gold, gloss = 0.55f };
    /// <summary>
    /// Sets no colour, unlike Gold; the shade has to come from the mesh, tinted beforehand.
    /// </summary>
    public static readonly Material Polish = new() { Name = "Polish", gloss = 0.35f };

    /// <summary>Trimmings, too slender for a shadow of their own.</summary>
    public static MeshRenderer Gilded(Mesh mesh) => new() { mesh = mesh, material = Gold, isStatic = true, castsShadow = false };

    public static MeshRenderer Polished(Mesh mesh, bool castsShadow = true) =>
        new() { mesh = mesh, material = Polish, isStatic = true, castsShadow = castsShadow };
}

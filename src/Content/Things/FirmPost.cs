using static Content.Things.Crafting;

namespace Content.Things;

/// <summary>
/// Lamps and trees fall before a vehicle; thin things that carry something heavy stop it. So that its driver knows beforehand, those stand
/// on pale concrete, and along his ways that has a yellow band.
/// </summary>
static class FirmPost
{
    /// <summary>In metres.</summary>
    public const float Width = 0.5f;

    /// <summary>It is slimmer than it looks: whoever nearly gets past does.</summary>
    const float Girth = 0.4f;

    public static Color Concrete { get; } = Palette.Concrete.Lighter(0.15f);

    /// <summary>Without a band, for the pillars of fine houses. As high as a bonnet.</summary>
    public static Mesh Foot(float width = Width) => Box(Concrete, width, 0.8f, width).Vanishing();

    /// <param name="height">The least that one sees of it below something thinner, or more.</param>
    public static Mesh Look(float height = 1.6f) => Shapes.Combine(
        Box(Concrete, Width, height, Width), Box(Palette.Yellow, Width + 0.04f, 0.5f, Width + 0.04f, 0, 0.95f)).Vanishing();

    public static BoxCollider Solid(float height, float x = 0) =>
        new() { center = new(x, height / 2, 0), size = new(Girth, height, Girth) };
}

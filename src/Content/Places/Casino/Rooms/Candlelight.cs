namespace Content.Places.Casino.Rooms;

/// <summary>
/// Warm light that falls from the whole ceiling. The roof throws no shadow, so what stands below keeps soft ones at its feet.
/// </summary>
static class Candlelight
{
    public static SceneObject Build() => new("Air")
    {
        Components =
        {
            new ContactShadows(),
            new Sky
            {
                zenith = Palette.Orange.Darker(0.72f), horizon = Palette.Gold.Darker(0.35f), shade = Color.Hex(0xFFE3C2),
                ground = Color.Hex(0xC08A72), ambient = 0.95f, haze = 0.0001f, clouds = 0,
            },
        },
        Children =
        {
            new SceneObject("Ceiling light")
            {
                Transform = { LocalEulerAngles = new(74, 24, 0) },
                Components = { new Light { isSun = true, color = Color.Hex(0xFFE0B0), intensity = 0.5f } },
            },
        },
    };
}

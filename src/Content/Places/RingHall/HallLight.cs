using static Content.Things.Lights;
using static Content.Things.Placing;

namespace Content.Places.RingHall;

/// <summary>
/// Dim and cool all around, bright and warm over the ring. The one light that throws shadows shines straight down through a gap
/// in a blind above the roof, so that it only falls into the cage.
/// </summary>
static class HallLight
{
    const float PoolReach = HallPlan.RingReach + 1.1f;

    public static SceneObject Build() => new SceneObject("Light")
    {
        Components =
        {
            new Sky
            {
                zenith = Palette.Ink, horizon = Palette.Slate.Darker(0.25f),
                shade = Color.Hex(0xA9BAD6), ground = Color.Hex(0xBFA994), ambient = 1.15f, haze = 0.006f, clouds = 0,
            },
        },
        Children =
        {
            new SceneObject("Spotlight")
            {
                Transform = { LocalEulerAngles = new(87, 0, 0) },
                Components = { new Light { isSun = true, color = Palette.Sunlight, intensity = 0.85f } },
            },
            new SceneObject("Blind")
            {
                Transform = { LocalPosition = new(0, HallPlan.Roof + 1, -0.6f) },
                Components = { new MeshRenderer { mesh = Blind() } },
            },
            Lamp("Ring glow", Palette.LampLight.color, range: 25, intensity: 0.55f).At(0, 7, 0),
            Lamp("Left corner", Palette.Blue, range: 8, intensity: 1.5f).At(-8.2f, 2.6f, 0),
            Lamp("Right corner", Palette.Red, range: 8, intensity: 1.5f).At(8.2f, 2.6f, 0),
            Lamp("Entrance", Palette.Orange.Lighter(0.4f), range: 9, intensity: 0.9f).At(0, 3.2f, -15.5f),
            Lamp("Training", Palette.LampLight.color, range: 8.5f, intensity: 1).At(8.5f, 3.6f, -12),
            Lamp("Betting", Palette.LampLight.color, range: 8.5f, intensity: 1).At(-8.5f, 3.6f, -12),
            Lamp("Board", Palette.LampLight.color, range: 13, intensity: 0.9f).At(0, 7.5f, 12),
        },
    }.InPlace();

    /// <summary>Looks up, so that nobody in the hall can see it.</summary>
    static Mesh Blind()
    {
        const float Far = 60;
        var builder = new MeshBuilder();
        for (var side = 0; side < 8; side++)
        {
            var (from, to) = (Corner(side), Corner(side + 1));
            builder.Quad(from * PoolReach, from * Far, to * Far, to * PoolReach);
        }
        return builder.Build("Blind");
    }

    static Vector3 Corner(int number)
    {
        var (sin, cos) = MathF.SinCos((number + 0.5f) * MathF.Tau / 8);
        return new Vector3(sin, 0, cos) / MathF.Cos(MathF.PI / 8);
    }
}

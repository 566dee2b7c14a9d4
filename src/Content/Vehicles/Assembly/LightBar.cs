/*
 * Builds a roof bar from a mesh that stays visible and a child named Siren that starts inactive.
 * Lights, shining lamps, controller and sound all sit on or under that child, so activating it
 * switches everything on together and deactivating it leaves only the dark bar.
 */
using Content.Vehicles.Bodywork;
using static Content.Things.Placing;

namespace Content.Vehicles.Assembly;

/// <summary>Red and blue on the roof. Switched on, it shines, turns and wails.</summary>
static class LightBar
{
    /// <param name="depth">In parts of the common one.</param>
    public static SceneObject Build(float width, Vector3 at, float depth = 1)
    {
        // Each lamp is centred a quarter of the width from the middle: on a bar of 1.2 m, at -0.3
        // and 0.3.
        var (red, blue) = (Lamp(Palette.Red, -width / 4, width, depth), Lamp(Palette.Blue, width / 4, width, depth));
        var siren = new SceneObject("Siren")
        {
            Active = false,
            Components =
            {
                new SireneController { light1 = red.Find<Light>(), light2 = blue.Find<Light>(), speed = 4, maxLightIntensity = 1.4f }
            },
            Children = { red, blue },
        };
        // Needs no call to start: it plays when the siren's object becomes active, and loops from
        // then on.
        var voice = SingleSounds.Source("Siren", 120, loop: true);
        (voice.playOnEnable, voice.volume, voice.minDistance, voice.maxDistance) = (true, 0.7f, 25, 300);
        siren.Components.Add(voice);
        return new SceneObject("Light bar")
        {
            Components =
            {
                new MeshRenderer
                {
                    mesh = Shapes.Combine(
                        Shapes.Block(width, 0.05f, 0.26f * depth, 0.02f).Tinted(Palette.Ink),
                        Shapes.Block(width * 0.46f, 0.1f, 0.24f * depth, 0.03f).Moved(-width / 4, 0.07f, 0)
                            .Tinted(Palette.Red.Darker(0.2f)),
                        Shapes.Block(width * 0.46f, 0.1f, 0.24f * depth, 0.03f).Moved(width / 4, 0.07f, 0)
                            .Tinted(Palette.Blue.Darker(0.2f))),
                    material = Paintwork.Trim,
                },
            },
            Children = { siren },
        }.At(at);
    }

    /// <summary>
    /// A little larger than the dark glass at the same place (0.47 of the width against 0.46, 0.105
    /// high against 0.1), so that it covers that glass when it shines instead of flickering within
    /// it.
    /// </summary>
    static SceneObject Lamp(Color color, float x, float width, float depth) => new SceneObject("Lamp")
    {
        Components =
        {
            new Light { color = color, range = 11 },
            new MeshRenderer
            {
                mesh = Shapes.Block(width * 0.47f, 0.105f, 0.25f * depth, 0.03f).Tinted(color.Lighter(0.25f)), material = Paintwork.Shine,
                castsShadow = false,
            },
        },
    }.At(x, 0.07f, 0);
}

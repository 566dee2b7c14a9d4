/*
 * Builds a one-off confetti burst that shoots up in a cone: 70 pieces at once and 40 more 0.12
 * seconds later, 110 in all.
 */
using Engine.Particles.Emitters;

namespace Content.Effects;

static class Celebrations
{
    [Template("Effects/Confetti")]
    static SceneObject Confetti() => new("Confetti")
    {
        Components =
        {
            new ParticleSystem
            {
                // Drag soon eats the throw, weak gravity lets the paper sink, and the last size of
                // 0 shrinks pieces away before they vanish.
                material = ParticleMaterials.Paper,
                loop = false, duration = 0.3f, rate = 0, bursts = [new(70), new(40, Time: 0.12f)],
                shape = new ConeShape { radius = 0.1f, angle = 38, axis = Vector3.UnitY },
                startLife = (2.2f, 3.6f), startSpeed = (5, 10), startSize = (0.06f, 0.1f),
                startTurn = (0, 360), spin = (-500, 500),
                startColors = [Palette.Red, Palette.Orange, Palette.Yellow, Palette.Green, Palette.Blue, Palette.Violet],
                gravity = 0.3f, drag = 1.8f, turbulence = 3,
                sizeOverLife = [1, 1, 1, 1, 0],
            },
        },
    };
}

/*
 * Gives a hero lines of air that rush past him. Winded hangs a copy of the WindLines template one
 * metre above his origin and hands the same copy to a SpeedParticlesManager. The template is
 * inactive, so the lines stay hidden until other code activates them.
 */
using Engine.Particles.Emitters;

namespace Content.Effects;

static class Winds
{
    /// <summary>Shows a hero how fast he is.</summary>
    public static SceneObject Winded(this SceneObject hero)
    {
        // A copy, so that each hero has lines of his own and the loaded template stays as it is.
        var air = Resources.Load<SceneObject>("Effects/WindLines")!.Copy();
        return hero.With(new SceneObject("Wind") { Transform = { LocalPosition = new(0, 1, 0) }, Children = { air } })
            .With(new SpeedParticlesManager { partiklyAir = air });
    }

    /// <summary>Lines of air that come towards whoever moves along the object's forward axis.</summary>
    [Template("Effects/WindLines")]
    static SceneObject WindLines() => new("Wind lines")
    {
        Active = false,
        Components =
        {
            new ParticleSystem
            {
                // In local space the lines keep up with the hero. They start 6 metres ahead and
                // fly back at least 24 × 0.25 = 6 metres, so even the shortest-lived reaches him.
                material = ParticleMaterials.Soft, rate = 90, worldSpace = false,
                shape = new ConeShape { radius = 3, angle = 0, axis = -Vector3.UnitZ },
                startLife = (0.25f, 0.4f), startSpeed = (24, 36), startSize = (0.05f, 0.11f),
                startColors = [Color.White with { A = 0.85f }, Palette.Haze.Lighter(0.4f) with { A = 0.75f }], streak = 0.08f,
                colorOverLife = [Color.White with { A = 0 }, Color.White, Color.White with { A = 0 }],
            },
        },
        Transform = { LocalPosition = new(0, 0, 6) },
    };
}

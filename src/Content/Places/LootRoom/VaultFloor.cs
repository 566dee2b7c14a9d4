using Engine.Particles.Emitters;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Places.LootRoom;

/// <summary>Dark glass with golden lines, and the dust that hangs above it.</summary>
static class VaultFloor
{
    static readonly Material glass = new()
    {
        Name = "Dark glass", color = Color.Lerp(Palette.Ink, Palette.Violet, 0.25f).Darker(0.4f) with { A = 0.74f }, gloss = 0.4f,
        blend = BlendMode.Transparent,
    };

    public static SceneObject Build() => new("Floor")
    {
        Children =
        {
            new SceneObject("Glass")
            {
                Components =
                {
                    new MeshRenderer { mesh = Shapes.Plane(Vault.HalfWidth * 2, Vault.To - Vault.From, 16), material = glass, castsShadow = false },
                },
            }.At(0, 0, (Vault.To + Vault.From) / 2),
            new SceneObject("Lines")
            {
                Components = { new MeshRenderer { mesh = Lines(), material = Vault.Metal, isStatic = true, castsShadow = false } },
            },
            Dust().At(0, 2.6f, 1),
        },
    };

    static Mesh Lines()
    {
        const float Length = Vault.To - Vault.From, Middle = (Vault.To + Vault.From) / 2;
        return Shapes.Combine(
            Shapes.Plane(0.06f, Length).Moved(-4.6f, 0.01f, Middle), Shapes.Plane(0.06f, Length).Moved(4.6f, 0.01f, Middle),
            Shapes.Plane(0.03f, Length).Moved(-4.4f, 0.01f, Middle), Shapes.Plane(0.03f, Length).Moved(4.4f, 0.01f, Middle))
            .Tinted(Palette.Gold);
    }

    static SceneObject Dust() => new("Dust")
    {
        Components =
        {
            new ParticleSystem
            {
                material = ParticleMaterials.Spark, shape = new BoxShape { size = new(11, 4.6f, 13), axis = Vector3.UnitY },
                rate = 22, startLife = (7, 12), startSpeed = (0.01f, 0.06f), startSize = (0.02f, 0.05f), turbulence = 0.05f, drag = 0.3f,
                startColors = [Palette.Gold with { A = 0.7f }, Palette.Chalk with { A = 0.5f }, Palette.Rose with { A = 0.5f }],
                colorOverLife = [Color.White with { A = 0 }, Color.White, Color.White with { A = 0.6f }, Color.White with { A = 0 }],
            },
        },
    };
}

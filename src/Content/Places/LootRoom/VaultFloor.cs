/*
 * Builds the floor of the vault: a see-through plane, four thin strips just above it and a cloud
 * of slow sparks. Build hangs all three under one object and takes width, length and middle from
 * Vault, so the floor follows when those change. Line gives a mesh that is already moved to its
 * place, which lets Build combine the four strips into one piece.
 */
using Engine.Particles.Emitters;
using static Content.Places.LootRoom.Vault;
using static Content.Things.Placing;

namespace Content.Places.LootRoom;

/// <summary>Dark glass with golden lines, and the dust that hangs above it.</summary>
static class VaultFloor
{
    /// <summary>What lies below shows through: see <see cref="Reflection"/>.</summary>
    static readonly Material glass = new()
    {
        Name = "Dark glass", color = Color.Lerp(Palette.Ink, Palette.Violet, 0.25f).Darker(0.4f) with { A = 0.74f },
        gloss = 0.4f, blend = BlendMode.Transparent,
    };

    public static SceneObject Build() => new("Floor")
    {
        Children =
        {
            Piece("Glass", Shapes.Plane(HalfWidth * 2, Length, 16), glass).At(0, 0, Middle),
            Piece("Lines", Shapes.Combine(Line(-4.6f, 0.06f), Line(-4.4f, 0.03f), Line(4.4f, 0.03f), Line(4.6f, 0.06f)), Metal),
            Dust().At(0, 2.6f, 1),
        },
    };

    static Mesh Line(float x, float width) => Shapes.Plane(width, Length).Moved(x, 0.03f, Middle).Tinted(Palette.Gold);

    static SceneObject Dust() => new("Dust")
    {
        Components =
        {
            new ParticleSystem
            {
                // With 22 new sparks a second that live 7 to 12 seconds each, some 150 to 260 hang
                // in the air at once.
                material = ParticleMaterials.Spark, shape = new BoxShape { size = new(11, 4.6f, 13), axis = Vector3.UnitY },
                rate = 22, startLife = (7, 12), startSpeed = (0.01f, 0.06f), startSize = (0.02f, 0.05f),
                turbulence = 0.05f, drag = 0.3f,
                startColors = [Palette.Gold with { A = 0.7f }, Palette.Chalk with { A = 0.5f }, Palette.Rose with { A = 0.5f }],
                colorOverLife = [Color.White with { A = 0 }, Color.White, Color.White, Color.White with { A = 0 }],
            },
        },
    };
}

using static Content.Things.Crafting;

namespace Content.Weapons;

/// <summary>What is seen through the scopes of guns. They hang on the hero's eye, out of sight until he looks through one.</summary>
static class Scopes
{
    /// <summary>Metres before the eye.</summary>
    const float Distance = 0.5f;

    /// <summary>How far above the middle of the picture the hero aims, as a part of half its height.</summary>
    const float AimHeight = 1 / 12f;

    public static SceneObject Build() => new("Scopes")
    {
        Components = { new FpsWeaponManager() },
        Children = { Scope(GunType.Carbine, 14), Scope(GunType.Cq16, 24), Scope(GunType.Rpg, 32) },
    };

    static SceneObject Scope(GunType gun, float fieldOfView)
    {
        var half = Distance * MathF.Tan(fieldOfView / 2 * Maths.DegreesToRadians);
        return new($"{gun} scope")
        {
            Transform = { LocalPosition = new(0, half * AimHeight, Distance), LocalScale = new(half, half, 1) },
            Components = { new FpsWeapon { type = gun, fieldOfView = fieldOfView } },
            Children = { new SceneObject("Tube") { Components = { new MeshRenderer { mesh = View(), castsShadow = false } } } },
        };
    }

    /// <summary>A tube around what is seen, with thin lines that leave the middle free. One unit is half the picture's height.</summary>
    static Mesh View()
    {
        const float Inner = 0.84f, Gap = 0.06f, Thin = 0.007f, Thick = 0.028f;
        var line = Shapes.Combine(
            Box(Palette.Ink, Thin, 0.4f, 0.001f, y: Gap + 0.2f),
            Box(Palette.Ink, Thick, Inner - 0.4f, 0.001f, y: (Inner + 0.4f) / 2 + Gap));
        return Shapes.Combine(
            Shapes.Pipe(5, Inner, 0.01f, 64).Turned(pitch: 90).Tinted(Palette.Ink.Darker(0.7f)),
            line, line.Turned(roll: 90), line.Turned(roll: 180), line.Turned(roll: 270),
            Box(Palette.Red, 0.014f, 0.014f, 0.001f));
    }
}

using Content.Painting;

namespace Content.Shops;

/// <summary>Hang beside the weapons of the shop and say what each does to people, and how far.</summary>
static class WeaponCards
{
    const int PixelsWide = 320, PixelsHigh = 96;
    const float Width = 0.4f, Height = Width * PixelsHigh / PixelsWide;

    /// <summary>Its lower edge in the middle of its place.</summary>
    public static SceneObject Of(IWeapon weapon)
    {
        var (harm, range) = (HarmOf(weapon), $"Range {weapon.Range:0.#} m");
        var card = Texture.Painted(PixelsWide, PixelsHigh, canvas =>
        {
            using var brush = new Brush(canvas, 0, 0, PixelsWide, PixelsHigh, new((float)PixelsWide / PixelsHigh, 1));
            brush.Fill(Palette.Ink).Text(harm, brush.Size.X / 2, 0.58f, 0.24f, Palette.Yellow)
                .Text(range, brush.Size.X / 2, 0.18f, 0.24f, Palette.Chalk);
        });
        return new("Card")
        {
            Components =
            {
                new MeshRenderer
                {
                    mesh = Swatch.Of(card, 0, 0, PixelsWide, PixelsHigh).Panel(Width, Height), castsShadow = false,
                    material = new() { Name = $"Card of {weapon.GetGunType()}", texture = card, glow = 0.6f },
                },
            },
        };
    }

    static string HarmOf(IWeapon weapon) => weapon switch
    {
        WeaponLauncher gun => $"Damage {gun.Missile!.Find<DamageBase>()!.Damage * gun.NumBullet / gun.FireRate:0}/s",
        Blade blade => $"Damage {blade.damage:0} a cut",
        _ => "Sets on fire",
    };
}

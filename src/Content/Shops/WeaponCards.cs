using Content.Painting;

namespace Content.Shops;

/// <summary>Hang beside the weapons of the shop and say what each does to people, and how far.</summary>
static class WeaponCards
{
    const int PixelsWide = 320, PixelsHigh = 96;
    const float Width = 0.4f, Height = Width * PixelsHigh / PixelsWide;

    public static SceneObject Of(IWeapon weapon) => Card(HarmOf(weapon), $"Range {weapon.Range:0.#} m");

    /// <summary>How far from where it bursts it is felt matters more than how far it flies.</summary>
    /// <param name="thing">It is thrown, or stuck on somebody.</param>
    public static SceneObject OfThrown(SceneObject thing) => thing.TryFind(out MolotovExplosion? fire)
        ? Card($"Damage {fire.damageOverTime / fire.damageInterval:0}/s", $"Fire {fire.explosionRadius:0.#} m")
        : Card($"Damage {thing.Find<Damage>()!.Damage}", $"Blast {thing.Find<Damage>()!.ExplosionRadius:0.#} m");

    /// <summary>Its lower edge in the middle of its place.</summary>
    static SceneObject Card(string harm, string range)
    {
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
                    material = new() { Name = $"Card: {harm}", texture = card, glow = 0.6f },
                },
            },
        };
    }

    static string HarmOf(IWeapon weapon) => weapon switch
    {
        WeaponLauncher gun => $"Damage {gun.Missile!.Find<DamageBase>()!.Damage * gun.NumBullet / SecondsAShot(gun):0}/s",
        Blade blade => $"Damage {blade.damage:0} a cut",
        _ => "Sets on fire",
    };

    /// <summary>On average, with the reloads.</summary>
    static float SecondsAShot(WeaponLauncher gun) => (2 * gun.FireRate * (gun.AmmoMax - 1) + gun.ReloadTime) / gun.AmmoMax;
}

using static Content.Weapons.Models.Parts;

namespace Content.Weapons.Models;

/// <summary>For one hand; the other one steadies it.</summary>
static class SmallGuns
{
    /// <summary>A little larger than life, so that they can be told apart in the hand.</summary>
    const float Size = 1.25f;

    /// <summary>Square and short, with a bright slide.</summary>
    public static GunModel Pistol { get; } = Grown(new(
        Shapes.Combine(
            Part(Black, 0.042f, 0.12f, 0.058f, -0.01f, -0.01f, pitch: 12), Part(Black, 0.04f, 0.03f, 0.19f, 0.062f, 0.075f),
            Part(Silver, 0.044f, 0.042f, 0.235f, 0.092f, 0.075f), Part(Gunmetal, 0.046f, 0.02f, 0.05f, 0.098f, 0.05f),
            Tube(Black, 0.013f, 0.03f, 0.094f, 0.2f), Part(Black, 0.012f, 0.05f, 0.012f, 0.03f, 0.075f),
            Part(Black, 0.01f, 0.014f, 0.012f, 0.118f, 0.18f), Part(Palette.Orange, 0.02f, 0.012f, 0.01f, 0.117f, -0.03f)),
        new(0, 0.094f, 0.23f), new(0.005f, -0.03f, 0.035f), new(0.03f, 0.1f, 0.06f),
        Part(Gunmetal, 0.03f, 0.1f, 0.04f, -0.045f, -0.018f, pitch: 12)));

    /// <summary>Long silver barrel, fat drum, wooden grip.</summary>
    public static GunModel Revolver { get; } = Grown(new(
        Shapes.Combine(
            Part(Stock, 0.042f, 0.13f, 0.05f, -0.01f, -0.02f, pitch: 22), Part(Silver, 0.036f, 0.06f, 0.12f, 0.075f, 0.05f),
            Tube(Silver.Darker(0.08f), 0.034f, 0.07f, 0.08f, 0.07f, sides: 8), Tube(Silver, 0.018f, 0.24f, 0.1f, 0.21f),
            Part(Silver, 0.018f, 0.03f, 0.2f, 0.074f, 0.19f), Part(Silver, 0.012f, 0.036f, 0.02f, 0.112f, -0.004f, pitch: -30),
            Part(Palette.Red, 0.01f, 0.02f, 0.014f, 0.126f, 0.31f), Part(Silver, 0.01f, 0.045f, 0.012f, 0.028f, 0.06f)),
        new(0, 0.1f, 0.35f), new(0.005f, -0.04f, 0.03f), new(0.03f, 0.08f, 0.07f)));

    static GunModel Grown(GunModel gun) =>
        new(gun.Body.Scaled(Size), gun.Muzzle * Size, gun.LeftGrip * Size, gun.Shell * Size, gun.Magazine?.Scaled(Size));
}

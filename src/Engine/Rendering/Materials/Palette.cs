namespace Engine.Rendering;

/// <summary>
/// The colours of the game: a bright city by the sea on a sunny day. Warm light walls, cool streets and shade, full greens; the
/// signal colours are kept for what matters to the player. Take a colour from here and make it <see cref="Color.Lighter"/> or
/// <see cref="Color.Darker"/> before you invent one.
/// </summary>
public static class Palette
{
    // Ground and walls
    public static readonly Color Chalk = Color.Hex(0xF6F2E8);
    public static readonly Color Plaster = Color.Hex(0xEBDDC4);
    public static readonly Color Sand = Color.Hex(0xE4CC9A);
    public static readonly Color Concrete = Color.Hex(0xBFBDB4);
    public static readonly Color Stone = Color.Hex(0x979A98);
    public static readonly Color Asphalt = Color.Hex(0x5C636D);
    public static readonly Color Slate = Color.Hex(0x414B57);
    public static readonly Color Ink = Color.Hex(0x1C2531);

    // House fronts
    public static readonly Color Peach = Color.Hex(0xF4BC94);
    public static readonly Color Butter = Color.Hex(0xF6DC8C);
    public static readonly Color Mint = Color.Hex(0xABDCC6);
    public static readonly Color Haze = Color.Hex(0x9CCBE2);
    public static readonly Color Lilac = Color.Hex(0xBFAEDB);
    public static readonly Color Rose = Color.Hex(0xE8959B);
    public static readonly Color Terracotta = Color.Hex(0xD2714E);
    public static readonly Color Brick = Color.Hex(0xAC5644);

    // Signals: goals, vehicles, signs, clothes
    public static readonly Color Red = Color.Hex(0xE2453C);
    public static readonly Color Orange = Color.Hex(0xF58F2A);
    public static readonly Color Yellow = Color.Hex(0xFBCB33);
    public static readonly Color Green = Color.Hex(0x44B35A);
    public static readonly Color Teal = Color.Hex(0x1FA29A);
    public static readonly Color Blue = Color.Hex(0x2C7FD9);
    public static readonly Color Violet = Color.Hex(0x7E55C4);

    // Nature
    public static readonly Color Grass = Color.Hex(0x7FB455);
    public static readonly Color Leaf = Color.Hex(0x55A046);
    public static readonly Color Pine = Color.Hex(0x2F7352);
    public static readonly Color Bark = Color.Hex(0x7C573B);
    public static readonly Color Soil = Color.Hex(0x94704D);
    public static readonly Color Sea = Color.Hex(0x2AA3C4);

    // Stuff
    public static readonly Color Wood = Color.Hex(0xC58F57);
    public static readonly Color DarkWood = Color.Hex(0x7D5236);
    public static readonly Color Steel = Color.Hex(0xAAB6C0);
    public static readonly Color Iron = Color.Hex(0x5A646E);
    public static readonly Color Gold = Color.Hex(0xEDB84A);
    public static readonly Color Rubber = Color.Hex(0x2B2F36);

    // Skin, from light to dark
    public static readonly Color[] Skins =
        [Color.Hex(0xF3CDAE), Color.Hex(0xE3AE86), Color.Hex(0xC68B62), Color.Hex(0x98633F), Color.Hex(0x68422C)];

    // Air and light
    public static readonly Color Zenith = Color.Hex(0x3E8FDE);
    public static readonly Color Horizon = Color.Hex(0xCFE7F4);
    public static readonly Color Shade = Color.Hex(0xC1D2EE);
    public static readonly Color GroundLight = Color.Hex(0xD0C3B0);
    public static readonly Color Sunlight = Color.Hex(0xFFF1D6);

    // Surfaces that are more than a colour
    public static readonly Material Glass = new() { Name = "Glass", color = Color.Hex(0x6FA3BD), gloss = 1 };
    public static readonly Material ClearGlass = new()
    {
        Name = "Clear glass", color = Color.Hex(0xBFE0EC) with { A = 0.35f }, gloss = 1, blend = BlendMode.Transparent,
    };
    public static readonly Material Chrome = new() { Name = "Chrome", color = Color.Hex(0xD5DCE2), gloss = 0.9f };
    public static readonly Material Ember = new() { Name = "Ember", color = Color.Hex(0xFF7B2E), glow = 1 };
    public static readonly Material LampLight = new() { Name = "Lamp light", color = Color.Hex(0xFFE9B0), glow = 1 };
}

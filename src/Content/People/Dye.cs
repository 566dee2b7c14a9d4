namespace Content.People;

/// <summary>Cloth that takes the colour which the player has chosen for his hero.</summary>
static class Dye
{
    /// <summary>Stands for that colour wherever pieces are cut. Nearly white, but nothing white is taken for it.</summary>
    public static readonly Color Any = new(1, 0.999f, 1);

    public static readonly Color[] Colors =
        [Color.Hex(0x149C96), Color.Hex(0xC8324A), Color.Hex(0x2F6FD0), Color.Hex(0x7A4CC8), Color.Hex(0xE07B2A), Color.Hex(0x4E9A3F)];

    public static readonly Material[] Materials = Array.ConvertAll(Colors, static color => new Material
    {
        Name = "Dyed", texture = new Texture(2, 1, [Color.White.Packed, color.Packed]) { Smooth = false, Repeats = false },
    });

    /// <summary>Everything else looks at the white half of the texture.</summary>
    public static readonly Vector2 Place = new(0.75f, 0.5f);
}

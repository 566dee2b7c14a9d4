namespace Content.Places.LootRoom;

/// <summary>Sizes and surfaces that the whole vault shares.</summary>
static class Vault
{
    /// <summary>In metres. The hall runs along z.</summary>
    public const float HalfWidth = 6.6f, Height = 7.5f, From = -9, To = 16;

    public static readonly Material Polished = new() { Name = "Vault stone", gloss = 0.3f };

    public static readonly Material Metal = new() { Name = "Treasure", gloss = 0.5f };

    /// <summary>Gleams even in the dark.</summary>
    public static readonly Material Gold = new() { Name = "Gold", glow = 0.4f };

    /// <summary>Shines in the colours of its mesh.</summary>
    public static readonly Material Shine = new() { Name = "Vault light", glow = 1 };
}

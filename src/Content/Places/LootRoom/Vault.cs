using Content.Things;

namespace Content.Places.LootRoom;

/// <summary>Sizes and surfaces that the whole vault shares.</summary>
static class Vault
{
    /// <summary>In metres. The hall runs along z.</summary>
    public const float HalfWidth = 6.6f, Height = 7.5f, From = -9, To = 16, Length = To - From, Middle = (From + To) / 2;

    public static readonly Color StoneColor = Color.Lerp(Palette.Slate, Palette.Violet, 0.35f).Darker(0.2f);

    public static readonly Material Stone = new() { Name = "Vault stone", gloss = 0.3f };

    public static readonly Material Metal = new() { Name = "Vault metal", gloss = 0.5f };

    /// <summary>Gleams even in the dark.</summary>
    public static readonly Material Gold = new() { Name = "Vault gold", glow = 0.4f };

    /// <summary>Stands still. Without a sun nothing throws a shadow here.</summary>
    public static SceneObject Piece(string name, Mesh mesh, Material surface) => Placing.Flat(name, mesh).Coated(surface);
}

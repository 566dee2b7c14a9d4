/*
 * Shifts the texture of the board's renderer, if it has one, by an offset chosen once on creation
 * or whenever process is called.
 */
namespace App.Vehicles;

/// <summary>Chooses a board's picture from a sheet of them.</summary>
public sealed class SkateBoardOffsetTexture : Component
{
    public int skateboardTextureType;
    public float offsetX, offsetY;

    protected override void OnCreated() => process();

    /// <summary>
    /// Types other than 0 and 1 keep the offsets already in the fields.
    /// </summary>
    public void process()
    {
        (offsetX, offsetY) = skateboardTextureType switch
        {
            0 => (0, 0),
            1 => (0.575f, 0.755f),
            _ => (offsetX, offsetY),
        };
        if (TryFind(out Renderer? board))
            board.Overrides = new() { textureOffset = new(offsetX, offsetY) };
    }
}

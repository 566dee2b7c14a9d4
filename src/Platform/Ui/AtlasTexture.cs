using Platform.Graphics;
using PixelFormat = Raylib_cs.PixelFormat;
using Rlgl = Raylib_cs.Rlgl;

namespace Platform.Ui;

/// <summary>The copy of the canvas atlas on the graphics card; only rows that changed are sent.</summary>
internal sealed unsafe class AtlasTexture
{
    readonly GlObject picture = new(GlKind.Texture);
    int size;

    public uint UpToDate(Atlas atlas)
    {
        if (size != atlas.Size)
            Resize(atlas.Size);
        if (atlas.TakeChangedRows(out var firstRow, out var pixels))
            fixed (byte* first = pixels)
                Rlgl.UpdateTexture(picture, 0, firstRow, size, pixels.Length / (size * sizeof(uint)),
                    PixelFormat.UncompressedR8G8B8A8, first);
        return picture;
    }

    void Resize(int to)
    {
        size = to;
        GpuTexture.Reserve(picture, size, size);
    }
}

using System.Runtime.InteropServices;
using System.Security.Cryptography;

namespace Engine.Navigation.Ground;

/// <summary>A baked mesh as bytes: what it was baked from, the mesh, and a checksum over both.</summary>
internal static class MeshFile
{
    /// <summary>Rises whenever baking or this format changes.</summary>
    const int Format = 1;

    public static byte[] Write(WalkMesh mesh, byte[] source)
    {
        using var memory = new MemoryStream();
        using var writer = new BinaryWriter(memory);
        writer.Write(Format);
        writer.Write(source);
        writer.Write(mesh.FirstX);
        writer.Write(mesh.FirstZ);
        writer.Write(mesh.Width);
        writer.Write(mesh.Depth);
        foreach (var tile in mesh.Tiles)
        {
            WriteAll<WalkPolygon>(writer, tile?.Baked ?? []);
            if (tile is null)
                continue;
            WriteAll<HeightPatch>(writer, tile.Patches);
            WriteAll<float>(writer, tile.Heights);
            WriteAll<WalkLink>(writer, tile.BakedLinks);
        }
        writer.Write(SHA256.HashData(memory.GetBuffer().AsSpan(0, (int)memory.Length)));
        return memory.ToArray();
    }

    /// <summary>Null if the bytes are damaged or were baked from something else.</summary>
    public static WalkMesh? Read(byte[] bytes, byte[] source, NavigationSettings settings)
    {
        var length = bytes.Length - SHA256.HashSizeInBytes;
        if (length < sizeof(int) + source.Length
            || BitConverter.ToInt32(bytes) != Format
            || !bytes.AsSpan(sizeof(int), source.Length).SequenceEqual(source)
            || !SHA256.HashData(bytes.AsSpan(0, length)).AsSpan().SequenceEqual(bytes.AsSpan(length)))
            return null;
        var header = sizeof(int) + source.Length;
        using var reader = new BinaryReader(new MemoryStream(bytes, header, length - header));
        var (firstX, firstZ, width, depth) = (reader.ReadInt32(), reader.ReadInt32(), reader.ReadInt32(), reader.ReadInt32());
        var tiles = new WalkTile?[width * depth];
        for (var i = 0; i < tiles.Length; i++)
        {
            var polygons = ReadAll<WalkPolygon>(reader);
            if (polygons.Length == 0)
                continue;
            tiles[i] = new WalkTile(polygons, ReadAll<HeightPatch>(reader), ReadAll<float>(reader));
            tiles[i]!.Links = tiles[i]!.BakedLinks = ReadAll<WalkLink>(reader);
        }
        return new WalkMesh(settings, firstX, firstZ, width, depth, tiles);
    }

    static void WriteAll<T>(BinaryWriter writer, T[] items) where T : unmanaged
    {
        writer.Write(items.Length);
        writer.Write(MemoryMarshal.AsBytes(items.AsSpan()));
    }

    static T[] ReadAll<T>(BinaryReader reader) where T : unmanaged
    {
        var items = new T[reader.ReadInt32()];
        reader.BaseStream.ReadExactly(MemoryMarshal.AsBytes(items.AsSpan()));
        return items;
    }
}

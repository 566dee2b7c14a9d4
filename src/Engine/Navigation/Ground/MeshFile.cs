/*
 * Write lays down edition, source, grid position and size, then the baked arrays of each tile, and
 * last a SHA-256 of it all; Read checks these and rebuilds the mesh in the same order. Cut
 * polygons are not stored. Link ranges, Island numbers and landmark distances travel inside the
 * structs, so they must be ready before Write.
 */
using System.Runtime.InteropServices;
using System.Security.Cryptography;

namespace Engine.Navigation.Ground;

/// <summary>A baked mesh as bytes: what it was baked from, the mesh, and a checksum over both.</summary>
internal static class MeshFile
{
    /// <summary>Changes with every change to the engine, baking and this format included.</summary>
    static readonly byte[] edition = typeof(MeshFile).Module.ModuleVersionId.ToByteArray();

    public static byte[] Write(WalkMesh mesh, byte[] source)
    {
        using var memory = new MemoryStream();
        using var writer = new BinaryWriter(memory);
        writer.Write(edition);
        writer.Write(source);
        writer.Write(mesh.FirstX);
        writer.Write(mesh.FirstZ);
        writer.Write(mesh.Width);
        writer.Write(mesh.Depth);
        foreach (var tile in mesh.Tiles)
        {
            // A count of zero stands for a missing tile, and Read then expects nothing more for
            // it.
            WriteAll<WalkPolygon>(writer, tile?.Baked ?? []);
            if (tile is null)
                continue;
            WriteAll<HeightPatch>(writer, tile.Patches);
            WriteAll<float>(writer, tile.Heights);
            WriteAll<WalkLink>(writer, tile.BakedLinks);
        }
        // The stream's buffer can be longer than what was written, so only Length bytes are
        // hashed.
        writer.Write(SHA256.HashData(memory.GetBuffer().AsSpan(0, (int)memory.Length)));
        return memory.ToArray();
    }

    /// <summary>Null if the bytes are damaged or were baked from something else.</summary>
    public static WalkMesh? Read(byte[] bytes, byte[] source, NavigationSettings settings)
    {
        var length = bytes.Length - SHA256.HashSizeInBytes;
        var header = edition.Length + source.Length;
        // The length is tested first, as it can be negative and the slices after it rely on it;
        // the hash, which reads all the content, comes last.
        if (length < header
            || !bytes.AsSpan(0, edition.Length).SequenceEqual(edition)
            || !bytes.AsSpan(edition.Length, source.Length).SequenceEqual(source)
            || !SHA256.HashData(bytes.AsSpan(0, length)).AsSpan().SequenceEqual(bytes.AsSpan(length)))
            return null;
        using var reader = new BinaryReader(new MemoryStream(bytes, header, length - header));
        var (firstX, firstZ, width, depth) = (reader.ReadInt32(), reader.ReadInt32(), reader.ReadInt32(), reader.ReadInt32());
        var tiles = new WalkTile?[width * depth];
        for (var i = 0; i < tiles.Length; i++)
        {
            var polygons = ReadAll<WalkPolygon>(reader);
            if (polygons.Length == 0)
                continue;
            // Arguments are evaluated from left to right, which keeps the order of Write.
            tiles[i] = new WalkTile(polygons, ReadAll<HeightPatch>(reader), ReadAll<float>(reader));
            tiles[i]!.Links = tiles[i]!.BakedLinks = ReadAll<WalkLink>(reader);
        }
        return new WalkMesh(settings, firstX, firstZ, width, depth, tiles);
    }

    /// <summary>
    /// Copies raw memory, so the layout of T is the stored format.
    /// </summary>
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

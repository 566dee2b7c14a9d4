/*
 * Hashes the geometry together with its settings and hands that hash to the reader along with the
 * stored bytes. If no mesh comes back, it bakes one and stores it under the same hash for the next
 * load.
 */
using Engine.Navigation.Ground;

namespace Engine.Navigation.Baking;

/// <summary>Keeps the last mesh baked under a name on disk, and bakes only when the geometry has changed since.</summary>
internal static class BakeCache
{
    public static WalkMesh LoadOrBake(string file, NavigationGeometry geometry, NavigationSettings settings)
    {
        var source = geometry.Hash(settings);
        if (Load(file, source, settings) is { } known)
            return known;
        var mesh = MeshBaker.Bake(geometry, settings);
        CacheFile.Keep(file, MeshFile.Write(mesh, source));
        return mesh;
    }

    static WalkMesh? Load(string file, byte[] source, NavigationSettings settings)
    {
        try
        {
            // A missing file gives null without a warning; failures other than disk or access
            // errors reach the caller.
            return File.Exists(file) ? MeshFile.Read(File.ReadAllBytes(file), source, settings) : null;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The navigation mesh '{file}' can't be read and is baked again: {exception.Message}");
            return null;
        }
    }
}

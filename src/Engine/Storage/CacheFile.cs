namespace Engine.Storage;

/// <summary>Keeps on disk what took long to make. That can be made again at any time, so it leaves room for saved games.</summary>
public static class CacheFile
{
    /// <summary>Bytes.</summary>
    const long LeftFree = 256 << 20;

    /// <param name="outdated">Which files of the same folder it replaces, as "name.*".</param>
    public static void Keep(string path, ReadOnlySpan<byte> bytes, string? outdated = null)
    {
        // Several programs may write the same file at once.
        var unfinished = $"{path}.{Environment.ProcessId}.new";
        try
        {
            var folder = Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
            foreach (var old in outdated is null ? [] : folder.GetFiles(outdated))
                old.Delete();
            if (new DriveInfo(folder.FullName).AvailableFreeSpace < bytes.Length + LeftFree)
                throw new IOException("the disk is nearly full.");
            try
            {
                File.WriteAllBytes(unfinished, bytes);
                File.Move(unfinished, path, overwrite: true);
            }
            catch
            {
                File.Delete(unfinished);
                throw;
            }
        }
        // The last where the folder lies on another computer, whose room nobody knows.
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or ArgumentException)
        {
            Log.Warning($"'{path}' can't be kept and is made again next time: {exception.Message}");
        }
    }
}

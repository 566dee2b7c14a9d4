namespace Engine.Storage;

/// <summary>Replaces files as a whole, so that a crash at any moment leaves the old or the new one.</summary>
public static class WholeFile
{
    public static void Write(string path, Action<Stream> write)
    {
        var unfinished = path + ".new";
        try
        {
            using (var stream = new FileStream(unfinished, FileMode.Create, FileAccess.Write))
            {
                write(stream);
                stream.Flush(flushToDisk: true);
            }
            File.Move(unfinished, path, overwrite: true);
        }
        catch
        {
            File.Delete(unfinished);
            throw;
        }
    }
}

namespace App.Dancing;

/// <summary>A folder from which files are fetched. All answers come later, in a frame of the game.</summary>
public interface ICloudFolder : IEngineObject
{
    /// <param name="failed">Is told why, in words.</param>
    void ListFolder(string path, Action<IReadOnlyList<CloudEntry>> listed, Action<string> failed);

    /// <param name="progress">In percent.</param>
    /// <param name="fetched">Is told where the copy lies; it belongs to the caller.</param>
    /// <param name="failed">Is told why, in words.</param>
    void GetFile(string path, Action<int> progress, Action<string> fetched, Action<string> failed);
}

public readonly record struct CloudEntry(string Name, string DisplayPath, bool IsFolder);

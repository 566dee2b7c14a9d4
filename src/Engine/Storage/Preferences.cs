namespace Engine.Storage;

/// <summary>
/// The player's settings and progress: whole numbers, floats and texts under string keys. A value that is absent or of
/// another type reads as the default. Nobody has to save: see <see cref="PreferencesStore"/>. What one frame changes is on disk
/// together or not at all.
/// </summary>
public static class Preferences
{
    static PreferencesStore store = new();

    static Preferences()
    {
        AppDomain.CurrentDomain.ProcessExit += (_, _) => store.Dispose();
        // A fault that nobody catches ends the program without the former.
        AppDomain.CurrentDomain.UnhandledException += (_, _) => store.Dispose();
    }

    /// <summary>Reads the file and keeps it up to date from now on. Until then values live in memory only.</summary>
    public static void Open(string file)
    {
        store.Dispose();
        store = new PreferencesStore(file);
    }

    /// <summary>It may come and go while the game runs.</summary>
    public static SavingProblem Problem => store.Problem;

    /// <summary>The name of a damaged file that was set aside at the start; null where there was none.</summary>
    public static string? SetAside => store.SetAside;

    internal static void BeginFrame() => store.Hold();

    internal static void EndFrame() => store.Release();

    public static int GetInt(string key, int absent = 0) => store.Get(key, absent);

    public static float GetFloat(string key, float absent = 0) => store.Get(key, absent);

    public static string GetString(string key, string absent = "") => store.Get(key, absent);

    public static void SetInt(string key, int value) => store.Set(key, value);

    public static void SetFloat(string key, float value) => store.Set(key, value);

    public static void SetString(string key, string value) => store.Set(key, value);

    public static bool HasKey(string key) => store.HasKey(key);

    public static IReadOnlyList<string> KeysWithPrefix(string prefix) => store.KeysWithPrefix(prefix);

    /// <summary>Whatever its type; null when absent.</summary>
    public static object? Get(string key) => store.Get<object?>(key, null);

    public static void Copy(string from, string to)
    {
        if (Get(from) is { } value)
            store.Set(to, value);
    }

    public static void Delete(string key) => store.Delete(key);

    public static void DeleteAll() => store.DeleteAll();
}

using System.Diagnostics;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Engine.Storage;

/// <summary>The file behind a store. Of several programs that read it at once only the first may write.</summary>
sealed class PreferencesFile(string path) : IDisposable
{
    static readonly JsonSerializerOptions Format = new()
    {
        WriteIndented = true,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals,
        RespectNullableAnnotations = true,
        RespectRequiredConstructorParameters = true,
    };

    /// <summary>For which a game that has crashed may still be ending: until then the system keeps its file.</summary>
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(2), BetweenTries = TimeSpan.FromMilliseconds(50);

    /// <summary>Held open for as long as the file is ours; the system lets go of it even when the program is killed.</summary>
    FileStream? claim;

    /// <summary>None while the file is ours to write.</summary>
    public SavingProblem Problem { get; private set; }

    public string? SetAside { get; private set; }

    public Dictionary<string, object> Read()
    {
        Claim();
        try
        {
            return File.Exists(path) ? Parsed(File.ReadAllBytes(path)) : [];
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // It may still be there.
            Problem = SavingProblem.Unread;
            Log.Error($"The saved progress can't be read, so this game starts afresh and is not saved: {exception.Message}");
            return [];
        }
    }

    public void Write(IReadOnlyCollection<KeyValuePair<string, object>> values) =>
        WholeFile.Write(path, stream => JsonSerializer.Serialize(stream, Contents.Of(values), Format));

    public void Dispose() => claim?.Dispose();

    void Claim()
    {
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
            claim = Lock();
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Problem = IsHeld(exception) ? SavingProblem.InUse : SavingProblem.Closed;
            var reason = Problem == SavingProblem.InUse ? "another copy of it has the progress" : "its folder can't be written";
            Log.Warning($"The game plays without saving: {reason}. {exception.Message}");
        }
    }

    FileStream Lock()
    {
        var begin = Stopwatch.GetTimestamp();
        while (true)
            try
            {
                return new FileStream(path + ".lock", FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            }
            catch (IOException exception) when (IsHeld(exception) && Stopwatch.GetElapsedTime(begin) < Patience)
            {
                Thread.Sleep(BetweenTries);
            }
    }

    /// <summary>The systems' numbers for a file that another program keeps for itself: Windows, Linux, macOS.</summary>
    static bool IsHeld(Exception exception) => exception is IOException && (exception.HResult & 0xFFFF) is 32 or 11 or 35;

    Dictionary<string, object> Parsed(byte[] text)
    {
        try
        {
            return JsonSerializer.Deserialize<Contents>(text, Format)?.Values() ?? throw new JsonException("It is empty.");
        }
        catch (Exception exception) when (exception is JsonException or ArgumentException)
        {
            KeepAside(exception);
            return [];
        }
    }

    void KeepAside(Exception exception)
    {
        var aside = $"{path}.damaged-{Clock.UtcNow:yyyyMMdd-HHmmss-fff}";
        File.Move(path, aside);
        SetAside = Path.GetFileName(aside);
        Log.Error($"The saved progress is damaged and starts afresh. The old file is kept as '{aside}'. {exception.Message}");
    }

    /// <summary>Grouped by type, because 1 and 1.0 look the same in the file's number format.</summary>
    sealed record Contents(Dictionary<string, int> Integers, Dictionary<string, float> Floats, Dictionary<string, string> Texts)
    {
        public static Contents Of(IReadOnlyCollection<KeyValuePair<string, object>> values) =>
            new(Only<int>(values), Only<float>(values), Only<string>(values));

        /// <summary>A number that is none is missing: no rule of the game could go on with it.</summary>
        public Dictionary<string, object> Values() =>
            new(Boxed(Integers).Concat(Boxed(Floats.Where(static pair => float.IsFinite(pair.Value)))).Concat(Boxed(Texts)));

        static Dictionary<string, T> Only<T>(IReadOnlyCollection<KeyValuePair<string, object>> values) =>
            values.Where(pair => pair.Value is T).ToDictionary(pair => pair.Key, pair => (T)pair.Value);

        static IEnumerable<KeyValuePair<string, object>> Boxed<T>(IEnumerable<KeyValuePair<string, T>> values) where T : notnull =>
            values.Select(pair => KeyValuePair.Create(pair.Key, (object)pair.Value));
    }
}

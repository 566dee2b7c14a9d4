/*
 * Loads and saves one text per slot, online or as a file in the folder, as the caller chooses with
 * each call. Results come back through events, not return values. On disk DataLoaded and DataSaved
 * are raised before Load or Save returns, so handlers must be attached first. Online errors reach
 * Error; disk failures go only to the engine's log.
 */
using System.Text;
using GameLog = Engine.Diagnostics.Log;

namespace App.Save;

/// <summary>Keeps a text under the name of a slot: online, or in a file that stands for it.</summary>
/// <param name="folder">Where the files lie.</param>
public sealed class CloudSaveManager(string folder)
{
    public const string FileExtension = ".save";

    /// <summary>The one that is open.</summary>
    SavedGame? m_SavedGame;

    /// <summary>
    /// Inside this class Log means this event, which is why the engine's logger goes by GameLog.
    /// </summary>
    public event Action<string>? Log, Error, DataLoaded;
    public event Action? DataSaved;

    /// <summary>
    /// CloudSaveSynchronizer puts off its writing while this is true, so an unfinished load isn't
    /// overtaken by a save.
    /// </summary>
    public bool IsLoading { get; private set; }

    public void Load(string saveName, bool loadFromDisk)
    {
        IsLoading = true;
        if (loadFromDisk)
            LoadFromDisk(FileOf(saveName));
        else
            Open(saveName, "[LoadSavedData] ", Read);
    }

    public void Save(string saveName, string jsonData, bool saveToDisk)
    {
        var data = Encoding.UTF8.GetBytes(jsonData);
        if (saveToDisk)
            SaveToDisk(FileOf(saveName), data);
        else
            Open(saveName, "[WriteData] ", game => Write(game, data));
    }

    string FileOf(string saveName) => Path.Combine(folder, saveName + FileExtension);

    /// <summary>No file is an empty text; one that can't be read is no text at all.</summary>
    void LoadFromDisk(string file)
    {
        string? text = null;
        try
        {
            text = File.Exists(file) ? File.ReadAllText(file) : "";
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            GameLog.Error($"The cloud save '{file}' can't be read: {exception.Message}");
        }
        // Cleared before the event, so that a handler already sees the load as ended.
        IsLoading = false;
        // A file that failed to read raises nothing: an empty text would pass for an empty slot,
        // and the synchroniser would then write over it.
        if (text is not null)
            DataLoaded?.Invoke(text);
    }

    void SaveToDisk(string file, byte[] data)
    {
        try
        {
            WholeFile.Write(file, stream => stream.Write(data));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            GameLog.Error($"The cloud save '{file}' can't be written, the old one stays: {exception.Message}");
            return;
        }
        DataSaved?.Invoke();
    }

    void Open(string saveName, string step, Action<SavedGame> use) =>
        GameServices.SavedGames.OpenWithAutomaticConflictResolution(saveName, (game, error) =>
        {
            // Stored before the check, because Succeeded takes the slot's name for its log line
            // from here.
            m_SavedGame = game;
            if (Succeeded(step, error) && game.IsOpen)
                use(game);
            else
                IsLoading = false;
        });

    void Read(SavedGame game) => GameServices.SavedGames.ReadSavedGameData(game, (data, error) =>
    {
        IsLoading = false;
        if (Succeeded("[OnSaveDataRead] ", error))
            DataLoaded?.Invoke(Encoding.UTF8.GetString(data));
    });

    void Write(SavedGame game, byte[] data) => GameServices.SavedGames.WriteSavedGameData(game, data, error =>
    {
        if (Succeeded("[OnDataWritten] ", error))
            DataSaved?.Invoke();
    });

    bool Succeeded(string step, string error)
    {
        // The service reports success as an empty error text.
        var isSuccess = error == "";
        if (!isSuccess)
            Error?.Invoke(error);
        // Without a listener on Log nothing is written to the engine's log either; Error has been
        // raised by then.
        if (Log is null)
            return isSuccess;
        var line = step + (isSuccess ? $"Save Game [{m_SavedGame?.Name}] Success" : $"Save Game Error. Message: {error}");
        GameLog.Info(line);
        Log(line);
        return isSuccess;
    }
}

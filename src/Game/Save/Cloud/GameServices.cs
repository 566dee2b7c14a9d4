namespace App.Save;

/// <summary>The online services of the device, of which there are none.</summary>
public static class GameServices
{
    public static DummySaveClass SavedGames { get; } = new();
}

/// <summary>A slot online.</summary>
public sealed record SavedGame(string Name, bool IsOpen);

/// <summary>Takes every request and never answers. A real service answers with an error text, empty when all went well.</summary>
public sealed class DummySaveClass
{
    public void OpenWithAutomaticConflictResolution(string name, Action<SavedGame, string> answer) { }

    public void ReadSavedGameData(SavedGame game, Action<byte[], string> answer) { }

    public void WriteSavedGameData(SavedGame game, byte[] data, Action<string> answer) { }
}

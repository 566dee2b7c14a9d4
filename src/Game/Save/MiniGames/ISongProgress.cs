namespace App.Save;

/// <summary>A song of the dancing game, with what the player achieved in it.</summary>
public interface ISongProgress
{
    /// <summary>Also the key of its saved progress.</summary>
    string MusicName { get; }

    /// <summary>Blank for a song that has no file to buy.</summary>
    string? FileName { get; }

    bool Locked { get; set; }
    int Stars { get; set; }
    int HighScore { get; set; }
}

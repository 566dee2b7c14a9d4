namespace App.Minigames.HairDressing;

/// <summary>What somebody says to a haircut, by its stars.</summary>
public sealed class ResultSounds : Asset
{
    public List<AudioClipsByStar> clipsByStars = [];

    public AudioClip? GetRandomByStars(int stars) => clipsByStars.Find(entry => entry.stars == stars)?.clips.GetRandomElement();
}

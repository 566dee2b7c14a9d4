namespace App.Minigames.HairDressing;

/// <summary>What the hero says about a haircut worth so many stars.</summary>
public sealed class AudioClipsByStar
{
    public int stars;
    public List<AudioClip> clips = [];
}

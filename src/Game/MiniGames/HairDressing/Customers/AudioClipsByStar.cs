namespace App.Minigames.HairDressing;

public sealed class AudioClipsByStar
{
    public int stars;
    public List<AudioClip> clips = [];
}

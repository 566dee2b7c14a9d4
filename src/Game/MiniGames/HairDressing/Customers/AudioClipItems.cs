namespace App.Minigames.HairDressing;

/// <summary>Lines of which any will do.</summary>
public sealed class AudioClipItems : Asset
{
    public List<AudioClip> audioClips = [];
}

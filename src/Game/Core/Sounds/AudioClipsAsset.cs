namespace App.Util;

/// <summary>Sounds of which any will do.</summary>
public sealed class AudioClipsAsset : Asset
{
    public AudioClip[] clips = [];

    public AudioClip? GetRandomClip() => clips.GetRandomElement();
}

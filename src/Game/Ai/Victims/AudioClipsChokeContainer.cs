namespace App.AI;

/// <summary>What a person sounds like in pain.</summary>
public sealed class AudioClipsChokeContainer : Component
{
    public AudioClip[] clips = [];
}

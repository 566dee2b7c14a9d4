namespace App.Fighting;

/// <summary>What fists and feet sound like.</summary>
public sealed class FightSoundsAsset : Asset
{
    /// <summary>For strikes that land.</summary>
    public AudioClip[] strikeClips = [];

    /// <summary>For swings, and for strikes that meet nothing.</summary>
    public AudioClip[] missClips = [];
}

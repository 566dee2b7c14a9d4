namespace App.Fighting;

public sealed class FightSoundsAsset : Asset
{
    /// <summary>For strikes that land.</summary>
    public AudioClip[] strikeClips = [];

    /// <summary>For swings, and for strikes that meet nothing.</summary>
    public AudioClip[] missClips = [];
}

namespace App.Core;

/// <summary>Refers to other assets, so that designers can see whether references survive a build.</summary>
public sealed class ReferenceTestScript : Asset
{
    public AudioClip[] clips = [];
}

namespace App.Core;

/// <summary>So many players of a clip that wait for their use, each at a place of its own.</summary>
public sealed class CachedAudio
{
    public AudioClip audioClip = null!;
    public int cacheSize;
    public float volume = 1;

    /// <summary>By so much each play is higher or lower than the last.</summary>
    public float pitchDisortion = 0.1f;
    public int priority = 200;

    /// <summary>Metres from which it is not heard at all.</summary>
    public float maxDist = 32;

    /// <summary>From the main camera, in metres: farther away it is not even played. -1 has no limit.</summary>
    public float activateDistance = -1;

    public SceneObject[] allItems = [];
    public AudioSource[] allSources = [];
    public CachedItem[] allCached = [];
}

/*
 * Lends out copies from fixed stocks, one stock for each entry in the two lists. OnCreated fills
 * the stocks with inactive copies under a holder; ActivateItem and ActivateAudio then look up the
 * entry, check the distance to the camera and take the first copy not in use. The isUsed flag on
 * CachedItem ties this together: Use sets it and cleanUp clears it, at once or after a delay.
 * Entries have to be in the lists before OnCreated runs, as copies are made only there.
 */
namespace App.Core;

/// <summary>
/// Makes a fixed number of copies when the scene begins and hands them out, so that nothing has to be made in the middle of play.
/// When all are in use there is none.
/// </summary>
[CreationOrder(WakeOrder.Pools)]
public sealed class CacheManager : Component
{
    const int UsualSize = 10;

    /// <summary>Under a menu time all but stands still, and a sound without any pitch would never end.</summary>
    const float LeastPitch = 0.05f;

    public List<CachedType> types = [];
    public List<CachedAudio> audios = [];

    public static CacheManager? Instance => ServiceLocator.Get<CacheManager>();

    public static CacheManager? GetInstance() => Instance;

    /// <param name="deactivateIn">Seconds after which it goes back by itself; 0 for never.</param>
    public SceneObject? ActivateItem(SceneObject template, Vector3 position, Quaternion rotation, float deactivateIn)
    {
        if (types.Find(type => type.template == template) is not { } kept)
        {
            Log.Error($"Cache for {template.Name} wasn't found!");
            return null;
        }
        // Too far away or all in use is an ordinary refusal and isn't logged, unlike an unknown
        // template.
        if (IsTooFar(position, kept.activateDistance) || Free(kept.allCached).OrNull() is not { } item)
            return null;
        item.Use(position, rotation);
        // Has to follow Use, which cancels any return still pending on this copy.
        if (deactivateIn > 0)
            item.cleanUp(deactivateIn);
        return item.Object;
    }

    public SceneObject? ActivateAudio(AudioClip clip, Vector3 position)
    {
        if (audios.Find(audio => audio.audioClip == clip) is not { } kept)
        {
            Log.Error($"Audio cache for {clip.Name} wasn't found!");
            return null;
        }
        if (IsTooFar(position, kept.activateDistance) || Free(kept.allCached).OrNull() is not { } item)
            return null;
        item.Use(position, item.Transform.Rotation);
        // Fill gives each copy of a sound its source, so it is not null here.
        var source = item.audio!;
        source.volume = kept.volume;
        // Follows the time scale, so sounds slow down with the game. At scale 1 and a spread of
        // 0.1 the pitch lies between 0.9 and 1.1; at scale 0 the sum could be negative, and
        // LeastPitch takes over.
        source.pitch = MathF.Max(LeastPitch, Chance.Range(-kept.pitchDisortion, kept.pitchDisortion) + Time.Scale);
        source.Play();
        item.cleanUp(clip.Length);
        return item.Object;
    }

    /// <summary>All copies of templates go back; sounds end by themselves.</summary>
    public void Reset()
    {
        // Also cancels delayed returns, so that none of them can cut a later use short.
        foreach (var type in types)
            foreach (var item in type.allCached)
                item.cleanUp();
    }

    public void AddType(SceneObject template) => types.Add(new() { template = template, cacheSize = UsualSize });

    /// <summary>
    /// An index outside the list is ignored; copies already made stay under their holder.
    /// </summary>
    public void RemoveTypeAt(int index)
    {
        if (index >= 0 && index < types.Count)
            types.RemoveAt(index);
    }

    public void AddAudio(AudioClip clip) => audios.Add(new() { audioClip = clip, cacheSize = UsualSize });

    public void RemoveAudioAt(int index)
    {
        if (index >= 0 && index < audios.Count)
            audios.RemoveAt(index);
    }

    protected override void OnCreated()
    {
        foreach (var type in types)
            Fill(type);
        foreach (var audio in audios)
            Fill(audio);
    }

    static void Fill(CachedType type)
    {
        var holder = new SceneObject(type.template.Name + "_CACHE");
        if (type.isCanvas)
            holder.Components.Add(new Canvas());
        World.Place(holder);
        type.allItems = new SceneObject[type.cacheSize];
        type.allCached = new CachedItem[type.cacheSize];
        for (var i = 0; i < type.cacheSize; i++)
        {
            var copy = type.allItems[i] = type.template.Copy();
            // Switched off before it joins the holder, which is already in the world, so that it
            // doesn't show until Use.
            copy.Active = false;
            copy.Components.Add(type.allCached[i] = new()
            {
                cacheParent = holder, tr = copy.Find<TrailRenderer>(), mr = copy.Find<MeshRenderer>(),
            });
            holder.Children.Add(copy);
        }
    }

    static void Fill(CachedAudio audio)
    {
        var holder = World.Place(new SceneObject(audio.audioClip.Name + "_AUDIOCACHE"));
        audio.allItems = new SceneObject[audio.cacheSize];
        audio.allSources = new AudioSource[audio.cacheSize];
        audio.allCached = new CachedItem[audio.cacheSize];
        for (var i = 0; i < audio.cacheSize; i++)
        {
            var source = audio.allSources[i] = new()
            {
                clip = audio.audioClip, priority = audio.priority, maxDistance = audio.maxDist, spatialBlend = 1,
                rolloff = Rolloff.Linear,
            };
            audio.allCached[i] = new() { cacheParent = holder, audio = source };
            audio.allItems[i] = new(holder.Name + "_unit") { Active = false, Components = { source, audio.allCached[i] } };
            holder.Children.Add(audio.allItems[i]);
        }
    }

    /// <summary>
    /// The first in array order, or null when all are lent.
    /// </summary>
    static CachedItem? Free(CachedItem[] items) => Array.Find(items, static item => !item.isUsed);

    /// <summary>
    /// With a limit set and no camera, everything counts as too far. At a limit of 50, a distance
    /// of exactly 50 still passes.
    /// </summary>
    static bool IsTooFar(Vector3 position, float limit) => limit != -1
        && !(ServiceLocator.GetCamera().OrNull() is { } eye && Vector3.Distance(eye.Transform.Position, position) <= limit);
}

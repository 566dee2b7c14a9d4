namespace App.Core;

/// <summary>Loads templates by reference, each once, and hands them to everyone who asked in the meantime.</summary>
public sealed class AddressableAssetsManager : Component
{
    readonly Dictionary<AssetReference, PrefabData> active = [];

    /// <summary>
    /// Calls back with the template: at once when it is there already, else when it is loaded. It is null when there is none.
    /// Callers make copies of it and leave the template itself alone.
    /// </summary>
    public void GetPrefab(AssetReference reference, bool cacheResult, Action<AssetReference, SceneObject?> callback)
    {
        if (!active.TryGetValue(reference, out var data))
            active[reference] = data = new PrefabData();
        if (data.Prefab.Exists())
        {
            callback(reference, data.Prefab);
            return;
        }
        if (data.Waiting.AddUnique(callback) && data.Waiting.Count == 1)
            StartRoutine(Load(reference, data, cacheResult));
    }

    /// <summary>Whoever still waits for the template is not called.</summary>
    public void ReleaseAsset(AssetReference reference)
    {
        if (active.Remove(reference, out var data))
            data.Waiting.Clear();
    }

    public void ReleaseAllAssets() => active.Clear();

    protected override void OnDestroyed() => ReleaseAllAssets();

    IEnumerator<object?> Load(AssetReference reference, PrefabData data, bool cacheResult)
    {
        yield return null;
        data.Prefab = Resources.Load<SceneObject>(reference.Path);
        var waiting = data.Waiting.ToArray();
        data.Waiting.Clear();
        if (!cacheResult)
            active.Remove(reference);
        foreach (var callback in waiting)
            callback(reference, data.Prefab);
    }

    sealed class PrefabData
    {
        public SceneObject? Prefab;
        public readonly List<Action<AssetReference, SceneObject?>> Waiting = new(2);
    }
}

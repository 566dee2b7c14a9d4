namespace App.Minigames.HairDressing;

/// <summary>Comes out of a template, and may go back into a store instead of being destroyed.</summary>
public interface ICacheSpawnObject
{
    Action<ICacheSpawnObject>? OnDespawn { get; set; }

    void Despawn();
}

public interface ICacheSpawnObject<in T> : ICacheSpawnObject where T : InitializeSettingsBase
{
    void SpawnInitialize(T settings);
}

namespace App.Houses;

/// <summary>A place at which the hero can rest, and to which he can come back after death.</summary>
public interface IRestContext : IEngineObject
{
    /// <summary>He comes back here.</summary>
    bool IsSpawnPositionSet { get; }

    bool IsResting { get; }

    bool CanSaveSpawnPosition { get; }

    void Rest(RestType type);

    void StopRest();

    void SetSpawnPosition();

    void CleanSpawnPosition();

    void GetRestTypes(List<RestType> result);
}

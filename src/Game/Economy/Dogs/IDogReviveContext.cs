namespace App.Dogs;

/// <summary>Whose dogs may be brought back from the dead.</summary>
public interface IDogReviveContext : IEngineObject
{
    List<Dog> Dogs { get; }

    /// <summary>There is a video to watch for it.</summary>
    bool IsAdReviveAvailable { get; }

    void RespawnAlive();

    void ReviveWithAd(Dog? dog);
}

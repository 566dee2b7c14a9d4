namespace App.Player;

/// <summary>Marks the ways of moving and fighting that can be started and stopped.</summary>
public interface ICharacterModule : IEngineObject
{
    void Run();
    bool Running();
    void Stop();
}

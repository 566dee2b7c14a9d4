namespace App.Player;

/// <summary>A component that is one way of moving or fighting.</summary>
public interface ICharacterModeProvider : IEngineObject
{
    CharacterMode CharacterMode { get; }
    bool Running();
    void Stop();
}

namespace App.Player;

/// <summary>A mode that can simply be started.</summary>
public interface ICharacterModeController : ICharacterModeProvider
{
    void Run();
}

namespace App.Player;

/// <summary>Turns a fast fall into a glide.</summary>
public sealed class GlideController : Component, ICharacterModule, ICharacterModeController
{
    public CharacterMode CharacterMode => CharacterMode.Glide;

    public bool Runnable() => false; // open

    public void Run() { } // open

    public bool Running() => false; // open

    public void Stop() { } // open

    /// <summary>Whoever he hits now falls.</summary>
    public bool Crashable() => false; // open

    public void Control(Vector3 move) { } // open
}

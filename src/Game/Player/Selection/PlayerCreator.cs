namespace App.Player;

/// <summary>Brings a hero into scenes that have none yet.</summary>
public sealed class PlayerCreator : Component
{
    /// <summary>One for each stored number of a character.</summary>
    public SceneObject[] playerTemplates = [];
}

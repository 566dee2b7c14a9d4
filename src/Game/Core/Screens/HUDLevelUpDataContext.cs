namespace App.GUI.HUD.DataContexts;

/// <summary>The name on the banner of a new level.</summary>
public sealed class HUDLevelUpDataContext(string name = "")
{
    public string Name { get; private set; } = name;

    public void Initialize(string name) => Name = name;
}

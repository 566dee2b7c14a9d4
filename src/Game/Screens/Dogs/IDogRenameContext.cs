namespace App.GUI;

/// <summary>Whoever has a dog that can be called something else.</summary>
public interface IDogRenameContext : IEngineObject
{
    string Name { get; set; }
}

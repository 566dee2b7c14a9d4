namespace App.Interaction;

/// <summary>All cash machines of the city, which stand below it.</summary>
public sealed class ATMManager : Component
{
    public SceneObject[] Terminals => [.. Object.Children]; // open
}

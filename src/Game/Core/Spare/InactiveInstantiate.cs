namespace App.Core;

/// <summary>Copies templates without waking the copy.</summary>
public sealed class InactiveInstantiate : Component
{
    /// <summary>Nothing on the copy runs until somebody activates it.</summary>
    public SceneObject InstantiateInactive(SceneObject template)
    {
        var copy = template.Copy();
        copy.Active = false;
        return World.Place(copy);
    }
}

namespace App.AI;

/// <summary>
/// Base of everything that thinks for a person or a vehicle. Such scripts sit on a child object; the body's own components
/// sit on the object above it.
/// </summary>
public abstract class AbstractAIScript : Component
{
    /// <summary>Where the body's components are. Stays the same when the script's object is moved later.</summary>
    public Transform ComponentsRoot => field.OrNull() ?? (field = Transform.Parent!);
}

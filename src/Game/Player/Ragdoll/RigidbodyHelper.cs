namespace App.Player;

/// <summary>Keeps a body out of the simulation for as long as anybody wants it so.</summary>
public sealed class RigidbodyHelper : Component
{
    public event Action<bool>? OnKinematic;

    public void SetKinematic(bool kinematic, object setBy) => OnKinematic?.Invoke(kinematic); // open
}

namespace App.Player;

/// <summary>Keeps a body out of the simulation for as long as anybody wants it so.</summary>
public sealed class RigidbodyHelper : Component
{
    readonly HashSet<object> kinematicSetters = new(3);

    /// <summary>How the body was before anybody wanted anything.</summary>
    RigidbodyStateHolder rigidbodyStateHolder;

    public event Action<bool>? OnKinematic;

    Body Body => field.Exists() ? field : field = this.GetComponentSafe<Body>()!;

    public void SetKinematic(bool kinematic, object setBy)
    {
        if (!rigidbodyStateHolder.IsInitialize)
            rigidbodyStateHolder.Initialize(Body);
        if (kinematic)
            kinematicSetters.Add(setBy);
        else
            kinematicSetters.Remove(setBy);
        if (Body.isKinematic == kinematic || !kinematic && kinematicSetters.Count > 0)
            return;
        if (kinematic)
        {
            Body.SetIsKinematic(true, rigidbodyStateHolder);
            if (TryFindBelow(out Animator? animator))
                animator.rootMotion = false;
        }
        else
            Body.isKinematic = false;
        OnKinematic?.Invoke(kinematic);
    }
}

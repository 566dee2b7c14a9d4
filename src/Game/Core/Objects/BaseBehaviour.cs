namespace App.Base;

/// <summary>A component with shortcuts to its place in the world.</summary>
public abstract class BaseBehaviour : Component
{
    public Vector3 Position
    {
        get => Transform.Position;
        set => Transform.Position = value;
    }

    public Vector3 Forward => Transform.Forward;

    public void SetActive(bool isActive) => Object.Active = isActive;
}

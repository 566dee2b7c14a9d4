namespace App.Showpieces;

/// <summary>For a button that puts its object back.</summary>
public sealed class resetPosition : Component
{
    public Vector3 position;

    public void resetPos() => Transform.Position = position;
}

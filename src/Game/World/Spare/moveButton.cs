namespace App.Showpieces;

/// <summary>For a button that moves something a step.</summary>
public sealed class moveButton : Component
{
    public Transform? objectTransform;

    /// <summary>Metres.</summary>
    public Vector3 translate;

    public void onButton() => objectTransform.OrNull()?.LocalPosition += translate;
}

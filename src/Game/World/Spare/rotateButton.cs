namespace App.Showpieces;

/// <summary>For a button that turns something a step.</summary>
public sealed class rotateButton : Component
{
    public Transform? objectTransform;

    /// <summary>Degrees.</summary>
    public Vector3 rotation;

    public void onButton() => objectTransform.OrNull()?.LocalEulerAngles += rotation;
}

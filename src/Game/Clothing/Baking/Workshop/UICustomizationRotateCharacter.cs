namespace App.Clothing;

/// <summary>Turns somebody as the finger is drawn across him.</summary>
public sealed class UICustomizationRotateCharacter : Component, IDrag
{
    public Transform RotateTarget = null!;

    /// <summary>Degrees for each pixel.</summary>
    public float RotateSpeed = 0.5f;

    public void OnDrag(PointerEvent pointer) =>
        RotateTarget.LocalRotation *= Maths.Euler(0, -RotateSpeed * pointer.Movement.X);
}

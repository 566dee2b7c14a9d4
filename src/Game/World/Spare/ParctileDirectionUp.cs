namespace App.Showpieces;

/// <summary>Smoke rises, however its carrier turns.</summary>
public sealed class ParctileDirectionUp : Component
{
    protected override void OnFrame()
    {
        if (Transform.EulerAngles != Vector3.Zero)
            Transform.EulerAngles = Vector3.Zero;
    }
}

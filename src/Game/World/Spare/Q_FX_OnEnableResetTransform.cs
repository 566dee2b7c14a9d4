/*
 * Takes a fresh starting pose each time the object is enabled and restores it on disabling, so a
 * place given before showing is kept. Position and rotation are the world's, scale is local.
 */
namespace App.Effects;

/// <summary>Puts its object back when it is hidden, however it has moved meanwhile.</summary>
public sealed class Q_FX_OnEnableResetTransform : Q_FX_ScriptBase
{
    Vector3 startPosition;
    Quaternion startRotation;
    Vector3 startScale;

    protected override void Initialize()
    {
        (startPosition, startRotation, startScale) = (Transform.Position, Transform.Rotation, Transform.LocalScale);
        base.Initialize();
    }

    protected override void OnResetObject() { }

    protected override void OnEnabled() => Initialize();

    protected override void OnDisabled()
    {
        Transform.SetPose(startPosition, startRotation);
        Transform.LocalScale = startScale;
    }
}

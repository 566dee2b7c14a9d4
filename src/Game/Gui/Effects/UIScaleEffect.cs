/*
 * Gives UIEffectBase a scale to swing: the base picks the direction, and this class tells when an
 * end is reached and takes the step towards it. After the last counted swing Execute leaves the
 * base out, returns to the default scale and switches the effect off.
 */
namespace App.GUI.Effects;

/// <summary>Lets a button pulse.</summary>
public sealed class UIScaleEffect : UIEffectBase
{
    /// <summary>Of the scale, a second.</summary>
    public float speed = 2;
    public Vector3 fromValue = Vector3.One, toValue = new(1.3f), defaultValue = Vector3.One;

    /// <summary>
    /// Holds only when each axis has reached its goal: (1.3, 1.2, 1.3) against 1.3 isn't done yet.
    /// </summary>
    protected override bool IsUpPositionDone() => Vector3.Min(Transform.LocalScale, toValue) == toValue;

    protected override bool IsDownPositionDone() => Vector3.Max(Transform.LocalScale, fromValue) == fromValue;

    protected override bool IsDefaultState() => Transform.LocalScale == defaultValue;

    protected override void SetDeactive() => Transform.LocalScale = defaultValue;

    protected override void OnUpDirectionAction() => MoveTo(toValue);

    protected override void OnDownDirectionAction() => MoveTo(fromValue);

    protected override void Execute()
    {
        if (isReturnToDefaultPosition)
        {
            MoveTo(defaultValue);
            if (IsDefaultState())
                isReturnToDefaultPosition = isActivatedOnStart = false;
        }
        else
            base.Execute();
    }

    void MoveTo(Vector3 goal) => Transform.LocalScale = Maths.MoveTowards(Transform.LocalScale, goal, speed * Time.RealDelta);
}

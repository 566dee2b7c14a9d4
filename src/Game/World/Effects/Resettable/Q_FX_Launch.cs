namespace App.Effects;

/// <summary>Starts from its first place with the same speed each time the effect is shown.</summary>
public sealed class Q_FX_Launch : Component
{
    /// <summary>Metres a second, in the effect's own directions.</summary>
    public Vector3 velocity;

    Vector3 start;

    protected override void OnCreated() => start = Transform.LocalPosition;

    protected override void OnEnabled()
    {
        Transform.LocalPosition = start;
        if (TryFind(out Body? body))
            body.Velocity = Vector3.Transform(velocity, Object.Parent!.Transform.Rotation);
    }
}

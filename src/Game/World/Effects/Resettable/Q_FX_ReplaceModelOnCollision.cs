namespace App.Effects;

/// <summary>A solid thing that falls to loose pieces at its first hit.</summary>
public sealed class Q_FX_ReplaceModelOnCollision : Q_FX_ScriptBase
{
    public SceneObject? PhysicsObjects;

    /// <summary>There only until then.</summary>
    public SceneObject? WholeObjects;

    bool isCollided;

    /// <summary>Once each time the effect is shown.</summary>
    public event Action<Collision>? CollisionEnter;

    protected override void OnResetObject() => Show(isWhole: true);

    protected override void OnCollisionEnter(Collision collision)
    {
        if (isCollided)
            return;
        Show(isWhole: false);
        CollisionEnter?.Invoke(collision);
    }

    void Show(bool isWhole)
    {
        isCollided = !isWhole;
        PhysicsObjects.SetActiveSafe(!isWhole);
        WholeObjects.SetActiveSafe(isWhole);
        if (TryFind(out MeshRenderer? solid))
            solid.Enabled = isWhole;
        if (TryFind(out Body? body))
            (body.isKinematic, body.detectCollisions) = (!isWhole, isWhole);
    }
}

namespace App.Bosses;

/// <summary>Stands, and turns to the target before anything else, however high that is.</summary>
/// <param name="cosine">Of the angle within which the target is in front of him.</param>
public abstract class BossAIStateFacing(BossAIController brain, float cosine) : BossAIState(brain)
{
    /// <summary>Null while he still has to turn.</summary>
    protected SceneObject? target;

    protected override void OnEnter()
    {
        target = null;
        Halt(true);
    }

    protected override void OnUpdate(float deltaTime)
    {
        target = CurrentTarget;
        if (!target.Exists()
            || Vector3.Dot(Boss.Transform.Forward, Maths.SafeNormalize(Maths.Flat(target.Transform.Position - Position))) >= cosine)
            return;
        AIEntity.RotateTo(target.Transform.Position);
        target = null;
    }

    protected override void OnExit() => Halt(false);
}

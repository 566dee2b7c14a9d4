namespace App.Minigames.HairDressing;

/// <summary>Turns on the spot, step by step.</summary>
public sealed class RotateCommand(Customer customer, Vector3 goalDirection) : CommandBase(customer.Object)
{
    /// <summary>The cosine of what is left to turn; nobody sees less.</summary>
    const float Aligned = 0.995f;

    static readonly NameHash turnParamID = "Turn";

    protected override void OnExecute(float deltaTime)
    {
        var turned = Maths.RotateTowards(Owner.Transform.Rotation, Maths.LookRotation(goalDirection),
            customer.RotateSpeed * deltaTime * Maths.RadiansToDegrees);
        Owner.Transform.Rotation = turned;
        var isDone = Vector3.Dot(Owner.Transform.Forward, goalDirection) > Aligned;
        customer.Animator.SetFloat(turnParamID,
            isDone ? 0 : MathF.Sign(Maths.SignedAngle(Owner.Transform.Forward, goalDirection, Vector3.UnitY)));
        if (isDone)
            CommandStatus = CommandStatus.Done;
    }
}

namespace RouletteGame;

/// <summary>Rests where it lies until it is thrown.</summary>
public sealed class Ball : Component
{
    /// <summary>Metres a second; a slower one is not heard.</summary>
    const float HeardFrom = 2;

    public BallRandomPositioner rPos = null!;

    Body body = null!;

    /// <param name="strength">A force for one physics step.</param>
    public void Fire(float strength)
    {
        var start = Chance.Of(rPos.startPositions);
        Object.SetParent(rPos.Object.Parent);
        body.isKinematic = false;
        body.Velocity = body.AngularVelocity = Vector3.Zero;
        Transform.SetPose(start.Position, start.Rotation);
        body.AddForce(start.Right * strength);
    }

    protected override void OnCreated()
    {
        body = Find<Body>()!;
        body.isKinematic = true;
    }

    protected override void OnFrame()
    {
        if (!body.isKinematic && body.Velocity.Length() >= HeardFrom)
            AudioManager.instance.BallRolling();
        else
            AudioManager.instance.BallStopped();
    }
}

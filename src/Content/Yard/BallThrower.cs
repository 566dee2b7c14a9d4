namespace Content.Yard;

/// <summary>Throws a ball to where the camera looks. Only the latest balls stay.</summary>
sealed class BallThrower : Component
{
    public SceneObject? ball;
    public Key key = Key.F;
    public float speed = 23;
    public int most = 24;

    readonly Queue<SceneObject> thrown = [];

    protected override void OnFrame()
    {
        if (Input.Pressed(key) || Input.CursorCaptured && Input.Pressed(Key.MouseLeft))
            Throw();
    }

    void Throw()
    {
        // A little upwards, so that the ball comes down where the middle of the picture is.
        var direction = Maths.SafeNormalize(Transform.Forward + Transform.Up * 0.12f);
        var copy = ball!.Instantiate(Transform.Position + Transform.Forward * 1.5f, Transform.Rotation);
        copy.Find<Body>()!.Velocity = direction * speed;
        thrown.Enqueue(copy);
        if (thrown.Count > most)
            thrown.Dequeue().Destroy();
    }
}

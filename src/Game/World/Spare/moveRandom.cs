namespace App.Showpieces;

/// <summary>Pushes its body about like a fly.</summary>
public sealed class moveRandom : Component
{
    /// <summary>Metres a second, each way.</summary>
    public float speed = 1;

    /// <summary>Frames that it keeps a direction, and one more.</summary>
    public float timeUpdate = 2;

    Body? rb;
    float step;

    protected override void OnFirstFrame() => rb = Find<Body>();

    protected override void OnLateFrame()
    {
        step += Time.Delta;
        if (step <= timeUpdate * Time.Delta)
            return;
        step = 0;
        rb.OrNull()?.Velocity = new(Chance.Range(-speed, speed), Chance.Range(-speed, speed), Chance.Range(-speed, speed));
    }

    protected override void OnDisabled() => rb.OrNull()?.Velocity = Vector3.Zero;
}

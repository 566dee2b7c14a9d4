namespace Content.Yard;

/// <summary>The cart's little motor, which rises with the speed, and its wheels on the stones.</summary>
sealed class CartSound : Component
{
    public float idlePitch = 0.8f;
    public float pitchPerSpeed = 0.11f;

    public AudioSource? motor;
    public AudioSource? wheels;

    protected override void OnFrame()
    {
        var speed = MathF.Abs(Find<CartDriver>()!.Speed);
        motor!.pitch = idlePitch + speed * pitchPerSpeed;
        wheels!.volume = MathF.Min(1, speed / 12);
    }
}

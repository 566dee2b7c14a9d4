namespace App.Effects;

/// <summary>Shoots up whenever it is shown, stays, and goes again by itself: shards out of the ground, a wave that runs outwards.</summary>
public sealed class Swelling : Component
{
    /// <summary>Seconds: before it begins, in which it grows, for which it stays, and in which it goes.</summary>
    public float delay, growth = 0.15f, stay = 2, going = 0.6f;

    /// <summary>It becomes transparent instead of smaller.</summary>
    public bool fades;

    readonly MaterialOverrides look = new();
    Vector3 full;
    float begun;

    protected override void OnCreated()
    {
        full = Transform.LocalScale;
        if (fades && TryFind(out Renderer? renderer))
            renderer.Overrides = look;
    }

    protected override void OnEnabled()
    {
        begun = Time.Now + delay;
        Show();
    }

    protected override void OnFrame() => Show();

    void Show()
    {
        var age = Time.Now - begun;
        var grown = 1 - MathF.Pow(1 - Math.Clamp(age / growth, 0, 1), 3);
        var left = 1 - Math.Clamp((age - growth - stay) / going, 0, 1);
        if (fades)
            look.color = Color.White with { A = left };
        Transform.LocalScale = full * (fades ? grown : grown * left);
    }
}

namespace Content.Menu;

/// <summary>Circles slowly over the city, now nearer, now farther.</summary>
sealed class CityFlight : Component
{
    /// <summary>What it looks at.</summary>
    public Vector3 center = new(690, 62, 560);
    public float radius = 440;
    public float height = 135;

    /// <summary>Of the circle, in metres up and down, and in and out.</summary>
    public float swell = 45;
    public float degreesPerSecond = 2.2f;

    /// <summary>At first it sees the towers before the sunset.</summary>
    public float angle = 285;

    /// <summary>Degrees by which it looks past the middle, so that the title stands before the sky.</summary>
    public float aside = -9;

    ClothesShopCamera? mirror;
    DogShopCamera? kennel;
    GunShopCamera? armoury;

    protected override void OnCreated() =>
        (mirror, kennel, armoury) = (Find<ClothesShopCamera>(), Find<DogShopCamera>(), Find<GunShopCamera>());

    /// <summary>Waits as long as a hero, a dog or a weapon is looked at.</summary>
    protected override void OnLateFrame()
    {
        if (mirror.OrNull()?.Enabled == true || kennel.OrNull()?.Enabled == true || armoury.OrNull()?.Enabled == true)
            return;
        angle += degreesPerSecond * Time.Delta;
        var wave = MathF.Sin(angle * 2 * Maths.DegreesToRadians) * swell;
        var from = center + Vector3.Transform(new(0, 0, radius + wave), Maths.Euler(0, angle)) with { Y = height + wave };
        Transform.SetPose(from, Maths.LookRotation(center - from) * Maths.Euler(0, aside));
    }
}

namespace App.Scenery;

/// <summary>Sends up one firework after the other for as long as it is switched on.</summary>
public sealed class FireworkLauncher : Component
{
    /// <summary>Any of them, at random.</summary>
    public Firework[] fireworks = [];

    /// <summary>Seconds from one to the next.</summary>
    public float leastPause = 1.1f, longestPause = 2.6f;

    /// <summary>Metres to either side.</summary>
    public float width = 4;

    readonly DurationTimer pause = new();
    EffectsManager? effects;

    protected override void OnCreated() => effects = ServiceLocator.Get<EffectsManager>();

    protected override void OnEnabled() => pause.Run(Chance.Range(0, leastPause));

    protected override void OnFrame()
    {
        if (!pause.Done())
            return;
        pause.Run(Chance.Range(leastPause, longestPause));
        var aside = new Vector3(Chance.Range(-width, width), 0, Chance.Range(-width, width));
        effects.OrNull()?.GetEffect(Chance.Of(fireworks))!.Activate(Transform.Position + aside);
    }
}

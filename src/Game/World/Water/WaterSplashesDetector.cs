namespace App.Util;

/// <summary>Splashes where something fast meets the surface, as large as its speed and weight make it.</summary>
public sealed class WaterSplashesDetector : Component
{
    public GameplayEffect? WaterSplashEffect;

    /// <summary>Metres a second.</summary>
    public float Enter_MinMagnitude = 6, Enter_MaxMagnitude = 60;
    public float Leave_MinMagnitude = 6, Leave_MaxMagnitude = 60;
    public float MassContributionMultiplier = 0.01f;
    public Vector3 MaxScale = new(5);

    /// <summary>Seconds that pass between two at least.</summary>
    public float MaxDelayBetweenSplashes = 0.15f;

    /// <summary>One is still to be seen when the next ones follow.</summary>
    const int AtOnce = 3;

    /// <summary>When the pause after the last one is over.</summary>
    float lastSplashTime = -1;
    Collider thisCollider = null!;
    EffectsManager? effectsManager;

    /// <param name="force">Size, 0 to 1.</param>
    public void ManualSplash(Vector3 position, float force) => Splash(position.X, position.Z, force);

    /// <summary>On the surface. A larger splash is also louder.</summary>
    public void Splash(float xPos, float zPos, float scaleContribution)
    {
        var place = new Vector3(xPos, thisCollider.Bounds.Max.Y, zPos);
        if (WaterManager.IsInsideUnderwaterBlocker(place) || !effectsManager.Exists())
            return;
        var splash = effectsManager.GetEffect(WaterSplashEffect);
        if (!splash.Exists())
            return;
        splash.Transform.LocalScale = Maths.Lerp(Vector3.One, MaxScale, scaleContribution);
        splash.Activate(place);
    }

    protected override void OnCreated()
    {
        thisCollider = Find<Collider>()!;
        effectsManager = ServiceLocator.Get<EffectsManager>();
        effectsManager.OrNull()?.KeepSpare(WaterSplashEffect, AtOnce);
    }

    protected override void OnTriggerEnter(Contact contact) => TrySplash(contact, Enter_MinMagnitude, Enter_MaxMagnitude);

    protected override void OnTriggerExit(Contact contact) => TrySplash(contact, Leave_MinMagnitude, Leave_MaxMagnitude);

    void TrySplash(in Contact contact, float slowest, float fastest)
    {
        var (_, other, body) = contact;
        if (Time.Now <= lastSplashTime || !body.Exists() || !WhoIs.Compare(other, WhoIs.Masks.Splashable))
            return;
        var speed = body.Velocity.Length();
        if (speed <= slowest)
            return;
        var (x, z) = (other.Transform.Position.X, other.Transform.Position.Z);
        Splash(x, z, MathF.Min(speed, fastest) / (fastest - slowest) * body.mass * MassContributionMultiplier);
        lastSplashTime = Time.Now + MaxDelayBetweenSplashes;
    }
}

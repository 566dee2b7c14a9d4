/*
 * Lights the stars one after another, up to ea of them. OnFrame counts currentDelay down, lights
 * the star at currentEa and plans its sound. Once isEnd is set nothing moves until Reset, which
 * starts over but leaves ea as it is. ea must not exceed the length of starFX.
 */
namespace App.Dancing;

/// <summary>Shows the stars of a song one by one.</summary>
public sealed class starFxController : Component
{
    const float SecondsToSound = 0.3f;

    public SceneObject[] starFX = [];

    /// <summary>How many there are to show.</summary>
    public int ea;

    /// <summary>Seconds from one to the next.</summary>
    public float delay = 0.6f;

    int currentEa;
    float currentDelay;
    bool isEnd;
    DancingManager dancingMgr = null!;

    public static starFxController? Instance => ServiceLocator.Get<starFxController>();

    public void Reset()
    {
        foreach (var star in starFX)
        {
            foreach (var particles in star.FindAllBelow<ParticleSystem>(includeInactive: true))
                particles.Stop();
            star.Active = false;
        }
        (currentEa, isEnd, currentDelay) = (0, false, delay);
    }

    /// <summary>Higher with each star.</summary>
    public void PlayStarSound()
    {
        // Runs 0.3 seconds after its star, when currentEa has already moved on, so the first star
        // sounds at 1.1 and the second at 1.2.
        dancingMgr.starsSound.pitch = 1 + 0.1f * currentEa;
        dancingMgr.starsSound.Play();
    }

    protected override void OnFirstFrame()
    {
        dancingMgr = ServiceLocator.Get<DancingManager>(showError: true)!;
        Reset();
    }

    protected override void OnFrame()
    {
        if (isEnd)
            return;
        currentDelay -= Time.Delta;
        if (currentDelay > 0)
            return;
        currentDelay = delay;
        // With ea at 2 and a delay of 0.6, stars come at about 0.6 and 1.2 seconds, and the end at
        // 1.8.
        if (currentEa >= ea)
        {
            isEnd = true;
            return;
        }
        starFX[currentEa].Active = true;
        foreach (var particles in starFX[currentEa].FindAllBelow<ParticleSystem>())
            particles.Play();
        Invoke(PlayStarSound, SecondsToSound);
        currentEa++;
    }
}

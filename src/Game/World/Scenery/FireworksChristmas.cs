using System.Collections;

namespace App.Scenery;

/// <summary>
/// Two minutes of fireworks: the day turns to night, a few launchers at a time fire at random, go out one after the other, and the day
/// comes back.
/// </summary>
public sealed class FireworksChristmas : Component
{
    /// <summary>Brightness of the sky by day and during the show.</summary>
    public float exposureStart = 1.05f, exposureEnd = 0.1f;

    /// <summary>Seconds that the sky takes to change, and the first launcher to begin.</summary>
    public float fadeTiming = 3;

    /// <summary>More than fit into the show, which ends them.</summary>
    const int Changes = 50;

    /// <summary>As long as no more than so many launchers burn, none is put out; and so many burn at most.</summary>
    const int Few = 3, Most = 6;
    const float SecondsBetweenChanges = 4, ShowSeconds = 120, SecondsBetweenEnds = 1, SecondsOfDark = 3;

    Sky? sky;
    List<FireworkLauncher> allChildren = [];
    Routine? activation;

    /// <summary>How many burn. One that was drawn again while there were few burns on and counts twice.</summary>
    int counter;

    public float currentExposure { get; private set; }

    public void fadeDown() => StartRoutine(Fade(exposureStart, exposureEnd));

    public void fadeUp() => StartRoutine(Fade(exposureEnd, exposureStart));

    protected override void OnCreated()
    {
        sky = ServiceLocator.Get<Sky>();
        Expose(exposureStart);
    }

    protected override void OnFirstFrame()
    {
        allChildren = FindAllBelow<FireworkLauncher>();
        foreach (var launcher in allChildren)
            launcher.Object.Active = false;
        fadeDown();
        activation = StartRoutine(Play());
    }

    /// <summary>Whoever leaves in the middle of the show finds the day as it was.</summary>
    protected override void OnDestroyed() => Expose(exposureStart);

    IEnumerator Fade(float from, float to)
    {
        for (var elapsed = 0f; elapsed < fadeTiming;)
        {
            yield return new WaitEndOfFrame();
            elapsed += Time.Delta;
            Expose(float.Lerp(from, to, Math.Clamp(elapsed / fadeTiming, 0, 1)));
        }
    }

    IEnumerator Play()
    {
        yield return new WaitSeconds(fadeTiming);
        StartRoutine(End());
        for (var change = 0; change < Changes; change++)
        {
            yield return new WaitSeconds(SecondsBetweenChanges);
            Switch(Chance.Of(allChildren).Object);
        }
    }

    /// <summary>Only a few burn at once.</summary>
    void Switch(SceneObject launcher)
    {
        if (launcher.Active ? counter <= Few : counter < Most)
        {
            launcher.Active = true;
            counter++;
        }
        else if (launcher.Active)
        {
            launcher.Active = false;
            counter--;
        }
    }

    IEnumerator End()
    {
        yield return new WaitSeconds(ShowSeconds);
        activation!.Stop();
        foreach (var launcher in allChildren)
        {
            yield return new WaitSeconds(SecondsBetweenEnds);
            launcher.Object.Active = false;
        }
        yield return new WaitSeconds(SecondsOfDark);
        fadeUp();
    }

    void Expose(float exposure)
    {
        currentExposure = exposure;
        if (sky.Exists())
            sky.exposure = exposure;
    }
}

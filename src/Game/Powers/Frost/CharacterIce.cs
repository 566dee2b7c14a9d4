using System.Collections;

namespace App.Powers;

/// <summary>Freezes somebody or something through: a statue of ice that bursts after a while. Nobody survives it.</summary>
public sealed class CharacterIce : Statue
{
    public Light? freezeLight;

    /// <summary>How bright the light is at first and in the end, and the seconds between.</summary>
    public float fadeStart = 4, fadeEnd, fadeTime = 1;

    int ownLayer;

    public void Initialize(SceneObject target)
    {
        ownLayer = target.Layer;
        Prepare(target);
    }

    public void TurnToStone()
    {
        if (isFrozen)
            return;
        Freeze();
        rootNode.Layer = Layers.Default;
        StartRoutine(Burst());
        StartRoutine(FadeLight());
    }

    public IEnumerator FadeLight()
    {
        for (var t = 0f; t < fadeTime && freezeLight.Exists(); t += Time.Delta)
        {
            freezeLight.intensity = Maths.Lerp(fadeStart, fadeEnd, t / fadeTime);
            yield return null;
        }
    }

    protected override void Release()
    {
        base.Release();
        shatterFX.SetActiveSafe(false);
        rootNode.Layer = ownLayer;
    }

    IEnumerator Burst()
    {
        yield return new WaitSeconds(frozenWaitTime);
        if (!isFrozen)
            yield break;
        Hold(false);
        rootNode.Find<Health>().OrNull()?.Kill(0, null);
        shatterFX.SetActiveSafe(true);
    }
}

using System.Collections;

namespace App.Powers;

/// <summary>Freezes somebody or something through: a statue of ice that bursts after a while. Nobody survives it.</summary>
public sealed class CharacterIce : Component, IResetable
{
    /// <summary>Seconds for which the statue stands.</summary>
    public float frozenWaitTime = 2.5f;

    /// <summary>The ice.</summary>
    public Material? stoneMaterial;
    public SceneObject? freezeFX, shatterFX;
    public Light? freezeLight;

    /// <summary>How bright the light is at first and in the end, and the seconds between.</summary>
    public float fadeStart = 4, fadeEnd, fadeTime = 1;

    SceneObject rootNode = null!;
    StoneLook look = null!;
    bool isVehicle, isFrozen, isHeld, wasKinematic;
    int ownLayer;

    public void Initialize(SceneObject target)
    {
        (rootNode, isVehicle, ownLayer) = (target, target.CompareTagSafe(Tags.Vehicle), target.Layer);
        look = new(target, this);
        freezeFX.SetActiveSafe(false);
        shatterFX.SetActiveSafe(false);
        target.Find<Resetor>().OrNull()?.Add(this);
    }

    public void TurnToStone()
    {
        if (isFrozen)
            return;
        isFrozen = true;
        look.Wear(stoneMaterial!);
        freezeFX.SetActiveSafe(true);
        rootNode.Layer = Layers.Default;
        Hold(true);
        StartRoutine(Freeze());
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

    /// <summary>Somebody else gets this body, or somebody has brought him back.</summary>
    public void ResetStates()
    {
        if (!isFrozen)
            return;
        isFrozen = false;
        look.TakeOff();
        freezeFX.SetActiveSafe(false);
        shatterFX.SetActiveSafe(false);
        rootNode.Layer = ownLayer;
        Hold(false);
    }

    IEnumerator Freeze()
    {
        yield return new WaitSeconds(frozenWaitTime);
        if (!isFrozen)
            yield break;
        Hold(false);
        rootNode.Find<Health>().OrNull()?.Kill(0, null);
        LoosenLimbs();
        shatterFX.SetActiveSafe(true);
    }

    /// <summary>Once: whoever lies limp afterwards holds his body himself.</summary>
    void Hold(bool isHeld)
    {
        if (this.isHeld == isHeld)
            return;
        this.isHeld = isHeld;
        if (!isVehicle)
            rootNode.Find<Animator>().OrNull()?.Enabled = !isHeld;
        if (rootNode.Find<Body>().OrNull() is not { } body)
            return;
        if (isHeld)
            wasKinematic = body.isKinematic;
        body.isKinematic = isHeld || wasKinematic;
    }

    /// <summary>What is left of a person touches nothing and sinks into the ground. Whoever falls in a later life is solid again.</summary>
    void LoosenLimbs()
    {
        if (!isVehicle && rootNode.TryFind(out RagdollHelper? ragdoll))
            foreach (var part in ragdoll.BodyParts)
                part.collider.OrNull()?.Enabled = false;
    }
}

/*
 * Each reset puts the original material back and starts a new countdown to the replacement;
 * disabling restores the original too.
 */
using System.Collections;

namespace App.Effects;

/// <summary>Changes its look some time after it was shown: embers that go out.</summary>
public sealed class Q_FX_ReplaceMaterialByTime : Q_FX_ScriptBase
{
    public Material OriginalMaterial = Color.White;
    public Material ReplacementMaterial = Color.White;

    /// <summary>Seconds.</summary>
    public float TimeDelay = 1;

    MeshRenderer mshRend = null!;
    Routine? change;

    public void ReplaceObject() => mshRend.material = ReplacementMaterial;

    protected override void Initialize()
    {
        mshRend = Find<MeshRenderer>()!;
        base.Initialize();
    }

    protected override void OnResetObject()
    {
        mshRend.material = OriginalMaterial;
        Object.Active = true;
        // Without this, a reset 0.6 seconds into a delay of 1 would let the old countdown swap the
        // material after 0.4 seconds.
        StopRoutine(change);
        change = StartRoutine(ReplaceLater());
    }

    protected override void OnDisabled()
    {
        // Until Initialize has run, mshRend is still null.
        if (IsInitialized)
            mshRend.material = OriginalMaterial;
    }

    IEnumerator ReplaceLater()
    {
        yield return new WaitSeconds(TimeDelay);
        ReplaceObject();
    }
}

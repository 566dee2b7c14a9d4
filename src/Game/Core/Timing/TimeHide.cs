using System.Collections;

namespace App.Core;

/// <summary>Hides its object some time after it has come up.</summary>
public sealed class TimeHide : Component
{
    /// <summary>Real seconds.</summary>
    public float Timed = 3;

    protected override void OnEnabled() => StartRoutine(Hide());

    IEnumerator Hide()
    {
        yield return new WaitRealSeconds(Timed);
        Object.Active = false;
    }
}

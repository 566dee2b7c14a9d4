/*
 * Holds one random throttle and steering for up to three seconds, then draws both anew, for as
 * long as the component is enabled.
 */
using System.Collections;

namespace App.Vehicles.Toys;

/// <summary>Drives about without a plan.</summary>
public sealed class AIControl : CarControl
{
    const float LongestWay = 3;

    protected override void OnFirstFrame() => StartRoutine(Roam());

    IEnumerator Roam()
    {
        while (Enabled)
        {
            ControlCar(Chance.Range(-1, 2), Chance.Range(-1, 2));
            yield return new WaitSeconds(Chance.Range(0, LongestWay));
        }
    }
}

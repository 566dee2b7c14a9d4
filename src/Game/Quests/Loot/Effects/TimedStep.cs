using System.Collections;

namespace App.Quests;

/// <summary>The step of a show that plays at present. The next one can't begin before it is over; it ends with its object, too.</summary>
struct TimedStep
{
    Routine? step;

    public readonly bool IsDone => step is not { IsDone: false };

    public void Begin(Component show, IEnumerator next) => step = show.StartRoutine(next);

    public void Break()
    {
        step?.Stop();
        step = null;
    }
}

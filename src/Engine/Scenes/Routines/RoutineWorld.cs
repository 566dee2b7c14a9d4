/*
 * Holds the started routines in one list and advances those whose wait belongs to the moment being
 * stepped. Stopping only marks a routine as done; the end-of-frame step takes it out of this list
 * and its owner's.
 */
using System.Collections;

namespace Engine.Scenes;

/// <summary>All routines under way, stepped in the order in which they were started.</summary>
internal static class RoutineWorld
{
    static readonly List<Routine> running = [];

    public static Routine Start(Component owner, IEnumerator steps)
    {
        var routine = new Routine(owner, steps);
        if (!owner.Exists() || !owner.Object.ActiveInHierarchy)
        {
            Log.Warning($"{owner.GetType().Name} cannot start a routine while its object is inactive.");
            routine.Stop();
            return routine;
        }
        (owner.Routines ??= []).Add(routine);
        running.Add(routine);
        // Runs up to the first wait inside this call, so the routine may already be done when the
        // caller receives it.
        routine.Advance();
        return routine;
    }

    public static void Step(RoutineMoment moment)
    {
        var end = running.Count;
        if (end == 0)
            return;
        // Routines started during the pass have already run to their first wait and are left out.
        // The second check covers a list emptied by Reset meanwhile.
        for (var i = 0; i < end && i < running.Count; i++)
            if (!running[i].IsDone && running[i].Moment == moment)
                running[i].Advance();
        if (moment == RoutineMoment.EndOfFrame)
            running.RemoveAll(static routine =>
            {
                if (routine.IsDone)
                    routine.Owner.Routines?.Remove(routine);
                return routine.IsDone;
            });
    }

    public static void StopAllOf(Component owner)
    {
        if (owner.Routines is not { Count: > 0 } own)
            return;
        foreach (var routine in own)
            routine.Stop();
        own.Clear();
    }

    public static void Reset() => running.Clear();
}

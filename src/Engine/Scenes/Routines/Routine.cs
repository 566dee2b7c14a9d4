using System.Collections;

namespace Engine.Scenes;

/// <summary>
/// Work spread over frames: an iterator that yields null for the next frame, a <see cref="Wait"/>, another routine, or an
/// iterator to run first.
/// </summary>
public sealed class Routine
{
    readonly Stack<IEnumerator> steps = [];
    object? waitingFor;
    int waitingSinceFrame = -1;

    internal Routine(Component owner, IEnumerator first)
    {
        Owner = owner;
        steps.Push(first);
    }

    public bool IsDone { get; private set; }

    internal Component Owner { get; }

    internal double WaitingSince { get; private set; }

    internal double WaitingSinceReal { get; private set; }

    internal RoutineMoment Moment => waitingFor is Wait wait ? wait.Moment : RoutineMoment.Frame;

    public void Stop() => IsDone = true;

    /// <summary>Goes on if its wait is over. An exception ends it.</summary>
    internal void Advance()
    {
        if (Moment == RoutineMoment.Frame && waitingSinceFrame == Time.FrameCount)
            return;
        if (waitingFor is Wait wait && !wait.IsOver(this) || waitingFor is Routine { IsDone: false })
            return;
        try
        {
            RunToNextWait();
        }
        catch (Exception exception)
        {
            IsDone = true;
            Log.Exception(exception, Owner);
        }
    }

    void RunToNextWait()
    {
        while (!IsDone)
        {
            if (!steps.Peek().MoveNext())
            {
                steps.Pop();
                IsDone |= steps.Count == 0;
                continue;
            }
            if (steps.Peek().Current is IEnumerator inner)
            {
                steps.Push(inner);
                continue;
            }
            waitingFor = steps.Peek().Current;
            WaitingSince = Time.FrameTime;
            WaitingSinceReal = Time.ExactRealNow;
            waitingSinceFrame = Time.FrameCount;
            return;
        }
    }
}

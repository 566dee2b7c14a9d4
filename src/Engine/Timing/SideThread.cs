using System.Runtime.CompilerServices;

namespace Engine.Timing;

/// <summary>
/// Does small pieces of work beside the game, one after the other. Handing one over takes no memory, while the system's own threads come
/// and go and need some each time.
/// </summary>
public static class SideThread
{
    static readonly Queue<IThreadPoolWorkItem> waiting = new(64);

    static SideThread() => new Thread(Work) { Name = nameof(SideThread), IsBackground = true }.Start();

    public static void Do(IThreadPoolWorkItem work)
    {
        lock (waiting)
        {
            waiting.Enqueue(work);
            Monitor.Pulse(waiting);
        }
    }

    static void Work()
    {
        while (true)
            DoNext();
    }

    /// <summary>Apart, so that what was done last isn't held on to while nothing is to be done.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    static void DoNext()
    {
        var work = Next();
        try
        {
            work.Execute();
        }
        catch (Exception fault)
        {
            // On a thread of its own it would end the game.
            Log.Exception(fault, work);
        }
    }

    static IThreadPoolWorkItem Next()
    {
        lock (waiting)
        {
            IThreadPoolWorkItem? next;
            while (!waiting.TryDequeue(out next))
                Monitor.Wait(waiting);
            return next;
        }
    }
}

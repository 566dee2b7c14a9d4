/*
 * Counts the time handed to Update until Duration is reached, then stops and calls Done. The owner
 * passes three callbacks to Initialize, which must come first because Start, Stop and Release call
 * them unchecked. Subclasses hook in through the On methods and may set ElapsedTime back to make
 * the wait begin again.
 */
namespace App.Util.Performance;

/// <summary>
/// Watches something and tells when it has lasted for a while. Comes from <see cref="PerformanceMonitor.GetMonitor{T}"/>.
/// </summary>
public abstract class Monitor
{
    Action<Monitor>? started, stopped, released;

    public Action<Monitor>? Done { get; set; }

    public float ElapsedTime { get; protected set; }

    /// <summary>Zero or less: without end.</summary>
    public float Duration { get; private set; }

    public void Initialize(Action<Monitor> start, Action<Monitor> stop, Action<Monitor> release)
    {
        (started, stopped, released) = (start, stop, release);
        OnInitialize();
    }

    public void Start(float duration)
    {
        (Duration, ElapsedTime) = (duration, 0);
        started!(this);
        OnStart();
    }

    public void Restart() => Start(Duration);

    public void Stop()
    {
        stopped!(this);
        OnStop();
    }

    /// <summary>Gives it back: somebody else may get it next.</summary>
    public void Release()
    {
        // Comes before the callback, which may clean the state that a subclass still wants to
        // read.
        OnRelease();
        released!(this);
    }

    public void Clean()
    {
        (ElapsedTime, Duration, Done) = (0, 0, null);
        OnClean();
    }

    public void Update(float deltaTime, object param)
    {
        ElapsedTime += deltaTime;
        if (Duration > 0)
            ElapsedTime = MathF.Min(ElapsedTime, Duration);
        OnUpdate(deltaTime, param);
        // Tested after OnUpdate, which may have set ElapsedTime back to 0; the run then goes on.
        if (Duration <= 0 || ElapsedTime < Duration)
            return;
        // Stops before Done is told, so a handler that calls Restart isn't undone by a later stop.
        Stop();
        OnDone();
        Done?.Invoke(this);
    }

    protected virtual void OnInitialize() { }

    protected virtual void OnStart() { }

    protected virtual void OnStop() { }

    protected virtual void OnRelease() { }

    protected virtual void OnClean() { }

    protected virtual void OnDone() { }

    protected virtual void OnUpdate(float deltaTime, object param) { }
}

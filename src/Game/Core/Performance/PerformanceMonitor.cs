namespace App.Util.Performance;

/// <summary>Measures the frame rate, second by second of real time, and tells it to all running monitors. Comes by itself.</summary>
public sealed class PerformanceMonitor : Component
{
    /// <summary>Real seconds.</summary>
    public const float UPDATE_INTERVAL = 1;

    static readonly Kept<PerformanceMonitor?> instance = new(() => null);

    readonly List<FPSMonitor> running = new(4);
    readonly List<Monitor> released = new(4);
    float sum, timeLeft, rate;
    int frames;

    /// <summary>The rate as monitors take it; a steady one takes no new memory.</summary>
    object told = 0f;

    public static float GetCurrentFPS() => GetOrCreateInstance().rate;

    /// <summary>A released one of that kind, or a new one. It belongs to the caller until he releases it.</summary>
    public static T GetMonitor<T>() where T : Monitor, new()
    {
        var owner = GetOrCreateInstance();
        var last = owner.released.FindLastIndex(static monitor => monitor is T);
        if (last >= 0)
        {
            var used = (T)owner.released[last];
            owner.released.RemoveAt(last);
            return used;
        }
        var monitor = new T();
        monitor.Initialize(owner.StartMonitor, owner.StopMonitor, owner.ReleaseMonitor);
        return monitor;
    }

    public static void ReleaseAllMonitors()
    {
        if (!instance.Value.Exists())
            return;
        var running = instance.Value.running;
        for (var i = running.Count - 1; i >= 0; i--)
            running[i].Release();
    }

    public static PerformanceMonitor GetOrCreateInstance()
    {
        if (!instance.Value.Exists())
            World.Place(new SceneObject("PerformanceMonitor") { Components = { new PerformanceMonitor() } });
        return instance.Value!;
    }

    protected override void OnCreated()
    {
        if (instance.Value.Exists())
        {
            Object.Destroy();
            return;
        }
        instance.Value = this;
        Object.KeepAcrossScenes();
    }

    protected override void OnFrame()
    {
        sum += 1 / Time.RealDelta;
        timeLeft -= Time.RealDelta;
        frames++;
        if (timeLeft > 0)
            return;
        rate = sum / frames;
        if (rate != (float)told)
            told = rate;
        (sum, timeLeft, frames) = (0, UPDATE_INTERVAL, 0);
        for (var i = running.Count - 1; i >= 0; i--)
            running[i].Update(UPDATE_INTERVAL, told);
    }

    public void StartMonitor(Monitor? monitor)
    {
        if (monitor is FPSMonitor watching && !running.Contains(watching))
            running.Add(watching);
    }

    public void StopMonitor(Monitor? monitor)
    {
        if (monitor is FPSMonitor watching)
            running.Remove(watching);
    }

    public void ReleaseMonitor(Monitor monitor)
    {
        StopMonitor(monitor);
        monitor.Clean();
        released.Add(monitor);
    }
}

using App;
using App.Core;

namespace Bots;

/// <summary>Counts whom somebody has before his eyes who only stands and looks, and how often one of them does something.</summary>
public sealed class Company
{
    /// <summary>Metres, and seconds between two looks.</summary>
    const float Near = 40, Interval = 0.2f;

    /// <summary>Seconds for which what somebody does is no longer news.</summary>
    const float News = 6;

    static readonly NameHash usual = "Base Layer.Grounded";

    readonly List<SceneObject> found = new(128);
    readonly Dictionary<SceneObject, (int Deed, float At)> deeds = [];
    readonly List<int> counts = [];
    float nextLook, lastEvent = Time.Now, longestPause;
    int events;

    /// <summary>In sight at once.</summary>
    public float Mean => (float)counts.DefaultIfEmpty().Average();

    /// <summary>Seconds between two things worth a look, and the longest wait for one.</summary>
    public float Pause => counts.Count * Interval / Math.Max(1, events);

    public float LongestPause => MathF.Max(longestPause, Time.Now - lastEvent);

    /// <summary>Share of the time with at least so many in sight.</summary>
    public float ShareWith(int people) => counts.Count == 0 ? 0 : (float)counts.Count(count => count >= people) / counts.Count;

    /// <summary>Called after every frame.</summary>
    public void Look()
    {
        if (Time.Now < nextLook)
            return;
        nextLook = Time.Now + Interval;
        World.FindAllByTag(Tags.Enemy, found);
        var seen = 0;
        foreach (var person in found)
            if (person.Root.Tag != Tags.Vehicle && Eyesight.Sees(person.Transform.Position, Near))
            {
                seen++;
                Watch(person);
            }
        counts.Add(seen);
    }

    void Watch(SceneObject person)
    {
        if (!person.TryFind(out Animator? animator))
            return;
        var deed = (animator.IsInTransition() ? animator.GetNextState() : animator.GetState()).PathHash;
        if (!deeds.TryGetValue(person, out var last))
            last = (deed, float.MinValue);
        if (deed != last.Deed && deed != usual.Value && Time.Now > last.At + News)
        {
            events++;
            longestPause = MathF.Max(longestPause, Time.Now - lastEvent);
            lastEvent = last.At = Time.Now;
        }
        deeds[person] = (deed, last.At);
    }
}

using System.Collections;

namespace Engine.Animation;

/// <summary>The events of a clip by their times; those of the same time in the order in which they were written.</summary>
public sealed class ClipEventList : IEnumerable<ClipEvent>
{
    const double Hair = 1e-5;

    readonly List<ClipEvent> events = [];

    public void Add(float at, string method) => Insert(at, method, null);

    public void Add(float at, string method, int argument) => Insert(at, method, argument);

    public void Add(float at, string method, float argument) => Insert(at, method, argument);

    public void Add(float at, string method, string argument) => Insert(at, method, argument);

    public IEnumerator<ClipEvent> GetEnumerator() => events.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    /// <summary>
    /// Notes what happens between two times, counted in whole clips: an event when its moment is reached, and one at the very
    /// start only when the clip begins there.
    /// </summary>
    internal void Note(double from, double to, bool loop, bool begins, NoticeQueue notices)
    {
        if (events.Count == 0)
            return;
        // Fifty steps of 0.02 s are a hair less than a second.
        (from, to) = (begins ? from : from + Hair, to + Hair);
        var lastRound = loop ? Math.Floor(to) : 0;
        for (var round = loop ? Math.Floor(from) : 0; round <= lastRound; round++)
            foreach (var found in events)
            {
                var moment = round + found.At;
                if (moment <= to && (moment > from || begins && moment == from))
                    notices.Add(found);
            }
    }

    void Insert(float at, string method, object? argument)
    {
        var place = events.FindIndex(other => other.At > at);
        events.Insert(place < 0 ? events.Count : place, new(at, method, argument));
    }
}

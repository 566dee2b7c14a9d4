namespace App.AI;

/// <summary>
/// The officers on foot who are sent after a wanted hero: those who are nearest to where he was seen, more with every star. An officer
/// with a gun keeps him at a distance, so another goes with him.
/// </summary>
sealed class SearchParty
{
    /// <summary>Seconds after which others may be nearer.</summary>
    const float Interval = 2;

    /// <summary>Metres from the place.</summary>
    const float Close = 20;

    /// <summary>How many who can arrest him are sent for no star, one, two and so on.</summary>
    static readonly int[] hands = [0, 1, 2, 4, 8];

    readonly DurationTimer timer = new();
    readonly List<Resetor> officers = new(16);
    readonly Comparison<Resetor> byDistance;
    Vector3 place;
    int size;

    public SearchParty()
    {
        byDistance = (one, other) => DistanceOf(one).CompareTo(DistanceOf(other));
        timer.FakeDone(Interval);
    }

    /// <summary>The first of them is there, be it below a roof.</summary>
    public bool HasCome => size > 0 && Maths.Flat(officers[0].Transform.Position - place).Length() < Close;

    public bool Includes(Transform officer)
    {
        for (var i = 0; i < size; i++)
            if (officers[i].Transform == officer)
                return true;
        return false;
    }

    public void Disband() => size = 0;

    public void Gather(HumanPooler? police, Vector3 place, int stars)
    {
        if (!timer.Done() || !police.Exists())
            return;
        timer.Run(Interval);
        this.place = place;
        officers.Clear();
        police.GetSpawned(officers, includeHumansInOtherObjects: false);
        officers.RemoveAll(static officer => officer.Find<Health>().OrNull()?.Dead() != false);
        officers.Sort(byDistance);
        size = 0;
        for (var missing = hands[Math.Min(stars, hands.Length - 1)]; missing > 0 && size < officers.Count; size++)
            if (officers[size].FindBelow<AITransitions>().OrNull()?.IsArmed != true)
                missing--;
    }

    float DistanceOf(Resetor officer) => Vector3.Distance(officer.Transform.Position, place);
}

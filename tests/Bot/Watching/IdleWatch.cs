namespace Bots;

/// <summary>
/// Finds people who stand about for no reason, such as a bench or a post, for two minutes, and those who stand or sit there like a statue.
/// </summary>
sealed class IdleWatch(Findings findings)
{
    /// <summary>Seconds, and metres around the spot.</summary>
    const float Longest = 120, Spot = 0.7f;

    /// <summary>Seconds: no ice and no storm holds anybody for so long.</summary>
    const float Held = 20;

    readonly Lasting lasting = new();
    readonly Dictionary<SceneObject, (Vector3 Spot, float Since)> standing = [];
    readonly HashSet<SceneObject> present = [];

    public void Forget()
    {
        standing.Clear();
        lasting.Forget();
    }

    public void Look(List<SceneObject> people)
    {
        present.Clear();
        foreach (var person in people)
        {
            if (lasting.IsTooLong(person, "statue", IsStatue(person), Held))
                findings.Add("stands or sits like a statue", $"{Account.Of(person)} on {person.Root.Name}, {Account.Doing(person)}");
            if (person.Parent.Exists() || person.Find<Health>().OrNull()?.Dead() != false
                || person.FindBelow<PastimeAIModule>().OrNull() is not { IsSettled: false }
                || person.FindBelow<PostAIModule>().OrNull() is { IsActiveAndEnabled: true })
                continue;
            present.Add(person);
            var place = person.Transform.Position;
            if (!standing.TryGetValue(person, out var last) || Vector3.Distance(last.Spot, place) > Spot)
                standing[person] = (place, Time.Now);
            else if (Time.Now - last.Since > Longest)
            {
                findings.Add("stands for no reason", $"{Account.Of(person)}, {Account.Doing(person)}");
                standing[person] = (place, Time.Now);
            }
        }
        foreach (var gone in standing.Keys.Where(person => !present.Contains(person)).ToArray())
            standing.Remove(gone);
    }

    static bool IsStatue(SceneObject person) =>
        person.FindBelow<Animator>().OrNull()?.speed == 0 && person.Find<Health>().OrNull()?.Dead() == false;
}

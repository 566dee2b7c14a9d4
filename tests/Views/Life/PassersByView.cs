/*
 * Takes the hero to each corner named in CORNERS, waits ten seconds there and films up to PEOPLE
 * persons, the nearest first. The steps share the set of those already filmed, so nobody appears
 * twice, even at another corner.
 */
using App;
using App.AI;
using Bots;
using static Views.Life.Onlooker;

namespace Views.Life;

/// <summary>People at a few corners, one after the other and from close by: a film of what each does there.</summary>
public sealed class PassersByView : View
{
    static readonly string[] wanted = (Environment.GetEnvironmentVariable("CORNERS") ?? "Old town,Park gate").Split(',');
    static readonly int peopleEach = int.Parse(Environment.GetEnvironmentVariable("PEOPLE") ?? "3");

    readonly HashSet<SceneObject> filmed = [];

    public override string Scene => "SmallCity (Simple)";

    /// <summary>
    /// "Old town" with three people gives the films old-town-1, old-town-2 and old-town-3.
    /// </summary>
    public override IReadOnlyList<Step> Steps =>
        [Wait(3), .. wanted.SelectMany(corner => (Step[])[Put(Array.Find(StreetCorners.All, at => at.Name == corner).Place), Wait(10),
            .. Enumerable.Range(1, peopleEach).Select(number => Film($"{corner.ToLowerInvariant().Replace(' ', '-')}-{number}"))])];

    Step Film(string name) => stage =>
    {
        var hero = World.FindByTag(Tags.Player)!.Transform.Position;
        // Only people without a parent object count, and only within 40 m of the hero. If none is
        // left, the step ends without a film.
        if ((World.FindAllByTag(Tags.Enemy).Where(person => !person.Parent.Exists() && !filmed.Contains(person)
            && Vector3.Distance(person.Transform.Position, hero) < 40)
            .MinBy(person => Vector3.Distance(person.Transform.Position, hero))).OrNull() is not { } person)
            return;
        filmed.Add(person);
        // From the street's side: behind somebody there is often a wall.
        var (at, toHero) = (person.Transform.Position, Maths.SafeNormalize(Maths.Flat(hero - person.Transform.Position)));
        // The eye stands 4.2 m from the person towards the hero, and looks back along that line.
        var from = at + toHero * 4.2f + new Vector3(0, 1.7f, 0);
        Watch(from, Maths.EulerOf(Maths.LookRotation(-toHero)).Y, 8)(stage);
        stage.TakeFilm(name, 6, 0.6f);
        Console.WriteLine($"  {name}: {person.Name}, {person.FindBelow<NavmeshWalker>().OrNull()?.State}");
    };
}

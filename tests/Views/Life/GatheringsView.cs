/*
 * Films one gathering for each name in KINDS, or for the built-in list when that variable is
 * missing. After two seconds each kind gets a step of its own: it stands the hero beside one group
 * after another until a group is complete, then moves the onlooker's eye there and films it.
 */
using App;
using App.AI;
using static Views.Life.Onlooker;

namespace Views.Life;

/// <summary>One of each kind of what people do along the streets, from a few steps away and over some seconds.</summary>
public sealed class GatheringsView : View
{
    static readonly string[] kinds =
        (Environment.GetEnvironmentVariable("KINDS")
            ?? "Musician,Birds,Leaner,Caller,Shoppers,Chat,Photographer,Workers,Sweeper,Reader,Jogger").Split(',');

    public override string Scene => "SmallCity (Simple)";

    public override IReadOnlyList<Step> Steps => [Wait(2), .. kinds.Select(Visit)];

    static Step Visit(string kind) => stage =>
    {
        // Each try plays two seconds, so 25 groups without success cost 50 seconds before the
        // warning.
        foreach (var gathering in World.FindAll<RestingPlace>().Select(static place => place.Object.Parent).Distinct()
            .Where(group => group.Exists() && group.Name == kind).Take(25))
        {
            var (at, hero) = (gathering!.Transform, World.FindByTag(Tags.Player)!);
            hero.Transform.Position = at.TransformPoint(new(9, 0.1f, -1.4f));
            stage.Play(2);
            // One free place is enough to send the search on to the next group.
            if (!gathering.FindAllBelow<RestingPlace>().TrueForAll(static place => !place.IsFree))
                continue;
            Watch(at.TransformPoint(new(2.4f, 1.7f, -5.2f)), at.EulerAngles.Y - 28, 6)(stage);
            stage.TakeFilm(kind.ToLowerInvariant(), 4, 1.3f);
            return;
        }
        Log.Warning($"Nobody has come for '{kind}'.");
    };
}

using Content.Animators;
using Content.Clips.Streets;

namespace Content.Bystanders;

/// <summary>What there is to do in the streets.</summary>
static class Occupations
{
    public static readonly Occupation
        Phone = Doing("Phone", ["Phone"], Leisure.LeanWithPhone),
        Call = Doing("Call", ["Phone"], Leisure.LeanOnCall),
        Browse = Doing("Browse", [], Leisure.Browse),
        Read = Doing("Read", ["Newspaper"], Leisure.Read),
        FeedBirds = Doing("Feed birds", ["Crumbs"], Leisure.FeedBirds),
        Photograph = Doing("Photograph", ["Camera"], Leisure.Photograph),
        Stretch = Doing("Stretch", [], Leisure.Stretch),
        Enjoy = Doing("Enjoy music", [], Leisure.Sway, Leisure.Sway, Leisure.Applaud),
        Play = Doing("Play", ["PlayedGuitar"], Labour.Strum),
        Sweep = Doing("Sweep", ["Broom"], Labour.Sweep),
        Serve = Doing("Serve", [], Labour.Serve),
        Drink = Doing("Drink", ["Cup"], Labour.Drink),
        Pause = Doing("Have a break", ["Cup", "Helmet"], Labour.Drink),
        Talk = new() { Name = "Talk", movements = [.. ((string[])["Talk", "Listen", "Talk", "Laugh"]).Select(static name => $"Base Layer.WaitMachine.{name}")] };

    static Occupation Doing(string name, string[] things, params AnimationClip[] clips) => new()
    {
        Name = name, movements = [.. clips.Select(StreetStates.Of)],
        things = [.. things.Select(static thing => Resources.Load<SceneObject>($"Belongings/{thing}")!.Find<Held>()!)],
    };
}

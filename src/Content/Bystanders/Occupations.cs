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
        Photograph = Doing("Photograph", ["Camera"], Leisure.Photograph, Leisure.Photograph).Between("LookAround"),
        Type = Doing("Type", ["Phone"], Leisure.Type),
        Stretch = Doing("Stretch", [], Leisure.Stretch),
        Enjoy = Doing("Enjoy music", [], Leisure.Sway, Leisure.Sway, Leisure.Applaud),
        Play = Doing("Play", ["PlayedGuitar"], Labour.Strum),
        Sweep = Doing("Sweep", ["Broom"], Labour.Sweep),
        Serve = Doing("Serve", [], Labour.Serve),
        Drink = Doing("Drink", ["Cup"], Labour.Drink),
        Pause = Doing("Have a break", ["Cup", "Helmet"], Labour.Drink),
        Wait = new Occupation { Name = "Wait" }.Between("LookAround", "LookAround", "Wonder"),
        Talk = new Occupation { Name = "Talk" }.Between("Talk", "Listen", "Talk", "Laugh");

    /// <summary>Any of it can be done on a bench or on a chair.</summary>
    public static readonly Occupation[] Sitting =
    [
        Doing("Read sitting", ["Newspaper"], Seated.ReadSitting), Doing("Type sitting", ["Phone"], Seated.TypeSitting),
        Doing("Chat sitting", [], Seated.ChatSitting, Seated.ChatSitting, Seated.Sunbathe),
        Doing("Sunbathe", [], Seated.Sunbathe, Seated.ChatSitting),
    ];

    /// <summary>One stretches in sports clothes only, and the helmet of those who have a break doesn't go with a skirt.</summary>
    static Occupations() => (Stretch.unlessAthletic, Pause.inSkirt) = (Photograph, Drink);

    /// <summary>With what anybody does who stands about.</summary>
    static Occupation Between(this Occupation occupation, params string[] gestures)
    {
        occupation.movements = [.. occupation.movements, .. gestures.Select(static name => $"Base Layer.WaitMachine.{name}")];
        return occupation;
    }

    static Occupation Doing(string name, string[] things, params AnimationClip[] clips) => new()
    {
        Name = name, movements = [.. clips.Select(StreetStates.Of)],
        things = [.. things.Select(static thing => Resources.Load<SceneObject>($"Belongings/{thing}")!.Find<Held>()!)],
    };
}

namespace Bots;

/// <summary>Points at whatever a table of the casino offers, and takes it.</summary>
public sealed class Gamble : Pastime
{
    /// <summary>Seconds between two decisions.</summary>
    const float Pace = 0.3f;

    /// <summary>These lead away from the table.</summary>
    static readonly string?[] ways = ["Interact", "Pause"];

    Vector2 choice;

    public override float Longest => 20;

    public override void Play(Bot bot)
    {
        if (bot.Elapsed % Pace < Time.PhysicsStep)
            choice = AnyOffer(bot.Random);
        if (bot.Elapsed % Pace < Pace / 2)
            bot.Click(choice);
    }

    /// <summary>Where on the screen a finger finds something to press.</summary>
    public static Vector2 AnyOffer(Random random)
    {
        var offers = World.FindAll<IPointerClick>().OfType<Component>()
            .Where(static offer => offer is not (AudioButton or Button { interactable: false })
                && !ways.Contains(offer.Find<KeyPress>().OrNull()?.input))
            .ToLookup(static offer => offer is Button);
        // The few buttons count as much as all the fields of a table.
        var kind = offers[random.Next(2) == 0 || !offers[false].Any()].ToArray();
        var offer = kind[random.Next(kind.Length)];
        var place = offer.TryFind(out UiRect? rect) ? rect.Transform.TransformPoint(new(rect.Area.Center, 0))
            : Camera.Main!.WorldToScreen(offer.Transform.Position);
        return new(place.X, place.Y);
    }
}

using App.Util;

namespace Bots;

/// <summary>Picks up what lies about in the streets, on roofs and in the sea, until he has had enough.</summary>
public sealed class Scavenge : Pastime
{
    /// <summary>Seconds for each, and metres from which he walks up to it.</summary>
    const float Search = 4, Steps = 2;

    CollectableItem? find;
    float until;

    public override float Longest => 16;

    public override void Play(Bot bot)
    {
        if (bot.Elapsed >= until)
        {
            until = bot.Elapsed + Search;
            var finds = World.FindAll<CollectableItem>().ToArray();
            find = finds.Length > 0 ? finds[bot.Random.Next(finds.Length)] : null;
            if (find.Exists())
                bot.Travel(find.Transform.Position + new Vector3(Steps, 0.5f, 0));
        }
        if (find.Exists())
            bot.GoTo(find.Transform.Position);
    }
}

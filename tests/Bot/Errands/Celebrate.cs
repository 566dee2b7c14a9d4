namespace Bots;

/// <summary>Asks the gift tree for presents and walks into them, on the days on which there is one.</summary>
public sealed class Celebrate : Errand
{
    /// <summary>Metres from the tree to somebody who asks.</summary>
    const float Away = 6.4f;

    protected override IEnumerable<float> Steps(Bot bot)
    {
        var tree = World.Find<ChristmasTreeTriggerZone>();
        if (!tree.Exists())
            yield break;
        bot.Travel(tree.Transform.Position + tree.Transform.Forward * Away + Vector3.UnitY * 0.2f);
        yield return 0.8f;
        foreach (var wait in Press(bot, Key.E))
            yield return wait;
        yield return 8;
        foreach (var gift in World.FindAll<CollectableLootItem>())
        {
            if (!gift.Exists() || bot.IsAway || bot.IsDead)
                yield break;
            bot.Travel(gift.Transform.Position);
            yield return 0.6f;
        }
    }
}

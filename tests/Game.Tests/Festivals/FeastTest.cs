using Game.Tests.Player;

namespace Game.Tests.Festivals;

/// <summary>The hero on a day on which the city celebrates.</summary>
public abstract class FeastTest : HeroTest
{
    protected FeastTest(DateTime day)
    {
        Clock.Source = new SetClock { Now = new(day, TimeZoneInfo.Local.GetUtcOffset(day)) };
        Place(new CollectServices());
        Place(new EffectsManager());
        // Where the city has its places.
        Block(new(600, -1, 500), new(800, 1, 800));
    }

    protected static PlayerSaveEntity Save => World.Find<SaveEntities>()!.PlayerSave;

    protected static GameEventSettingsDataBase Record => Save.giftsSaveEntity.Record.GameEventsSettingsItems.Single();

    protected static int Things => World.FindAll<CollectableLootItem>().Count;

    protected static void Pass(float days) => ((SetClock)Clock.Source).Now += TimeSpan.FromDays(days);
}

namespace Game.Tests.Festivals;

/// <summary>What an event brings stands in the city only for those whom it concerns.</summary>
public sealed class EventActivatorTests : GameTest
{
    const string Event = "winterLights2026";

    [Theory]
    // Day, met it, had all; then whether the gift tree and what is there for another event stay.
    [InlineData("2026-12-10", false, false, true, true)]
    [InlineData("2026-12-10", true, false, true, false)]
    [InlineData("2026-12-24", false, false, true, true)]
    [InlineData("2026-12-24", true, false, true, true)]
    [InlineData("2026-12-24", true, true, false, false)]
    [InlineData("2027-02-01", false, false, false, false)]
    [InlineData("2027-02-01", true, false, true, true)]
    public void Stays_or_goes(string day, bool isKnown, bool isOver, bool keepsTree, bool keepsOthers)
    {
        ((SetClock)Clock.Source).Now = DateTime.Parse(day);
        Place(new SaveEntities());
        var events = new GameEventsSaveEntityManager();
        if (isKnown)
        {
            var record = new GameEventSettingsDataBase();
            record.Initialize(Event, new(2026, 12, 10));
            record.SetIsTerminated(isOver);
            events.Add(record);
        }
        var (tree, other) = (World.Place(new("Tree")), World.Place(new("Snow")));
        Place(new ChristmasGameObjectActivatorManagerBase { m_GameEventID = Event, deactiveObjects = [tree] });
        Place(new GameEventGameObjectActivatorManagerBase { m_GameEventID = Event, deactiveObjects = [other] });
        Assert.Equal((keepsTree, keepsOthers), (tree.Exists(), other.Exists()));
    }

    [Fact]
    public void A_bought_snow_gun_is_not_taken_back()
    {
        Place(new SaveEntities());
        var gun = World.Find<SaveEntities>()!.PlayerSave.GetGunSave(GunType.SnowGun)!;
        (gun.buyed, gun.isFromGameEvent, gun.ammo) = (true, true, 7);
        Place(new SnowGunGameEventGameObjectActivatorManager { m_GameEventID = "nobody knows it" });
        Assert.Equal(7, gun.ammo);
    }
}

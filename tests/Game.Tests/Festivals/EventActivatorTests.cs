/*
 * Checks which event objects stay in the world for a given day and a given saved record. A test
 * sets the clock and places SaveEntities first, then writes records through Remember, and only
 * then places the activators or the map signs, whose effect is read from the world.
 */
using Content.Festivals;
using Content.Screens;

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
        if (isKnown)
            Remember(Event, isOver);
        // The activators remove what is listed in their deactiveObjects. On 10 December with an
        // unfinished record, the tree stays and the snow goes.
        var (tree, other) = (World.Place(new("Tree")), World.Place(new("Snow")));
        Place(new ChristmasGameObjectActivatorManagerBase { m_GameEventID = Event, deactiveObjects = [tree] });
        Place(new GameEventGameObjectActivatorManagerBase { m_GameEventID = Event, deactiveObjects = [other] });
        Assert.Equal((keepsTree, keepsOthers), (tree.Exists(), other.Exists()));
    }

    /// <summary>
    /// On 11 December only one of the two feasts has a star, on 27 December both have; with both
    /// records terminated the same day gives none.
    /// </summary>
    [Theory]
    [InlineData("2026-12-11", false, 1)]
    [InlineData("2026-12-27", false, 2)]
    [InlineData("2026-12-27", true, 0)]
    public void The_map_has_a_star_for_the_gift_tree_and_the_snow_only_while_they_are_there(string day, bool isOver, int stars)
    {
        ((SetClock)Clock.Source).Now = DateTime.Parse(day);
        Place(new SaveEntities());
        if (isOver)
        {
            Remember(FeastCalendar.TreeFeast.Event.id, isOver);
            Remember(FeastCalendar.SnowFeast.Event.id, isOver);
        }
        World.Place(CityMapSigns.Build());
        Assert.Equal(stars, World.FindAll<MapMark>().Count(static mark => mark.Object.Name == "Star"));
    }

    [Fact]
    public void A_bought_snow_gun_is_not_taken_back()
    {
        Place(new SaveEntities());
        // The gun is marked both as bought and as coming from an event. Being bought must win, so
        // the 7 rounds stay even though the event is unknown.
        var gun = World.Find<SaveEntities>()!.PlayerSave.GetGunSave(GunType.SnowGun)!;
        (gun.buyed, gun.isFromGameEvent, gun.ammo) = (true, true, 7);
        Place(new SnowGunGameEventGameObjectActivatorManager { m_GameEventID = "nobody knows it" });
        Assert.Equal(7, gun.ammo);
    }

    /// <summary>
    /// Leaves a record that began on 10 December 2026. Not calling it stands for a player who never
    /// met the event, which differs from a record that isn't terminated.
    /// </summary>
    static void Remember(string feast, bool isOver)
    {
        var record = new GameEventSettingsDataBase();
        record.Initialize(feast, new(2026, 12, 10));
        record.SetIsTerminated(isOver);
        new GameEventsSaveEntityManager().Add(record);
    }
}

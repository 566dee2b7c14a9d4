/*
 * Goes through the console's actions one after another in a single run of the city, once on foot
 * and once starting in a car. Do opens the console, acts and closes it; GoOn proves afterwards
 * that the hero can still walk, and ReadWhatItCost first puts away the respawn panel where an
 * action leads to it. The order matters, since each step goes on from the state the last one left.
 */
using App.GUI.Console;

namespace Game.Tests.Boot;

/// <summary>The developers' console in the real city.</summary>
public sealed class CheatsTests : GameTest
{
    /// <summary>
    /// Set once the city is loaded; TakeACar and GoOn rely on it.
    /// </summary>
    SceneObject hero = null!;

    static DeveMob Console => World.Find<DeveMob>()!;

    static PlayerSaveEntity Save => World.Find<SaveEntities>()!.PlayerSave;

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Every_action_does_what_it_says_and_the_game_goes_on(bool atTheWheel)
    {
        SceneLoader.Load(SceneNames.MenuScene);
        // Has to happen in the menu, before the city is loaded; the later Escape presses then open
        // the console.
        ConsoleTests.Unlock(Hands);
        LoadQuietCity();
        hero = World.FindByTag(Tags.Player)!;
        var (health, energy) = (hero.Find<Health>()!, hero.Find<EnergyScript>()!);
        var police = World.Find<CrimeManager>()!;
        // No advertisement comes between.
        World.Find<SaveEntities>()!.SettingsSave.reklamy = 1;
        if (atTheWheel)
            TakeACar();

        // Taken before the action, because only the growth can be checked, not a fixed number.
        var (points, level) = (Save.skillPoints, hero.Find<PlayerAgent>()!.ExperienceManager!.Level);
        Do(Console.PridatStaty);
        Assert.Equal(level + 1, hero.Find<PlayerAgent>()!.ExperienceManager!.Level);
        Assert.True(Save.score >= 1000 && Save.skillPoints > points);
        Do(Console.AddAllWeaponsAndAmmo);
        Assert.All(Save.guns, static gun => Assert.True(gun.SaveEntity.buyed));

        // The wound comes first, otherwise full health afterwards would say nothing about the
        // action.
        health.ApplyDamage(60, 0, null);
        Do(Console.HP_Armor_Player);
        Assert.Equal((1, 1), (health.GetCurrentHealth(), Save.armor));
        Do(Console.EnergyConsume);
        Assert.False(energy.IsActiveConsumeEnergy);
        Do(Console.Fake_Kriminalita);
        Assert.True(police.criminalityValue > 0.9f * police.maxCrime);
        Do(Console.Odvolat_Kriminalitu);
        Assert.Equal(0, police.criminalityValue);
        Do(Console.DeleteFinishedQuest);
        Do(Console.DeleteHouses);
        Do(Console.DumpSaved);

        Do(Console.RagdolledPlayer);
        Assert.True(hero.Find<RagdollHelper>()!.Ragdolled);
        // Walking again shows that he has got up from the fall.
        GoOn();
        Do(Console.Police_Zabasnuty);
        ReadWhatItCost();
        GoOn();
        // After the arrest he has walked on foot, so he is put into a car again for his death to
        // happen at the wheel too.
        if (atTheWheel)
            TakeACar();
        Do(Console.KillPlayer);
        ReadWhatItCost();
        GoOn();
        Do(Console.Buh_Mod);
        Assert.Equal((1, 1_000_000), (health.GetCurrentHealth(), health.MaxHealth));
        Do(Console.Smazani);
        GoOn();
        Assert.Empty(Log.Errors);
    }

    void TakeACar()
    {
        // The nearest car to the hero; the city must hold at least one.
        var car = World.FindAll<CarController>().MinBy(car => Vector3.Distance(car.Transform.Position, hero.Transform.Position))!;
        hero.Find<CarDriver>()!.RunDirectlySitting(car.Find<VehicleComponents>()!);
        RunUntil(() => hero.Find<CarDriver>()!.SittingInVehicle);
        Run(0.5f);
    }

    void Do(Action action)
    {
        Hands.Tap(Key.Escape);
        Run(0.1f);
        // The action runs while the game stands still and the cursor is free, as it would for
        // somebody clicking in the console. What it sets off gets its time in the 0.3 seconds
        // after closing.
        Assert.True(Time.Scale < 0.001f && !Input.CursorCaptured);
        action();
        Hands.Tap(Key.Escape);
        Run(0.3f);
    }

    void ReadWhatItCost()
    {
        // The panel may come only some time after the action, so it is waited for before the key
        // that closes it is tapped.
        RunUntil(() => World.Find<ViewsManager>()!.CompareActiveViewType(PanelType.Respawn));
        Run(0.5f);
        Assert.False(Input.CursorCaptured);
        Hands.Tap(Key.Backspace);
        Run(0.5f);
    }

    /// <summary>On foot and without a click.</summary>
    void GoOn()
    {
        var place = hero.Transform.Position;
        Hands.Hold(Key.W);
        // Moving by more than 1.5 metres with W alone proves that no panel holds the keys and that
        // he is free to walk.
        RunUntil(() => Vector3.Distance(place, hero.Transform.Position) > 1.5f);
        Hands.Release(Key.W);
        Assert.True(Input.CursorCaptured && Time.Scale == 1);
    }
}

/*
 * Plays through death and arrest in the loaded city and checks where the hero wakes, what he has
 * lost and what is stored. Each test loads the city first, changes the live PlayerSave, then kills
 * the hero through Health or has him arrested through CrimeManager. Time must run after that,
 * because the loss and the return come later than the blow. Several tests then build a second
 * SaveEntities, which reads what was stored, so that a change made only in memory would not pass.
 */
using Content.City.Plan;

namespace Game.Tests.Traffic;

/// <summary>The end of a bad day in the real city.</summary>
public sealed class WakingTests : GameTest
{
    [Theory]
    [InlineData(PlaceKind.Hospital, 700)]
    [InlineData(PlaceKind.PoliceStation, 700)]
    public void Whoever_dies_or_is_arrested_at_the_wheel_wakes_up_on_his_feet_and_has_paid(PlaceKind place, int left)
    {
        LoadQuietCity();
        World.Find<SaveEntities>()!.PlayerSave.score = 1000;
        var hero = World.FindByTag(Tags.Player)!;
        var car = Resources.Load<SceneObject>("Vehicles/saloon")!
            .Instantiate(hero.Transform.Position + new Vector3(0, 0.05f, 6), Quaternion.Identity).Find<VehicleComponents>()!;
        // Puts him at the wheel without the walk to the door, so he has to be taken out of the car
        // when he wakes.
        hero.Find<CarDriver>()!.RunDirectlySitting(car);
        Run(1);
        Assert.Equal(hero.Transform, car.Driver);

        var isBack = false;
        // Subscribed before the blow, so the message cannot be missed.
        ServiceLocator.SubscribeMessage(MessageID.Player.Respawned, this, (_, _) => isBack = true);
        if (place == PlaceKind.Hospital)
            hero.Find<Health>()!.Kill(0, null);
        else
            World.Find<CrimeManager>()!.SetBusted(true);
        RunUntil(() => isBack, 8);
        Assert.Equal(left,
            World.Place(new SceneObject("Next start") { Components = { new SaveEntities() } }).Find<SaveEntities>()!.PlayerSave.score);

        // A screen holds the world while it says what this cost. Behind it one sees him standing there.
        Run(0.2f);
        Assert.Equal((false, false, false, false),
            (hero.Find<Health>()!.Dead(), hero.Find<RagdollHelper>()!.Ragdolled, car.Driver.Exists(), hero.Parent.Exists()));
        // The body's hips must be near his root; a ragdoll left lying elsewhere would show here.
        Assert.InRange(Vector3.Distance(hero.Find<RagdollHelper>()!.HipsTransform.Position, hero.Transform.Position), 0, 1.2f);
        Assert.InRange(Vector3.Distance(ServiceLocator.GetCamera()!.Transform.Position, hero.Transform.Position), 1, 8);
        Assert.InRange(Vector3.Distance(CityLayout.Place(place).Position, hero.Transform.Position), 0, 3);
        var eye = hero.Transform.Position + new Vector3(0, 1.6f, 0);
        // Looks 5 m out from eye height in eight directions, 45 degrees apart. At least 3.5 m must
        // be free in each, so he does not wake facing a wall; 5.01 leaves room for rounding.
        Assert.All(Enumerable.Range(0, 8), side =>
            Assert.InRange(PlayerView.FreeWay(eye, Vector3.Transform(Vector3.UnitZ * 5, Maths.Euler(0, side * 45))), 3.5f, 5.01f));
        Assert.Empty(Log.Errors);
    }

    [Fact]
    public void Whoever_has_parked_before_the_hospitals_door_wakes_up_beside_his_car()
    {
        LoadQuietCity();
        var (hero, door) = (World.FindByTag(Tags.Player)!.Transform, World.FindByTag(Tags.HospitalSpawnPosition)!.Transform);
        // The car stands exactly on the spawn point, so he must be put at least 1 m away from it,
        // yet within 5 m.
        Resources.Load<SceneObject>("Vehicles/saloon")!.Instantiate(door.Position + new Vector3(0, 0.05f, 0), door.Rotation);
        Run(0.5f);
        hero.Find<Health>()!.Kill(0, null);
        Run(6.3f);
        Assert.InRange(Vector3.Distance(hero.Position, door.Position), 1, 5);
        Assert.True(PhysicsUtils.IsValidPosition(hero.Position + Vector3.UnitY, 0.3f, Layers.Mask(Layers.Impact, Layers.Climbable)));
    }

    [Fact]
    public void The_police_keeps_the_gun_in_his_hand_and_the_armour_and_leaves_him_his_money()
    {
        LoadQuietCity();
        var save = World.Find<SaveEntities>()!.PlayerSave;
        // The pistol must count as bought before it is drawn, and the run below gives him time to
        // have it in his hand.
        var pistol = save.GetGunSave(GunType.Pistol)!;
        (save.score, save.armor, pistol.buyed) = (1000, 50, true);
        var inventory = World.FindByTag(Tags.Player)!.Find<WeaponInventory>()!;
        inventory.SetControllers(GunType.Pistol);
        Run(0.7f);
        Assert.Equal(GunType.Pistol, inventory.GetCurrentRunningGunType());

        World.Find<CrimeManager>()!.SetBusted(true);
        Run(3.2f);

        // On to the next that he owns.
        Assert.Equal(GunType.DoubleKnives, inventory.GetCurrentRunningGunType());
        var stored = World.Place(new SceneObject("Next start") { Components = { new SaveEntities() } }).Find<SaveEntities>()!.PlayerSave;
        // The score stays at 1000, while in the first test, where no gun is drawn, an arrest
        // leaves 700 of the same sum.
        Assert.Equal((1000, 0, false), (stored.score, stored.armor, stored.GetGunSave(GunType.Pistol)!.buyed));
    }

    [Fact]
    public void Nobody_goes_to_his_boxes_between_his_death_and_his_return()
    {
        LoadQuietCity();
        World.Find<SaveEntities>()!.PlayerSave.experience = 1;
        World.FindByTag(Tags.Player)!.Find<Health>()!.Kill(0, null);
        // One second after the blow he is not back yet, and the key must open nothing.
        Run(1);
        Press(Key.L);
        Assert.False(World.Find<ViewsManager>()!.CompareActiveViewType(PanelType.YesNoView));
    }

    [Theory]
    [InlineData(false, false, false, 50)]
    [InlineData(false, true, true, 50)]
    [InlineData(true, true, false, 0)]
    public void Whoever_leaves_before_he_is_up_again_pays_as_he_goes_and_only_once(
        bool isArrested, bool goesToMenu, bool hasPaid, float armor)
    {
        LoadQuietCity();
        var save = World.Find<SaveEntities>()!.PlayerSave;
        (save.experience, save.score, save.armor) = (1, 1000, 50);
        // Stores the full 1000 first, so a payment that is skipped on leaving would be read back
        // as 1000.
        save.Save();
        if (isArrested)
            World.Find<CrimeManager>()!.SetBusted(true);
        else
            World.FindByTag(Tags.Player)!.Find<Health>()!.Kill(0, null);
        if (hasPaid)
            RunUntil(() => save.score < 1000, 8);
        else
            Run(1);

        if (goesToMenu)
            World.Find<SceneLoadManager>()!.LoadMainMenu();
        // Where he went to the menu first, this is the second way out in a row, and he still pays
        // once.
        GameRun.End();

        var saved = new SaveEntities().PlayerSave;
        Assert.Equal((700, armor), (saved.score, saved.armor));
    }

    [Fact]
    public void A_lent_gun_that_the_police_took_is_gone_and_comes_back_as_lent()
    {
        LoadQuietCity();
        var snowGun = World.Find<SaveEntities>()!.PlayerSave.GetGunSave(GunType.SnowGun)!;
        var inventory = World.FindByTag(Tags.Player)!.Find<WeaponInventory>()!;
        inventory.AddLoad(new(GunType.SnowGun, 20, 100, isFromGameEvent: true));
        inventory.SetControllers(GunType.SnowGun);
        Run(0.7f);

        World.Find<CrimeManager>()!.SetBusted(true);
        Run(3.2f);
        Assert.False(snowGun.IsOwned);

        World.Find<PlayerRespawner>()!.ReturnLostItems(weapon: true, armor: true, money: true);
        // The gun returns with its event mark and without counting as bought, so a loan does not
        // turn into property.
        Assert.Equal((true, false), (snowGun.isFromGameEvent, snowGun.buyed));
    }
}

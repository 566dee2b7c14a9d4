/*
 * Tests guns from the trigger to the wound and the save: rate of fire, reloading, ammunition, aim,
 * explosions, switching and the seeker. Own writes ammunition to the save before Meet brings the
 * hero, and Hold does this, draws the weapon and returns its launcher. The launcher and the save
 * each keep a count of rounds, so several tests compare the two, some after
 * WeaponInventory.SaveSynchronizeInterval. Shots go where Eye looks, so tests of aim turn it first
 * and let 0.2 seconds pass.
 */
using System.Text.RegularExpressions;
using App.Weapons;
using Content.Shops;

namespace Game.Tests.Combat;

public sealed class GunTests : CombatTest
{
    [Theory]
    [InlineData(GunType.Pistol, 1, 1)]
    [InlineData(GunType.Qk47, 6, 12)]
    public void Only_automatic_guns_go_on_firing(GunType type, int least, int most)
    {
        var gun = Hold(type, ammo: 30, reserve: 0);

        PullTrigger(1);

        Assert.InRange(30 - gun.Ammo, least, most);
    }

    [Theory]
    [InlineData(GunType.Pistol)]
    [InlineData(GunType.Shotgun)]
    [InlineData(GunType.Rpg)]
    public void The_card_in_the_shop_promises_the_damage_that_a_gun_does(GunType type)
    {
        // The magazine starts empty and the reserve can't run out, so reloading is part of the
        // measured rate.
        var gun = Hold(type, ammo: 0, reserve: 10000);
        var card = WeaponCards.Of(gun).Find<MeshRenderer>()!.material!.Name;
        // The first number in the name of the card's material is the promise, in damage per
        // second.
        var (promised, done, began) = (float.Parse(Regex.Match(card, "[0-9]+").Value), 0f, Time.Now);
        // Reckoned from what leaves the barrel, damage of one missile times missiles in a shot, so
        // no target is needed and no miss can spoil it.
        gun.OnShot += () => done += gun.Missile!.Find<DamageBase>()!.Damage * gun.NumBullet;

        // The condition pulls the trigger whenever it is asked and lets the gun itself refuse
        // while it isn't ready. It holds once 30 seconds are over.
        RunUntil(() =>
        {
            gun.Shoot();
            return Time.Now > began + 30;
        });

        // A promise of 100 would allow 85 to 115 a second.
        Assert.InRange(done / 30, promised * 0.85f, promised * 1.15f);
    }

    [Fact]
    public void No_gun_fires_while_its_hand_throws()
    {
        // Has to be in the save before the hero arrives, like the ammunition that Own enters.
        SaveOf(GunType.Grenade).ammo = 1;
        var gun = Hold(GunType.Qk47, ammo: 30, reserve: 0);
        var thrower = Of<GrenadeThrowController>(gun.Owner!);
        thrower.grenadeType = GunType.Grenade;
        // Not released until the end, so the rifle would fire on if the throw didn't hold it back.
        Hands.Hold(Key.MouseLeft);
        Run(0.3f);
        Of<ShotController>(gun.Owner!).Stop();
        thrower.Run();
        // Counted once the throw has begun, so the rounds fired before it don't matter.
        var rounds = gun.Ammo;

        RunUntil(() => !thrower.Running());

        Assert.Equal(rounds, gun.Ammo);
    }

    [Fact]
    public void An_empty_magazine_is_filled_from_the_reserve()
    {
        var gun = Hold(GunType.Pistol, ammo: 1, reserve: 5);

        PullTrigger(0.1f);
        Assert.Equal(0, gun.Ammo);
        Run(1.5f);

        // The five rounds move over whole, which leaves nothing in reserve.
        Assert.Equal((5, 0), (gun.Ammo, gun.AmmoReserve));
    }

    [Fact]
    public void Fired_rounds_stay_fired_when_ammunition_is_bought()
    {
        var gun = Hold(GunType.Pistol, ammo: 10, reserve: 20);
        var save = SaveOf(GunType.Pistol);
        PullTrigger(0.1f);

        // The purchase goes straight into the save, past the gun. The gun must take over the
        // reserve, 20 + 30 = 50, yet keep its own 9 rounds instead of an older count from the
        // save.
        save.ammoReserve += 30;
        save.Save();

        Assert.Equal((9, 50), (gun.Ammo, gun.AmmoReserve));
        // Now the other way round: after one interval the save must know of the fired round too.
        Run(WeaponInventory.SaveSynchronizeInterval + 0.1f);
        Assert.Equal((9, 50), (save.ammo, save.ammoReserve));
    }

    [Fact]
    public void Whoever_ends_the_game_right_after_a_shot_finds_that_round_gone()
    {
        Hold(GunType.Pistol, ammo: 10, reserve: 20);
        PullTrigger(0.1f);

        // No time runs between the shot and the end, so the round can't count on the regular
        // synchronizing to be stored.
        World.Reset();

        var save = Place(new SaveEntities()).PlayerSave.GetGunSave(GunType.Pistol)!;
        Assert.Equal((9, 20), (save.ammo, save.ammoReserve));
    }

    [Fact]
    public void Ammunition_that_a_gunman_left_goes_into_the_pocket_and_the_save()
    {
        var gun = Hold(GunType.Pistol, ammo: 10, reserve: 20);
        var pickup = World.Find<CollectableGunLoadFactory>()!.Create(GunType.Pistol)!;
        // Read now, because the pickup no longer exists once it has been collected.
        var found = pickup.Find<CollectableGunLoad>()!.gunLoad.GetTotalAmmo();
        pickup.Transform.Position = gun.Object.Root.Transform.Position;
        Run(0.2f);

        Assert.True(found > 0 && !pickup.Exists());
        Assert.Equal((10, 20 + found), (gun.Ammo, gun.AmmoReserve));
        // A second SaveEntities reads what was really stored; looking at the first would prove
        // only what is in memory.
        var stored = World.Place(new SceneObject("Next start") { Components = { new SaveEntities() } }).Find<SaveEntities>()!;
        Assert.Equal(20 + found, stored.PlayerSave.GetGunSave(GunType.Pistol)!.ammoReserve);
    }

    [Fact]
    public void A_shot_hits_what_the_crosshair_is_on()
    {
        var victim = Opponent(new(0, 0, 12), health: 1000);
        Hold(GunType.Carbine, ammo: 10, reserve: 0);
        // The crosshair is a little above the middle of the picture.
        Eye.Transform.LookAt(victim.Transform.Position + new Vector3(0, 0.4f, 0));
        Run(0.2f);

        PullTrigger(0.1f);

        // At least 50 of the 1000 must be gone, so a miss fails.
        Assert.InRange(HealthOf(victim), 1, 950);
    }

    /// <summary>Nearer than the muzzle, at every side of him.</summary>
    [Theory]
    [InlineData(0.5f, 0)]
    [InlineData(0.5f, 60)]
    [InlineData(0.6f, 90)]
    [InlineData(0.6f, -90)]
    [InlineData(0.6f, 180)]
    [InlineData(0.9f, 150)]
    public void An_attacker_at_his_shoulder_is_shot_in_the_moment_of_the_click(float distance, float angle)
    {
        var gun = Hold(GunType.Pistol, ammo: 10, reserve: 0);
        // For 90 degrees this points along X. The victim stands that way from the hero and is
        // turned by a further 180 degrees to face him.
        var way = Vector3.Transform(Vector3.UnitZ, Maths.Euler(0, angle));
        var victim = Opponent(gun.Object.Root.Transform.Position + way * distance, angle + 180, health: 1000);
        // Four units back from the victim along the same line, so the hero stands between camera
        // and victim: at a distance of 0.5 the camera is 3.5 behind him.
        Eye.Transform.Position = victim.Transform.Position - way * 4 + new Vector3(0, 1.8f, 0);
        Eye.Transform.LookAt(victim.Transform.Position + new Vector3(0, 1.1f, 0));
        Run(0.2f);

        PullTrigger(0.1f);

        // Exactly one round is gone and exactly one hit of 20 has landed.
        Assert.Equal((9, 980), (gun.Ammo, HealthOf(victim)));
    }

    [Fact]
    public void A_rocket_hurts_everybody_around_once()
    {
        // Its face at 19.5 stops the rocket between the two, who stand three units to either side.
        Block(new(0, 0, 20), new(6, 6, 1));
        SceneObject[] victims = [Opponent(new(-3, 0, 18), health: 1000), Opponent(new(3, 0, 18), health: 1000)];
        var blows = 0;
        foreach (var victim in victims)
            Of<Health>(victim).OnDamage += (_, type, _) => blows += type == DamageTypes.Explosion ? 1 : 0;
        Hold(GunType.Rpg, ammo: 1, reserve: 0);

        PullTrigger(0.1f);
        Run(2);

        // Counted over both together. If a blast struck somebody once for every collider he has,
        // the sum would go beyond two.
        Assert.Equal(2, blows);
    }

    [Fact]
    public void Weapons_follow_each_other_as_they_stand_in_the_save()
    {
        Own(GunType.Pistol, 5, 5);
        Own(GunType.DoubleKatana, 0, 0);
        var inventory = Of<WeaponInventory>(Meet());
        Run(0.5f);

        var seen = new List<GunType>();
        for (var i = 0; i < 3; i++)
        {
            inventory.SwitchGun();
            // The change takes time, and the current type is read only after it.
            Run(0.6f);
            seen.Add(inventory.GetCurrentRunningGunType());
        }

        // After the last owned weapon the round comes back to Unknown, which GetAvailableWeapons
        // lists first.
        Assert.Equal([GunType.Pistol, GunType.DoubleKatana, GunType.Unknown], seen);
    }

    [Fact]
    public void A_weapon_that_stands_in_no_catalogue_is_passed_over_and_stays_in_the_save()
    {
        Own(GunType.Pistol, 5, 5);
        Own(GunType.Revolver, 6, 7);
        var catalogue = SettingsManager.WeaponSettings;
        var revolver = catalogue.FindWeaponSettingsItemByGunType(GunType.Revolver)!;
        // The catalogue is shared, so the item goes back to the same place in the finally block;
        // otherwise a failed check would leave other tests without it.
        var place = catalogue.items.IndexOf(revolver);
        catalogue.items.RemoveAt(place);
        try
        {
            var inventory = Of<WeaponInventory>(Meet());
            // Longer than one interval, so that a synchronizing which dropped or emptied the
            // unknown weapon would show in the save.
            Run(WeaponInventory.SaveSynchronizeInterval + 0.5f);

            Assert.Equal([GunType.Unknown, GunType.Pistol], inventory.GetAvailableWeapons());
            Assert.Contains(Log.Warnings, text => text.Contains("'Revolver'"));
            Assert.Equal((true, 6, 7),
                (SaveOf(GunType.Revolver).buyed, SaveOf(GunType.Revolver).ammo, SaveOf(GunType.Revolver).ammoReserve));
        }
        finally
        {
            catalogue.items.Insert(place, revolver);
        }
    }

    [Fact]
    public void A_seeker_marks_who_is_ahead_and_locks_him_after_a_while()
    {
        // The second man, just as far behind, is there to be chosen wrongly.
        var (ahead, _) = (Opponent(new(0, 0, 20)), Opponent(new(0, 0, -20)));
        var gun = Hold(GunType.Rpg, ammo: 1, reserve: 0);
        gun.Seeker = true;
        gun.FocusMissileOuterTo(ahead.Transform.Position);
        Assert.Null(gun.LockedTarget);

        Run(gun.TimeToLock + 0.1f);

        Assert.Same(ahead, gun.LockedTarget);
        Assert.Contains(World.FindAll<GunMark>(), mark => mark.words.text == $"{ahead.Name} 19m.");
    }

    [Theory]
    [InlineData("Money")]
    [InlineData("HealBox")]
    public void A_shot_goes_over_what_lies_in_the_street(string pickup)
    {
        var victim = Opponent(new(0, 0, 12), health: 1000);
        // Lies at 7, between the hero and the victim at 12.
        Resources.Load<SceneObject>($"Pickups/{pickup}")!.Instantiate(new Vector3(0, 0, 7), Quaternion.Identity);
        Hold(GunType.Carbine, ammo: 10, reserve: 0);
        Eye.Transform.LookAt(victim.Transform.Position + new Vector3(0, 0.4f, 0));
        Run(0.2f);

        PullTrigger(0.1f);

        Assert.InRange(HealthOf(victim), 1, 950);
    }

    [Fact]
    public void The_beam_gun_hurts_whoever_stands_in_its_ray()
    {
        var victim = Opponent(new(0, 0, 6), health: 1000);
        var hero = Meet();
        Run(0.3f);
        // Set directly on the controller, as this gun is neither entered in the save nor drawn
        // from the inventory.
        Of<ShotController>(hero).gunType = GunType.Beam;
        Run(0.7f);
        Eye.Transform.LookAt(victim.Transform.Position + new Vector3(0, 0.9f, 0));
        Run(0.2f);

        PullTrigger(1);

        Assert.InRange(HealthOf(victim), 0, 999);
    }

    /// <summary>Everybody else shoots after the hero has had his turn in a picture.</summary>
    [Theory]
    [InlineData(20, true)]
    [InlineData(20, false)]
    [InlineData(60, false)]
    public void A_fatal_bullet_throws_whomever_it_hits_by_some_metres(float damage, bool isHero)
    {
        var victim = isHero ? Meet() : Opponent(new(0, 0, 3));
        Run(0.5f);
        // The hips are followed because a limp body flies by its bones; the place where he stood
        // is noted before he dies.
        var (hips, begin) = (Of<RagdollHelper>(victim).HipsTransform, victim.Transform.Position);
        Of<Health>(victim).ApplyDamage(9999, DamageTypes.Shot, Eye);
        Of<RagdollHelper>(victim).AddForceBody(damage);
        Run(1.5f);
        // Height doesn't count, so falling over alone isn't taken for being thrown.
        Assert.InRange(Vector3.Distance(Maths.Flat(hips.Position), Maths.Flat(begin)), 2, 8);
    }
}

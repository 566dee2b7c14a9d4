/*
 * Checks grenades and fire bottles from the hand to the last flame: when one is spent, where it
 * may fly, how it burns and how it sounds. Tests about the throw go through the hero's
 * WeaponInventory and GrenadeThrowController, mostly by way of Throw. Tests about the fire take a
 * bottle straight from the pool with Bottle and let it explode where it lies. A throw is over when
 * the controller stops running, and by then the grenade has left the hand.
 */
using App.Weapons;
using Content.Hud;
using Engine.Particles;

namespace Game.Tests.Combat;

public sealed class ThrowingTests : CombatTest
{
    [Fact]
    public void A_grenade_is_spent_when_it_leaves_the_hand_and_bursts_where_it_lands_for_all_to_hear()
    {
        Own(GunType.Grenade, 3, 0);
        var (hero, save) = (Meet(), SaveOf(GunType.Grenade));
        var (near, far) = (Opponent(new(0, 0, 14), health: 1000), Opponent(new(0, 0, 60), health: 1000));
        Of<WeaponInventory>(hero).SwitchToGranade(GunType.Grenade);
        Run(0.3f);

        Of<GrenadeThrowController>(hero).Run();
        // The throw has begun but the grenade is still in the hand, so the stock is untouched
        // until the throw ends.
        Assert.Equal(3, save.ammo);
        RunUntil(() => !Of<GrenadeThrowController>(hero).Running());
        Assert.Equal(2, save.ammo);
        Run(5);

        Assert.True(HealthOf(near) < 1000);
        Assert.Equal(1000, HealthOf(far));
        // Five seconds have just passed since it left the hand, so a noise younger than that came
        // from the burst and not from the throw.
        Assert.True(Time.Now - AIScanner.LastNoiseTime < 5);
    }

    [Fact]
    public void A_fire_bottle_does_not_burn_on_the_bottom_of_the_sea()
    {
        // The water reaches from 0 to 10 in height, as its centre is at 5, and the bottle starts
        // inside it at 4.
        World.Place(new SceneObject("Sea")
        {
            Tag = Tags.Water, Layer = Layers.Water, Transform = { LocalPosition = new(0, 5, 30) },
            Components = { new BoxCollider { isTrigger = true, size = new(40, 10, 40) }, new Water() },
        });
        var bottle = Bottle(new(0, 4, 30));

        // Waits for the bottle's own delay and half a second more, so that a fire would have had
        // its chance.
        Run(bottle.explosionDelay + 0.5f);

        Assert.False(bottle.explosionObject.Active);
    }

    [Fact]
    public void However_a_fire_bottle_lands_it_burns_on_the_ground_and_blackens_it()
    {
        // Tilted about all three axes, so flames that simply followed the bottle's turn would
        // stand off the ground.
        var bottle = Bottle(new(0, 0.1f, 9), Maths.Euler(40, 20, 80));

        bottle.Explode();

        var fires = bottle.explosionObject.FindAllBelow<DecalInstanced>();
        Assert.All(fires, fire => Assert.InRange(fire.Transform.Position.Y, 0, 0.5f));
        Assert.All(fires, fire => Assert.True(IsSeen(fire.decal!)));
    }

    [Fact]
    public void The_roar_of_a_fire_bottle_dies_down_with_its_flames()
    {
        var bottle = Bottle(new(0, 0.1f, 9));
        bottle.Explode();
        // Single also demands that exactly one of the sounds loops.
        var roar = bottle.explosionObject.FindAllBelow<AudioSource>().Single(sound => sound.loop);

        Run(0.5f);
        Assert.InRange(roar.volume, 0.9f, 1);
        Run(9);
        Assert.InRange(roar.volume, 0, 0.1f);
    }

    /// <summary>Some places lend him every weapon as he comes in.</summary>
    [Fact]
    public void Whoever_is_given_grenades_has_them_at_hand()
    {
        // The giver is there before the hero, as it would be in a place he walks into.
        World.Place(new SceneObject("Givers") { Components = { new CollectServices() } });
        var hero = Meet();

        Run(0.1f);

        Assert.Equal(GunType.Grenade, Of<GrenadeThrowController>(hero).grenadeType);
    }

    [Theory]
    [InlineData(GunType.Grenade)]
    [InlineData(GunType.Molotov)]
    public void Nothing_is_thrown_through_a_wall_at_which_one_stands(GunType type)
    {
        const float wall = 0.33f;
        // The block is 0.2 thick and its centre lies 0.1 behind the given distance, so its near
        // face is exactly at 0.33.
        Block(new(0, 0, wall + 0.1f), new(10, 4, 0.2f));
        var thrown = Throw(Meet(), type);

        Run(0.5f);

        Assert.InRange(thrown.Transform.Position.Z, -4, wall);
    }

    [Fact]
    public void Whoever_runs_on_does_not_overtake_his_grenade()
    {
        var hero = Meet();
        Run(0.2f);
        Hands.Hold(Key.W);
        Hands.Hold(Key.LeftShift);
        Run(1);
        // The health is read after the throw, since the tuple is evaluated from left to right. W
        // and shift stay held, so he runs on behind the grenade.
        var (thrown, health) = (Throw(hero, GunType.Grenade), HealthOf(hero));

        RunUntil(() => !thrown.ActiveInHierarchy, 3);

        Assert.Equal(health, HealthOf(hero));
    }

    [Fact]
    public void Whoever_lets_go_of_a_wall_for_a_grenade_throws_it_and_only_one()
    {
        InputMap.Buttons["Grenade"] = [Key.G];
        Own(GunType.Grenade, 3, 0);
        var button = ActionKeys.Key("Grenade", "Bomb");
        World.Find<InputContainer>()!.Object.Children.Add(button);
        // The near face is at 3 and the top at 15, so he is still on the wall when he has climbed
        // past 4.
        Block(new(0, 0, 8), new(20, 30, 10), Layers.Climbable);
        var hero = Meet();
        Hands.Hold(Key.W);
        RunUntil(() => hero.Transform.Position.Y > 4);
        Hands.Release(Key.W);
        // Hidden by hand, as it would be on a wall; the key alone has to make him let go.
        button.Active = false;
        Run(0.5f);

        Hands.Hold(Key.G);
        // On a wall its button is hidden.
        RunUntil(() => !Of<ClimbController>(hero).Running(), 1);
        button.Active = true;
        Run(4);

        // G was held all through the four seconds, yet only one of the three may be gone.
        Assert.Equal(2, SaveOf(GunType.Grenade).ammo);
    }

    static MolotovExplosion Bottle(Vector3 at, Quaternion? turn = null) => ServiceLocator.Get<SmartPooler>()!.Pop(
        Resources.Load<GunPrefabsAsset>("Settings/GunPrefabs")!.grenadePrefabs.First(thrown => thrown.gunType == GunType.Molotov).Object,
        at, turn ?? Quaternion.Identity).Find<MolotovExplosion>()!;

    /// <summary>
    /// Draws the mark into a fresh list for the eye's camera; a mark that is culled or empty leaves
    /// no batch with anything in it.
    /// </summary>
    bool IsSeen(IDynamicDrawable mark)
    {
        var (list, camera) = (new DrawList(), Eye.Find<Camera>()!);
        list.Begin(camera);
        mark.Draw(list, camera);
        return list.Batches.Any(batch => batch.Count > 0);
    }

    /// <summary>As it leaves his hand.</summary>
    static SceneObject Throw(SceneObject hero, GunType type)
    {
        // Exactly one is in stock, so the active weapon found at the end is the one just thrown.
        SaveOf(type).ammo = 1;
        Run(0.1f);
        Of<WeaponInventory>(hero).SwitchToGranade(type);
        Of<GrenadeThrowController>(hero).Run();
        RunUntil(() => !Of<GrenadeThrowController>(hero).Running());
        return World.FindAll<WeaponInfo>().First(grenade => grenade.Object.ActiveInHierarchy).Object;
    }
}

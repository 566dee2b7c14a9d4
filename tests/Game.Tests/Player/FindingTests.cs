/*
 * Lets the hero touch money, a heal box and armour and checks what reaches his health, his armour
 * and the save; one more test checks where a find comes to lie. The constructor meets the hero and
 * fetches the save from the services that HeroTest has placed before. Lay puts a find right on
 * him, so he collects it without taking a step.
 */
namespace Game.Tests.Player;

public sealed class FindingTests : HeroTest
{
    readonly SceneObject hero;
    readonly PlayerSaveEntity save;

    public FindingTests()
    {
        hero = Meet();
        save = ServiceLocator.Get<SaveEntities>()!.PlayerSave;
        Run(0.1f);
    }

    [Fact]
    public void Money_is_booked_once_however_many_parts_of_him_touch_it()
    {
        var before = save.score;
        Lay(Tags.Money, new CollectableMoney { value = 50 });
        Run(0.3f);
        Assert.Equal(before + 50, save.score);
        Assert.Null(World.FindByTag(Tags.Money));
    }

    [Fact]
    public void A_heal_box_heals()
    {
        var health = Of<Health>(hero);
        health.ApplyDamage(200, DamageTypes.Internal, null);
        Lay(Tags.HealBox, new CollectableItem());
        Run(0.3f);
        // Of the 200 points lost, 50 are still missing, so a box gives back 150 and does not
        // simply fill him up.
        Assert.Equal(health.MaxHealth - 50, health.GetCurrentHealthNumeric());
    }

    /// <summary>Damage and what gets through, as shares of what armour holds.</summary>
    [Theory]
    [InlineData(0.25f, 0.75f, 0)]
    [InlineData(1, 0, 0)]
    [InlineData(1.25f, 0, 0.25f)]
    public void Armour_takes_the_damage_first(float damage, float left, float hurt)
    {
        Lay(Tags.Armor, new CollectableItem());
        Run(0.3f);
        var (armor, health) = (Of<Armor>(hero), Of<Health>(hero));
        Assert.Equal(1, armor.CurrentArmor);
        // With a share of 1.25 the armour swallows its whole capacity and the remaining quarter of
        // it goes to his health.
        health.ApplyDamage(damage * armor.damageCapacity, DamageTypes.Internal, null);
        Assert.Equal(left, armor.CurrentArmor, 0.001f);
        Assert.Equal(left, save.armor, 0.001f);
        Assert.Equal(health.MaxHealth - hurt * armor.damageCapacity, health.GetCurrentHealthNumeric(), 0.1f);
    }

    [Fact]
    public void What_would_lie_in_a_lamp_post_lies_beside_it()
    {
        Block(new(30, -1, 0), new(0.3f, 6, 0.3f));
        var find = World.Place(new SceneObject("Find") { Transform = { LocalPosition = new(30, 2, 0) },
            Components = { new LiesOnGround() } });
        Run(0.1f);
        Assert.Equal(0, find.Transform.Position.Y, 0.01f);
        // Either side of the post will do, hence the absolute distance: x may be 29 or 31.
        Assert.Equal(1, MathF.Abs(find.Transform.Position.X - 30), 0.01f);
    }

    void Lay(string tag, CollectableItem item) => World.Place(new SceneObject("Find")
    {
        Tag = tag, Transform = { LocalPosition = hero.Transform.Position + new Vector3(0, 1, 0) },
        Components = { new SphereCollider { isTrigger = true, radius = 0.4f }, item },
    });
}

/*
 * Damages a hero who wears armour and checks how the loss is shared between Armor and Health, and
 * that the vest's capacity is the same on all three heroes.
 */
namespace Game.Tests.Player;

public sealed class ArmorTests : HeroTest
{
    [Fact]
    public void Armour_is_worn_until_it_is_used_up_and_only_then_does_health_suffer()
    {
        var hero = Meet();
        var (armor, health) = (Of<Armor>(hero), Of<Health>(hero));
        Run(0.1f);
        Assert.False(armor.armorMesh!.Active);

        var save = ServiceLocator.Get<SaveEntities>()!.PlayerSave;
        save.armor = 1;
        save.Save();
        health.ApplyDamage(armor.damageCapacity * 0.75f, DamageTypes.Shot, null);
        Assert.Equal((1, true), (health.GetCurrentHealth(), armor.armorMesh.Active));
        // Each blow is 0.75 of the capacity. The first leaves 0.25, the second uses that up, and
        // the remaining 0.5 goes to health.
        health.ApplyDamage(armor.damageCapacity * 0.75f, DamageTypes.Shot, null);
        Assert.False(armor.armorMesh.Active);
        Assert.Equal(health.MaxHealth - armor.damageCapacity / 2, health.GetCurrentHealthNumeric(), 0.1f);
    }

    [Fact]
    public void A_vest_takes_as_much_on_every_hero()
    {
        string[] heroes = ["Hero", "Heroine", "Wrestler"];
        Assert.Single(heroes.Select(who => Resources.Load<SceneObject>("Player/" + who)!.Find<Armor>()!.damageCapacity).Distinct());
    }
}

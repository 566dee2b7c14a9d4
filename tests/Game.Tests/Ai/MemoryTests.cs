/*
 * Checks what AggressionTracker keeps of the damage done to its owner. The constructor builds a
 * person with Health on the body and the tracker on a child, as well as a player and a stranger
 * who can be blamed. The tests hurt him through ApplyDamage and then ask the tracker.
 */
namespace Game.Tests.Ai;

public sealed class MemoryTests : GameTest
{
    readonly Health health = new() { maxHealth = 100 };
    readonly AggressionTracker memory = new();
    readonly SceneObject player = new("Hero") { Tag = Tags.Player }, stranger = new("Stranger");

    public MemoryTests()
    {
        World.Place(player);
        World.Place(stranger);
        World.Place(new("Person") { Components = { health }, Children = { new SceneObject("Mind") { Components = { memory } } } });
    }

    /// <summary>
    /// Who did it matters for fire: a burn counts as an attack only from the player. An explosion
    /// counts as a shot too.
    /// </summary>
    [Theory]
    [InlineData(DamageTypes.Punch, false, true, false)]
    [InlineData(DamageTypes.Shot, false, true, true)]
    [InlineData(DamageTypes.Explosion, false, true, true)]
    [InlineData(DamageTypes.Burn, true, true, false)]
    [InlineData(DamageTypes.Burn, false, false, false)]
    [InlineData(DamageTypes.Electricity, true, false, false)]
    [InlineData(DamageTypes.HitByVehicle, false, false, false)]
    public void People_remember_what_was_done_to_them_for_a_while(int damage, bool byPlayer, bool attacked, bool shot)
    {
        health.ApplyDamage(1, damage, byPlayer ? player : stranger);
        // After 29 s the blow is still within the 30 s asked about, after 31 s no longer. The
        // aggression itself outlasts that window.
        Run(29);
        Assert.Equal((attacked, shot), (memory.AttackedRecently(30), memory.ShotRecently(30)));
        Run(2);
        Assert.False(memory.AttackedRecently(30));
        Assert.Equal(attacked, memory.GetAggresion());
    }

    [Fact]
    public void Everything_is_forgotten_when_the_player_comes_back()
    {
        health.ApplyDamage(1, DamageTypes.Shot, player);
        memory.IgnoreCrimeReporting = true;
        // No time passes here, so the message itself must clear both.
        ServiceLocator.SendMessage(MessageID.Player.Respawned, this);

        Assert.False(memory.GetAggresion() || memory.IgnoreCrimeReporting);
    }

    [Fact]
    public void Those_who_ignore_shots_are_angry_but_not_afraid()
    {
        memory.IgnoreShots = true;
        health.ApplyDamage(1, DamageTypes.Shot, player);

        Assert.True(memory.AttackedRecently(30) && !memory.ShotRecently(30));
    }
}

/*
 * Checks the hero's arms while time almost stands still, in a conversation and in the pause of a
 * blow. Both tests bring him into motion at normal speed, set Time.Scale to 0.0001 and then
 * measure the height or the movement of his bones.
 */
using App.Player;
using App.Weapons;

namespace Game.Tests.Combat;

public sealed class LoweredArmsTests : CombatTest
{
    [Theory]
    [InlineData(GunType.Qk47)]
    [InlineData(GunType.DoubleKatana)]
    [InlineData(GunType.Unknown)]
    public void Whoever_runs_up_to_somebody_stands_before_him_with_his_arms_down(GunType weapon)
    {
        // Unknown is no weapon to own. The others must be in the save before Meet.
        if (weapon != GunType.Unknown)
            Own(weapon, 30, 0);
        var (hero, speaker) = (Meet(), Opponent(new(0, 0, 8)));
        var body = Of<Animator>(hero);
        Draw(hero, weapon);
        Hands.Hold(Key.W);
        Run(0.7f);
        Hands.Release(Key.W);

        // Begins right after the key is released, so he is still coming out of his run when time
        // slows down.
        Of<ListensToSpeaker>(hero).Begin(speaker);
        Time.Scale = 0.0001f;
        Run(0.3f);

        Assert.InRange(body.GetBone(HumanBone.RightHand)!.Position.Y, 0.7f, 1.05f);
        Assert.All([HumanBone.LeftFoot, HumanBone.RightFoot], foot => Assert.InRange(body.GetBone(foot)!.Position.Y, 0, 0.12f));
    }

    /// <summary>However far they lag behind their clip just then.</summary>
    [Fact]
    public void Arms_stay_where_they_are_while_a_blow_is_paused()
    {
        var hero = Meet();
        var hand = Of<Animator>(hero).GetBone(HumanBone.RightHand)!;
        Opponent(new(0, 0, 1), health: 1000);
        Run(0.3f);
        Hands.Hold(Key.MouseLeft);
        // Stops time at twenty successive moments of the blows, so that the pause also meets arms
        // in full swing. Normal speed returns after each.
        for (var picture = 0; picture < 20; picture++)
        {
            Run(Picture);
            var place = hand.Position;
            Time.Scale = 0.0001f;
            Run(2 * Picture);
            Assert.InRange(Vector3.Distance(place, hand.Position), 0, 0.02f);
            Time.Scale = 1;
        }
    }
}

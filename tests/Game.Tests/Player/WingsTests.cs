/*
 * Follows the wings of the hero called Gull through flight, glide and landing by the state their
 * animator is in, and checks that climbing on them moves him on and costs energy. Shown reduces
 * the state to its short name, and on the ground either name in closed will do.
 */
namespace Game.Tests.Player;

/// <summary>The hero who has some.</summary>
public sealed class WingsTests : HeroTest
{
    /// <summary>Now and then he shakes them.</summary>
    static readonly string[] closed = ["Folded", "Ruffled"];

    [Fact]
    public void They_beat_in_flight_with_pauses_and_are_folded_on_the_ground()
    {
        // He flies far, and there has to be ground below him at the end.
        const float start = -150;
        var hero = Meet(new(0, 0, start), "Gull");
        Run(0.5f);
        Assert.Contains(Shown(hero), closed);
        Press(Key.F);
        Run(0.8f);
        Assert.Equal("Beating", Shown(hero));

        Hands.Hold(Key.R);
        // He climbs first, so that the long flight ahead does not end on the ground before the
        // wings have paused and beaten again.
        Run(1.5f);
        Hands.Release(Key.R);
        Hands.Hold(Key.W);
        RunUntil(() => Shown(hero) == "Held", 9.5f);
        RunUntil(() => Shown(hero) == "Beating", 4);
        Assert.InRange(hero.Transform.Position.Z - start, 80, 250);
        Hands.Release(Key.W);
        Hands.Hold(Key.C);
        RunUntil(() => !Of<FlyController>(hero).Running());
        Run(1);
        Assert.Contains(Shown(hero), closed);
        Assert.Empty(Log.Warnings);
    }

    [Fact]
    public void They_lie_still_in_a_glide()
    {
        var hero = Meet(new(0, 60, 0), "Gull");
        Hands.Hold(Key.W);
        RunUntil(Of<GlideController>(hero).Running);
        Run(0.5f);
        Assert.Equal("Sailing", Shown(hero));
        RunUntil(() => Of<CharacterControl>(hero).Grounded, 20);
        Run(1);
        Assert.Contains(Shown(hero), closed);
    }

    [Theory]
    [InlineData(Key.W, 1)]
    [InlineData(Key.S, -1)]
    public void Whoever_climbs_on_them_gets_on_as_well_and_pays_for_it(Key way, int side)
    {
        var hero = Meet(who: "Gull");
        Run(0.5f);
        Press(Key.F);
        Run(0.8f);
        // Measured after the take-off, so that the height and the energy compared below belong to
        // the climb alone.
        var (start, strength) = (hero.Transform.Position, Of<EnergyScript>(hero).CurrentEnergy);

        Hands.Hold(Key.R);
        Hands.Hold(way);
        Run(4);

        Assert.InRange(hero.Transform.Position.Y - start.Y, 2, 200);
        // The side turns the way back into a positive distance: from z = 0 to z = -12 with S gives
        // 12.
        Assert.InRange((hero.Transform.Position.Z - start.Z) * side, 5, 200);
        Assert.InRange(Of<EnergyScript>(hero).CurrentEnergy, 0, strength - 1);
    }

    /// <summary>
    /// The last part of the dotted path, such as "Beating" from "Base Layer.Beating".
    /// </summary>
    static string Shown(SceneObject hero) => Of<WingsAnimationHandler>(hero).wingsAnimator!.GetState().Path.Split('.')[^1];
}

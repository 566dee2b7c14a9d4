/*
 * Checks that the HUD follows the hero's thrown body and not the scene object it belongs to. The
 * constructor throws him as a ragdoll and runs the city until Whereabouts and Transform.Position
 * are more than 4 m apart. Both tests depend on that gap, since it tells the two places apart when
 * they measure the arrow and the map icon.
 */
using App.GUI.HUD;
using App.Player;

namespace Game.Tests.Screens;

/// <summary>A blow has thrown the hero metres away in the city, and he lies there.</summary>
public sealed class ThrownHeroTests : GameTest
{
    readonly SceneObject hero;

    public ThrownHeroTests()
    {
        LoadQuietCity();
        hero = World.FindByTag(Tags.Player)!;
        var limbs = hero.Find<RagdollHelper>()!;
        limbs.Ragdolled = true;
        limbs.SetRagdollVelocity(new(9, 4, 0));
        RunUntil(() => Vector3.Distance(hero.Whereabouts, hero.Transform.Position) > 4, 3);
    }

    /// <summary>The shooter stands between the two places.</summary>
    [Fact]
    public void The_arrow_to_a_shooter_is_reckoned_from_where_he_lies()
    {
        var shooter = World.Place(new SceneObject("Shooter"));
        // Halfway between the two places the shooter lies in opposite directions from them, so an
        // arrow reckoned from Transform.Position would be about 180 degrees off, far beyond the 5
        // allowed below.
        shooter.Transform.Position = (hero.Whereabouts + hero.Transform.Position) / 2;
        World.Find<HUDHitIndicator>()!.Show(shooter);
        Run(Picture);

        var way = Maths.SignedAngle(
            Maths.Flat(Camera.Main!.Transform.Forward), Maths.Flat(shooter.Transform.Position - hero.Whereabouts), Vector3.UnitY);
        var arrow = World.FindAll<HitIndicator>().Find(arrow => arrow.Target == shooter.Transform)!;
        // The way is negated because the arrow's Z angle on the screen turns against the angle
        // about the upward axis.
        Assert.Equal(0, Maths.DeltaAngle(-way, arrow.Transform.LocalEulerAngles.Z), 5f);
    }

    [Fact]
    public void The_little_map_shows_him_where_he_lies()
    {
        Run(Picture);
        var sign = World.Find<MiniMap>()!.PlayerIconTransform!.Position;
        Assert.InRange(Maths.Flat(sign - hero.Whereabouts).Length(), 0, 0.5f);
    }
}

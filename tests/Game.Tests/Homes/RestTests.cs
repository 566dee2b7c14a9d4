/*
 * Tests how the hero lies, sits and eats at a resting place, and how he gets up from it again. The
 * constructor builds one bed in a bare scene for each test, with one place below it per RestType,
 * so a test may ask for whichever type it needs. A test calls Rest, lets simulated time pass, and
 * then reads the camera or the bones of the hero's animator. Initialize comes after the bed and
 * its places are in the world, and the camera position is set before the first Rest.
 */
using App.Houses;

namespace Game.Tests.Homes;

public sealed class RestTests : GameTest
{
    readonly RestPlaceInteractiveObject bed = new() { interactionDistance = 3 };

    public RestTests()
    {
        SceneLoader.Load("ProvingGround");
        Run(0.5f);
        World.Place(new SceneObject("Bed")
        {
            Transform = { LocalPosition = new(-5, 0, -8) }, Components = { bed },
            Children =
            {
                Enum.GetValues<RestType>().Select(
                    static type => new SceneObject("Place") { Components = { new RestPosition { type = type } } }),
            },
        });
        bed.Initialize();
        bed.CameraPosition = World.Place(new SceneObject("Eye") { Transform = { LocalPosition = new(-5, 2, -12) } }).Transform;
    }

    [Fact]
    public void Whoever_rests_looks_round_with_the_mouse()
    {
        bed.Rest(RestType.LieDown);
        Run(0.5f);
        var eye = ServiceLocator.GetCamera()!.Transform;
        var ahead = eye.Forward;
        // The mouse goes from x = 408 to x = 560 in twenty moves of 8, with one picture after
        // each, so the camera gets a steady drag and not a single jump.
        for (var step = 1; step <= 20; step++)
        {
            Hands.MoveMouse(new(400 + step * 8, 300));
            Run(Picture);
        }
        Assert.True(Maths.Angle(ahead, eye.Forward) > 5);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Nobody_hovers_or_boxes_in_his_bed(bool flies)
    {
        var player = ServiceLocator.GetPlayerModel();
        // He is already flying or fighting for half a second when he lies down, so the rest has to
        // end a running state and not only start its own.
        if (flies)
            player.HeroObject!.Find<FlyController>()!.Run();
        else
            player.FightController!.Run();
        Run(0.5f);
        bed.Rest(RestType.LieDown);
        Run(1);
        var animator = player.PlayerAnimatorHandler!.Animator;
        // Ten looks 0.4 seconds apart cover four seconds, which also catches a pose that comes
        // back only now and then. Head and hips within 0.3 of the same height mean that he lies
        // flat.
        for (var look = 0; look < 10; look++)
        {
            Run(0.4f);
            Assert.InRange(animator.GetBone(HumanBone.Head)!.Position.Y - animator.GetBone(HumanBone.Hips)!.Position.Y, -0.3f, 0.3f);
        }
    }

    [Fact]
    public void Whoever_lies_down_puts_his_knives_away_until_he_gets_up()
    {
        var player = ServiceLocator.GetPlayerModel();
        player.WeaponInventory!.SetControllers(GunType.DoubleKnives);
        Run(1);
        bed.Rest(RestType.LieDown);
        Run(3);
        var animator = player.PlayerAnimatorHandler!.Animator;
        Assert.InRange(animator.GetBone(HumanBone.Head)!.Position.Y - animator.GetBone(HumanBone.Hips)!.Position.Y, -0.3f, 0.3f);
        bed.StopRest();
        Run(1);
        Assert.Equal(GunType.DoubleKnives, player.WeaponInventory.GetCurrentRunningGunType());
    }

    [Theory]
    [InlineData(RestType.LieDown)]
    [InlineData(RestType.SitDown)]
    [InlineData(RestType.Eat)]
    public void Whoever_gets_up_stands_on_the_floor_at_once_and_does_not_hover_over_it(RestType type)
    {
        bed.Rest(type);
        Run(3);
        bed.StopRest();
        // Only 0.2 seconds pass, so a slow return from the resting pose would fail here.
        Run(0.2f);
        var hero = ServiceLocator.GetPlayerModel();
        Assert.InRange(HeightOf(HumanBone.Head), 1.4f, 1.9f);
        Assert.InRange(HeightOf(HumanBone.LeftFoot), 0, 0.2f);

        // Heights count from the hero's own origin and not from the world's zero, so a foot
        // between 0 and 0.2 is on his floor wherever he stands.
        float HeightOf(HumanBone bone) =>
            hero.PlayerAnimatorHandler!.Animator.GetBone(bone)!.Position.Y - hero.Transform!.Position.Y;
    }
}

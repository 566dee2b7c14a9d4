/*
 * Checks who is carried by a moving wagon and who isn't. Wagon builds a solid body with a trigger
 * on top, and the MovingPlatformGeneric in it keeps the list of riders. The tests move the wagon
 * or somebody else a little in each frame and let the game run in between, since riders are taken
 * up and let go only as time passes.
 */
using Game.Tests.Player;

namespace Game.Tests.Living;

public sealed class RidingTests : HeroTest
{
    [Fact]
    public void Who_stands_on_a_wagon_rides_along_until_he_steps_off()
    {
        var floor = new MovingPlatformGeneric();
        var wagon = Wagon(floor);
        var hero = Meet(new(0, 1.1f, 50));
        Run(0.5f);
        Assert.Equal([Of<Health>(hero)], floor.attachedHealths);

        for (var time = 0f; time < 2; time += Picture)
        {
            // At 5 units a second for 2 seconds the wagon covers 10, and he has to have come along
            // to within 1.
            wagon.Transform.Position += Vector3.UnitX * (5 * Picture);
            Run(Picture);
        }
        Assert.InRange(hero.Transform.Position.X, 9, 11);

        // The trigger reaches 4 units from the middle along Z, so 8 puts him well outside.
        hero.Transform.Position += new Vector3(0, 0, 8);
        Run(0.2f);
        Assert.Empty(floor.attachedHealths);
        Assert.False(hero.Parent.Exists());
    }

    [Fact]
    public void Whoever_leaves_the_world_on_board_no_longer_rides()
    {
        var floor = new MovingPlatformGeneric();
        Wagon(floor);
        var person = Meet(new(0, 1.1f, 50));
        Run(0.5f);
        Assert.True(floor.Carries(Of<Health>(person)));

        // He goes under an inactive parent without walking out of the trigger, and still has to be
        // struck off.
        person.SetParent(World.Place(new SceneObject("Pool") { Active = false }));
        Run(0.1f);
        Assert.False(floor.Carries(Of<Health>(person)));
    }

    [Fact]
    public void Whoever_flies_past_a_wagon_keeps_his_seat()
    {
        Wagon(new());
        var pilot = new SceneObject("Pilot")
        {
            Components = { new Health() },
            Children = { new SceneObject("Arm") { Tag = Tags.RagdollPart, Components = { new SphereCollider { radius = 0.2f } } } },
        };
        // It flies from X -5 to 5 at a height of 2.5, so the pilot's arm passes right through the
        // trigger, yet he must keep his parent.
        var helicopter = World.Place(new SceneObject("Helicopter")
        {
            Transform = { LocalPosition = new(-5, 2.5f, 50) }, Components = { new Body { isKinematic = true } }, Children = { pilot },
        });
        for (var time = 0f; time < 2; time += Picture)
        {
            helicopter.Transform.Position += Vector3.UnitX * (5 * Picture);
            Run(Picture);
        }
        Assert.Same(helicopter, pilot.Parent);
    }

    /// <summary>
    /// The solid box ends at height 1 and the trigger fills the space from 1 to 3 above it, so
    /// whoever stands on the wagon is inside. As a child the floor moves along with the wagon.
    /// </summary>
    static SceneObject Wagon(MovingPlatformGeneric floor) => World.Place(new SceneObject("Wagon")
    {
        Transform = { LocalPosition = new(0, 0, 50) },
        Components = { new Body { isKinematic = true }, new BoxCollider { center = new(0, 0.5f, 0), size = new(3, 1, 8) } },
        Children =
        {
            new SceneObject("Floor")
            {
                Components =
                {
                    new Body { isKinematic = true }, floor,
                    new BoxCollider { isTrigger = true, center = new(0, 2, 0), size = new(3, 2, 8) },
                },
            },
        },
    });
}

using App.Powers;
using Content.Clips.Streets;
using Content.Quests;
using Content.Shops;

namespace Game.Tests.Powers;

/// <summary>Who and what goes down a worm hole, and how.</summary>
public sealed class WormHoleTests : TrialTest
{
    [Fact]
    public void Whoever_is_drawn_into_a_worm_hole_keeps_his_limbs()
    {
        var person = World.Place(Givers.Friends(Leisure.Applaud)[0]);
        person.Transform.Position = new(2.2f, 0, 14);
        Learn("wormHole");
        Eye.Transform.Rotation = Maths.Euler(9, 0);
        Run(0.5f);
        var limbs = Limbs();

        Press(Key.Digit1);
        Assert.True(Powers.Primary!.IsRunning);
        Run(12);

        Assert.Equal(limbs, Limbs());

        int Limbs() => person.FindAllBelow<Body>(includeInactive: true).Count;
    }

    [Fact]
    public void A_worm_hole_takes_neither_doors_nor_any_part_of_a_boss()
    {
        var door = World.Place(GarageRooms.Door(3, 3));
        door.Transform.Position = new(1, 0, 14);
        var boss = Resources.Load<SceneObject>("Bosses/Twinsting")!.Instantiate(new Vector3(0, 0, 16), Quaternion.Identity);
        Run(0.3f);
        var parts = Parts();

        Use("wormHole", new(0, 0, 14));
        Run(12);

        Assert.Equal((true, parts), (door.Exists(), Parts()));

        int Parts() => boss.FindAllBelow<Collider>(includeInactive: true).Count;
    }
}

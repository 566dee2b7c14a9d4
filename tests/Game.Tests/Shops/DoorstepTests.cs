/*
 * Checks the doors of the city in two ways. Running at a building close beside its door must not
 * start a climb, while a few metres further along the same wall it must. The zones that lead to
 * four other scenes must reach someone standing right at the door, but not someone who has just
 * arrived. The first test steers the hero through ClimbsAt and its own scripted input; the second
 * asks the physics where the door is.
 */
using Content.City.Plan;

namespace Game.Tests.Shops;

/// <summary>Walls invite to climb, but not whoever only wants in.</summary>
public sealed class DoorstepTests : GameTest
{
    readonly ScriptedInput hands = new();

    /// <summary>Metres from the middle of the place to where one sets out for the building, and aside to its wall.</summary>
    static readonly (PlaceKind Kind, float Before, float Beside, float Further)[] doors =
    [
        (PlaceKind.Casino, -14, 2.8f, 6), (PlaceKind.DanceClub, 3, 2.8f, 6), (PlaceKind.HairSalon, 3, 2.8f, 6),
        (PlaceKind.WeaponShop, 3, 5.5f, 9), (PlaceKind.ClothesShop, 3, 3, 6), (PlaceKind.AeroplaneShop, 3, 2.8f, 6),
    ];

    [Fact]
    public void Whoever_runs_on_at_a_door_stands_before_the_house_and_climbs_it_a_few_metres_further_on()
    {
        LoadQuietCity();
        Input.Source = hands;
        List<string> wrong = [];
        // Each place is tried twice, and a climb is expected only at the further spot. For the
        // casino, 2.8 m aside must give false and 6 m must give true; any other answer is noted
        // with its place.
        foreach (var (kind, before, beside, further) in doors)
            foreach (var aside in (float[])[beside, further])
                if (ClimbsAt(CityLayout.Place(kind), new(aside, 0.3f, before)) != (aside == further))
                    wrong.Add($"{kind}, {aside} m aside");
        Assert.Empty(wrong);
    }

    [Fact]
    public void Whoever_stands_with_his_hand_on_the_handle_may_go_in()
    {
        LoadQuietCity();
        // Player and enemy are left out, so the ray meets the building and not somebody standing
        // before it.
        var solid = Layers.Seen & ~Layers.Mask(Layers.Player, Layers.Enemy);
        foreach (var goal in (SceneType[])
            [SceneType.DancingMiniGame, SceneType.CasinoMiniGame, SceneType.HairDressingMiniGame, SceneType.PrisonFightClub])
        {
            var door = World.FindAll<MiniGameTriggerZoneBase>().Find(way => way.TeleportData.to.sceneType == goal)!;
            // The ray starts a metre above the zone's position and runs against its forward
            // direction, towards the house.
            var (spot, inward) = (door.Transform.Position + Vector3.UnitY, -door.Transform.Forward);
            Assert.True(PhysicsQuery.Ray(spot, inward, out var leaf, 12, solid, Triggers.Ignore), $"{goal} has no door near its light.");
            // The spot is 0.4 m short of what the ray met, and the added metre is taken off again.
            // With a leaf 3 m away, it lies 2.6 m from the zone.
            Assert.True(door.IsInReach(spot + inward * (leaf.Distance - 0.4f) - Vector3.UnitY),
                $"The door of {goal} is {leaf.Distance:0.0} m behind its light, and out of reach.");
            // The place of arrival must lie out of reach, or whoever comes out would stand at the
            // way in again.
            Assert.False(door.IsInReach(door.GetArrivalPosition()));
        }
    }

    /// <summary>Runs at the building.</summary>
    bool ClimbsAt(Place place, Vector3 from)
    {
        // The start is given in the place's own directions, so it is turned by the place's yaw
        // before it is added to its position. The hero faces the opposite way, half a turn from
        // that yaw.
        var (hero, facing) = (World.FindByTag(Tags.Player)!, Maths.Euler(0, place.Yaw));
        var climb = hero.Find<ClimbController>()!;
        hero.Transform.SetPose(place.Position + Vector3.Transform(from, facing), facing * Maths.Euler(0, 180));
        World.Find<CameraRigController>()!.LookAhead(hero.Transform);
        Run(0.4f);
        hands.Hold(Key.W);
        // Runs for at most 40 times 0.1 s, which is 4 s, and stops as soon as a climb begins.
        for (var step = 0; step < 40 && !climb.Running(); step++)
            Run(0.1f);
        hands.Release(Key.W);
        // Read before Stop, which would wipe out the answer. The climb is ended so that the next
        // run can start afresh from the ground.
        var hasClimbed = climb.Running();
        climb.Stop();
        Run(0.5f);
        return hasClimbed;
    }
}

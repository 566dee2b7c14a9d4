/*
 * Places a doorway for each listed place, leading into that place's scene, and adds an unseen one
 * into the menu. Each doorway takes its position and yaw from the city plan, shifted by the
 * entry's Ahead, and carries a threshold as its child.
 */
using Content.City.Ground;
using Content.City.Plan;
using Content.Doors;
using Content.Shops;

namespace Content.OpenCity;

/// <summary>The doors in the city behind which another scene lies.</summary>
static class Entrances
{
    /// <param name="Ahead">Metres from the middle of the place to its marked spot, towards the building.</param>
    sealed record Entrance(PlaceKind Place, SceneType Scene, float Ahead = 0);

    static readonly Entrance[] entrances =
    [
        new(PlaceKind.Casino, SceneType.CasinoMiniGame, Ahead: 18), new(PlaceKind.DanceClub, SceneType.DancingMiniGame),
        new(PlaceKind.HairSalon, SceneType.HairDressingMiniGame), new(PlaceKind.FightClub, SceneType.PrisonFightClub, Ahead: 27.5f),
        new(PlaceKind.StuntTrack, SceneType.AirTracksMinigame),
    ];

    public static SceneObject Build() => new("Entrances")
    {
        Children = { entrances.Select(Build), Doorways.UnseenInto(SceneType.Menu) },
    };

    static SceneObject Build(Entrance entrance)
    {
        var place = CityLayout.Place(entrance.Place);
        var facing = Maths.Euler(0, place.Yaw);
        var doorway = Doorways.Into(entrance.Scene);
        // The place looks out along its own Z, so subtracting goes back towards the building: with
        // yaw 0 and Ahead 18 the doorway stands 18 metres lower in Z, with Ahead 0 in the middle.
        doorway.Transform.SetLocalPose(
            place.Position with { Y = BlockSlab.Height } - Vector3.Transform(Vector3.UnitZ, facing) * entrance.Ahead, facing);
        doorway.Children.Add(Premises.Threshold());
        return doorway;
    }
}

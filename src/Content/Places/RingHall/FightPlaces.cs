using static Content.Places.RingHall.HallPlan;
using static Content.Things.Placing;

namespace Content.Places.RingHall;

/// <summary>
/// Marks without a look for whoever runs the fights: where a team waits behind its door, where its members stand in the ring, and
/// from where their entrance is watched.
/// </summary>
static class FightPlaces
{
    const int TeamSize = 3;

    public static SceneObject Build() => new SceneObject("Fight places")
    {
        Children =
        {
            Team("Left", -1), Team("Right", 1),
            new SceneObject("Centroid").At(0, RingHeight + 1.5f, 0),
            new SceneObject("Menu camera").At(0, 3.2f, -7.5f),
        },
    }.InPlace();

    static SceneObject Team(string name, int side)
    {
        var (yaw, team) = (-90 * side, new SceneObject(name + " team"));
        for (var member = 0; member < TeamSize; member++)
        {
            // The first one in the middle, the others beside him.
            var z = (member + 1) / 2 * (member % 2 == 0 ? 1 : -1);
            team.Children.Add(new SceneObject($"{name} start {member}").At((HalfWidth + 2.2f) * side, 0, z * 0.7f, yaw));
            team.Children.Add(new SceneObject($"{name} ring spot {member}").At(TeamLine * side, RingHeight, z * 1.4f, yaw));
        }
        team.Children.Add(new SceneObject($"{name} entrance camera").At(8 * side, 1.4f, -2.4f, yaw: 55 * side));
        team.Children.Add(new SceneObject($"{name} ring camera").At(-2 * side, 2.4f, -3.5f, yaw: 50 * side));
        return team;
    }
}

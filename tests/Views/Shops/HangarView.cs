using App.Core;
using App.Save;
using Content.City.Plan;

namespace Views.Shops;

/// <summary>The shop for aeroplanes: its door, its counter, and the first one that is bought and called there.</summary>
public sealed class HangarView : View
{
    public override string Scene => SceneNames.GameScene;

    public override IReadOnlyList<Step> Steps =>
    [
        Do(() => World.Find<SaveEntities>()!.PlayerSave.score = 60000), .. Before(15), Picture("street"),
        .. Before(0), Picture("door"), Press(Key.E), Wait(0.5f),
        Picture("counter"), Press(Key.Enter), Wait(0.5f), Press(Key.Enter), Wait(0.5f), Picture("called"),
    ];

    /// <param name="away">Metres from the counter.</param>
    static Step[] Before(float away)
    {
        var place = CityLayout.Place(PlaceKind.AeroplaneShop);
        var from = place.Position + Vector3.Transform(new(0, 0.3f, away), Maths.Euler(0, place.Yaw));
        return [Put(from, place.Yaw + 180), Face(place.Yaw + 180), Wait(0.5f)];
    }
}

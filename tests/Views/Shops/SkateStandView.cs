/*
 * Looks at two skateboard shops and buys at the second: E opens it, D goes on to the longboard,
 * Enter buys, and Escape leads back to the park. The money is set in the first step, ahead of all
 * this.
 */
using App.Core;
using App.Save;
using Content.City.Plan;

namespace Views.Shops;

/// <summary>The stand in the skate park, its boards, and the first ride on a new one.</summary>
public sealed class SkateStandView : View
{
    public override string Scene => SceneNames.GameScene;

    public override IReadOnlyList<Step> Steps =>
    [
        Do(() => World.Find<SaveEntities>()!.PlayerSave.score = 2000), .. Stand(5, 2, shop: 0), Picture("deck-nine"), .. Stand(5.5f, 2),
        Picture("park"), .. Stand(3, 0), Press(Key.E), Wait(1.5f), Picture("street-board"),
        Press(Key.D), Wait(1.5f), Picture("longboard"), Press(Key.Enter), Wait(0.3f), Press(Key.Escape), Wait(1), Picture("bought"),
    ];

    /// <summary>
    /// The index picks one of several places of the same kind. Only the first stand asks for 0; the
    /// others fall back on 1.
    /// </summary>
    static Step[] Stand(float away, float aside, int shop = 1)
    {
        var place = CityLayout.Place(PlaceKind.SkateboardShop, shop);
        var at = place.Position + Vector3.Transform(new(aside, 0.3f, away), Maths.Euler(0, place.Yaw));
        return [Put(at, place.Yaw + 180), Face(place.Yaw + 180), Wait(0.5f)];
    }
}

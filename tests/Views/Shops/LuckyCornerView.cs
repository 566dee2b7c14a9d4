/*
 * Gives the player 2000 to spend, walks up to the stall in three stands and buys there with keys
 * alone. The score has to be set before the purchase, and the last stand has to be near enough for
 * E to open the stall.
 */
using App.Core;
using App.Save;
using Content.City.Plan;

namespace Views.Shops;

/// <summary>The stall in the park, and a box that is bought there.</summary>
public sealed class LuckyCornerView : View
{
    public override string Scene => SceneNames.GameScene;

    public override IReadOnlyList<Step> Steps =>
    [
        Do(() => World.Find<SaveEntities>()!.PlayerSave.score = 2000), .. Stand(11, 3), Picture("street"), .. Stand(6, 2), Picture("stall"),
        .. Stand(1.2f, 0),
        Picture("before"),
        Press(Key.E), Wait(3), Press(Key.D), Wait(1), Press(Key.Enter), Wait(0.5f), Picture("bought"), Press(Key.Escape), Wait(1.5f),
        Picture("back"),
        Press(Key.L), Wait(0.5f), Picture("to-the-vault"),
    ];

    static Step[] Stand(float away, float aside)
    {
        // The offset turns with the stall, so away and aside hold whichever way it faces.
        var place = CityLayout.Place(PlaceKind.LootShop);
        var at = place.Position + Vector3.Transform(new(aside, 0.3f, away), Maths.Euler(0, place.Yaw));
        return [Put(at, place.Yaw + 180), Face(place.Yaw + 180), Wait(0.5f)];
    }
}

/*
 * Puts the player before the shop, gives him a score to spend, and then works the shop with keys
 * and messages. Earn has to run before the purchase with Enter. Next steps along a rack and Kind
 * changes to another one, so each picture depends on the choices before it.
 */
using App.Core;
using App.Save;
using Content.City.Plan;

namespace Views.City;

/// <summary>Three outfits on the stand, the way a customer buys them: with E, the arrows and Enter.</summary>
public sealed class ClothesShopView : View
{
    public override string Scene => SceneNames.GameScene;

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(0.5f), .. Before(5.5f, 6), Picture("front"), .. Before(0, 2.2f), Do(Earn), Wait(0.5f), Picture("offer"),
        Press(Key.E), Wait(1.2f), Picture("outfit"), Next(Key.Right, 3), Press(Key.Enter), Wait(0.4f), Picture("bought"),
        Kind(ClothesKind.Shirt), Next(Key.Right, 3), Picture("shirt"),
        Kind(ClothesKind.Hat), Next(Key.Left, 1), Wait(1), Picture("hat"), Kind(ClothesKind.Backpack), Next(Key.Left, 3), Wait(1),
        Picture("backpack"),
        Press(Key.Escape), Wait(1), Picture("street"),
    ];

    static Step Next(Key key, int times) => stage =>
    {
        // Time passes after each press, so that several count as separate ones.
        for (var i = 0; i < times; i++)
        {
            Press(key)(stage);
            stage.Play(0.2f);
        }
    };

    static Step Kind(ClothesKind kind) => Do(() => ServiceLocator.SendMessage(MessageID.InputSignal.ClothesKindClicked, null, kind));

    /// <summary>So many metres before the door, looking at it.</summary>
    static Step[] Before(float aside, float away)
    {
        // Read while the list of steps is being built, so it rests on the city plan and not on
        // anything in the running scene.
        var place = CityLayout.Place(PlaceKind.ClothesShop);
        var from = place.Position + Vector3.Transform(new(aside, 0.3f, away), Maths.Euler(0, place.Yaw));
        var way = place.Position - from;
        // X comes first because yaw is counted from the Z axis: a way of (1, 0, 0) gives 90, and
        // (0, 0, -1) gives 180.
        var yaw = MathF.Atan2(way.X, way.Z) * 180 / MathF.PI;
        return [Put(from, yaw), Face(yaw), Wait(0.5f)];
    }

    static void Earn()
    {
        var save = World.Find<SaveEntities>()!.PlayerSave;
        save.score = 12480;
        save.Save();
    }
}

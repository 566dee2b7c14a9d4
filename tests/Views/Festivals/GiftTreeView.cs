/*
 * Visits the gift tree on a December evening, asks for gifts by key, then forces the last ones and
 * films the rocket and the fireworks. Stand places the hero relative to the tree, so the views
 * follow if the city plan moves it. At the end he is lifted by 45 to look over the city.
 */
using App.Core;
using App.Save;
using App.Scenery;
using Content.City.Plan;

namespace Views.Festivals;

/// <summary>The gift tree by the sea: gifts for whoever asks, then the last ones, and the fireworks.</summary>
public sealed class GiftTreeView : View
{
    public override string Scene => SceneNames.GameScene;

    public override DateTime Day => new(2026, 12, 24, 18, 0, 0);

    public override IReadOnlyList<Step> Steps =>
    [
        .. Stand(16, 3), Picture("tree"), .. Stand(6.2f, 0), Press(Key.E), Wait(1), Film("gifts", frames: 4, secondsBetween: 1.2f),
        Do(AskForTheLast), .. Stand(19, -7), Wait(5), Film("rocket", frames: 3, secondsBetween: 1.2f), Wait(8),
        Film("fireworks", frames: 6, secondsBetween: 0.9f), Wait(2), Picture("night"),
        Do(static () => World.FindByTag(Tags.Player)!.Transform.Position += Vector3.UnitY * 45), Look(1100, 0), Wait(0.2f), Picture("city"),
    ];

    static void AskForTheLast()
    {
        // The count is set before the message goes out, so that the check it calls for already
        // finds it.
        World.Find<SaveEntities>()!.PlayerSave.giftsSaveEntity.Record.GameEventsSettingsItems[0].SetRepeated(3);
        ServiceLocator.SendMessage(MessageID.Gifts.CheckGifts, null);
    }

    static Step[] Stand(float away, float aside)
    {
        var place = CityLayout.Place(PlaceKind.GiftTree);
        // The offset turns with the place, and the hero turns by 180 to look back at it: at yaw 0,
        // Stand(16, 3) puts him 16 along Z and 3 along X, facing 180.
        var at = place.Position + Vector3.Transform(new(aside, 0.3f, away), Maths.Euler(0, place.Yaw));
        return [Put(at, place.Yaw + 180), Face(place.Yaw + 180), Wait(0.5f)];
    }
}

using App.Minigames.TriggerZones;

namespace Content.Doors;

/// <summary>
/// Whoever comes out of a door looks away from it, and whoever comes back to where he was looks as he did there. So does the picture.
/// It turns him once he stands, also beside the car that he has left before the door.
/// </summary>
[CreationOrder(WakeOrder.Arrivals + 1)]
sealed class LooksAway : Component
{
    static readonly Kept<float> yawOnLeaving = new(static () => 0);

    static Transform? Hero => ServiceLocator.GetPlayerModel().Transform;

    protected override void OnCreated() => ServiceLocator.SubscribeMessage(MessageID.Game.SceneLoadingStarted, this,
        static () => yawOnLeaving.Value = Hero.OrNull()?.EulerAngles.Y ?? 0);

    protected override void OnFirstFrame()
    {
        if (Hero.OrNull() is not { } hero || SaveEnterPoint.LastUsedTeleport is not { } way
            || way.to.sceneType != SceneHelper.GetActiveSceneType())
            return;
        var door = World.FindAll<MiniGameTriggerZoneBase>().MinBy(door => Vector3.Distance(door.GetArrivalPosition(), hero.Position))!;
        hero.Rotation = Maths.Euler(0, way.IsPingPongPortal ? yawOnLeaving.Value : door.Transform.EulerAngles.Y);
        ServiceLocator.Get<CameraRigController>().OrNull()?.LookAhead(hero);
    }
}

/*
 * Characters announce themselves by message; Show then takes a marker made from their template,
 * and Hide puts it back among the cached ones. In each late frame the active markers are set to
 * where their owner's HUDPosition lies on the screen, and then update themselves with the angle
 * between view and target. A marker is in one of the two lists at a time, and has an owner only
 * while active.
 */
namespace App.GUI.Controls;

/// <summary>Keeps a marker over each character that announces himself. Markers that are not needed any more wait for the next.</summary>
[CreationOrder(WakeOrder.Cameras + 1)]
public sealed class HUDRadar : Component
{
    readonly List<HUDRadarItem> activeItems = new(8), cachedItems = new(8);
    Camera? _camera;
    CameraManager? cameraManager;
    CanvasGroup? group;

    protected override void OnCreated()
    {
        _camera = ServiceLocator.GetCamera();
        cameraManager = ServiceLocator.Get<CameraManager>();
        group = Find<CanvasGroup>();
        ServiceLocator.SubscribeMessage(MessageID.GUI.RadarItemRegistered, this, (sender, _) => Show(sender as IHUDRadarItem));
        ServiceLocator.SubscribeMessage(MessageID.GUI.RadarItemUnregistered, this, (sender, _) => Hide(sender as IHUDRadarItem));
    }

    protected override void OnLateFrame()
    {
        if (activeItems.Count == 0)
            return;
        // The camera may have been missing on creation or have gone since, so it is looked for
        // again.
        if (!_camera.Exists())
            _camera = ServiceLocator.GetCamera();
        if (!_camera.Exists())
            return;
        // Nobody's name lies across what the player looks at.
        group.OrNull()?.alpha = cameraManager.OrNull() is { IsInShop: true } ? 0 : 1;
        // Both directions are flattened, so height doesn't count: a target straight ahead but far
        // below is at 0 degrees.
        var (eye, ahead) = (_camera.Transform.Position, Maths.Flat(_camera.Transform.Forward));
        foreach (var item in activeItems)
        {
            if (!item.Object.Active || !item.Owner.Exists())
                continue;
            // Set before UpdateControl, because a marker may read and correct it, as the boss's
            // does at the edge.
            item.Transform.Position = _camera.WorldToScreen(item.Owner.HUDPosition);
            item.UpdateControl(Time.Delta, Maths.Angle(ahead, Maths.Flat(item.Owner.Target.Position - eye)));
        }
    }

    void Show(IHUDRadarItem? owner)
    {
        // An owner who announces himself twice still gets one marker.
        if (!owner.Exists() || !owner.Template.Exists() || activeItems.Exists(item => item.Owner == owner))
            return;
        var item = TakeMarker(owner.Template);
        // Must come before Show, as markers read their Owner there.
        item.Owner = owner;
        activeItems.Add(item);
        item.Show();
    }

    void Hide(IHUDRadarItem? owner)
    {
        var item = activeItems.Find(item => item.Owner == owner);
        if (!item.Exists())
            return;
        item.Hide();
        activeItems.Remove(item);
        item.Owner = null;
        cachedItems.Add(item);
    }

    HUDRadarItem TakeMarker(HUDRadarItem template)
    {
        // Only a marker of the same template will do, since a dog's has other parts than a boss's.
        var known = cachedItems.FindIndex(item => item.Template == template);
        if (known >= 0)
        {
            var item = cachedItems[known];
            cachedItems.RemoveAt(known);
            return item;
        }
        var made = template.Instantiate(Object);
        made.Initialize(template);
        made.Object.Active = false;
        return made;
    }
}

namespace App.GUI.Controls;

/// <summary>Tells where a boss is and how far away, as long as he is not right before one's eyes.</summary>
public sealed class BossHUDRadarItem : HUDRadarItem
{
    /// <summary>Metres from which on nobody needs telling, and degrees from the view at which he is out of the picture.</summary>
    const float Near = 22, OutOfSight = 60;

    public Label distance = null!;

    int shownMetres;
    Transform? player;

    protected override void OnShow() => player = ServiceLocator.GetPlayerModel().Transform;

    protected override void OnUpdate(float deltaTime, float angle)
    {
        if (!player.Exists())
            return;
        var metres = (int)Vector3.Distance(player.Position, Owner!.Target.Position);
        Alpha = metres < Near || angle > OutOfSight ? 0 : 1;
        if (metres != shownMetres)
            distance.text = $"{shownMetres = metres} m";
    }
}

namespace App.GUI.Controls;

/// <summary>Tells where a living boss is and how far away; at the edge of the picture when he is outside of it.</summary>
public sealed class BossHUDRadarItem : HUDRadarItem
{
    /// <summary>Metres from which on nobody needs telling, and degrees from the view at which he is out of the picture.</summary>
    const float Near = 22, OutOfSight = 42;

    /// <summary>Pixels from the edge, and the height there as a share of the picture's.</summary>
    const float Margin = 60, EdgeHeight = 0.55f;

    public Label distance = null!;

    int shownMetres;
    Transform? player;

    protected override void OnShow() => player = ServiceLocator.GetPlayerModel().Transform;

    protected override void OnUpdate(float deltaTime, float angle)
    {
        if (!player.Exists())
            return;
        var metres = (int)Vector3.Distance(player.Position, Owner!.Target.Position);
        var isOutside = angle > OutOfSight || Transform.Position.Z < 0;
        Alpha = Owner is Boss { IsAlive: false } || metres < Near && !isOutside ? 0 : 1;
        if (isOutside)
            MoveToEdge(Owner.Target.Position);
        else
            KeepInPicture();
        if (metres == shownMetres)
            return;
        shownMetres = metres;
        distance.text = $"{metres} m";
    }

    /// <summary>Whoever flies has him far below.</summary>
    void KeepInPicture()
    {
        var at = Transform.Position;
        Transform.Position = at with
        {
            // In this order a window may be narrower than both margins.
            X = MathF.Max(Margin, MathF.Min(at.X, Screen.Width - Margin)),
            Y = MathF.Max(Margin, MathF.Min(at.Y, Screen.Height - Margin)),
        };
    }

    void MoveToEdge(Vector3 place)
    {
        if (ServiceLocator.GetCamera().OrNull() is not { } camera)
            return;
        var eye = camera.Transform;
        var isRight = Vector3.Dot(place - eye.Position, eye.Right) > 0;
        Transform.Position = new(isRight ? Screen.Width - Margin : Margin, Screen.Height * EdgeHeight, 0);
    }
}

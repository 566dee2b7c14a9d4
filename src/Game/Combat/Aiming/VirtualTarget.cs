namespace App.Weapons;

/// <summary>The point in the world under the crosshair. Its object moves there in every physics step.</summary>
public sealed class VirtualTarget : Component
{
    /// <summary>Metres that the player can aim at, and to where he aims when nothing is there.</summary>
    const float Reach = 600, Beyond = 1000;

    const int Mask = 1 << Layers.Default | 1 << Layers.Water | 1 << Layers.Impact | 1 << Layers.Enemy | 1 << Layers.Climbable
        | 1 << Layers.Ground;

    Transform? crossHair;
    RayHit hit;

    /// <summary>There is something under the crosshair.</summary>
    public bool Hitting { get; private set; }

    /// <summary>Without a collider while nothing is hit.</summary>
    public ref readonly RayHit Hit => ref hit;

    protected override void OnFirstFrame()
    {
        crossHair = ServiceLocator.GetGameObject(Tags.CrossHair, showError: true).OrNull()?.Transform;
    }

    protected override void OnPhysicsStep()
    {
        // Cameras change with vehicles and places.
        var view = Camera.Main;
        if (!crossHair.Exists() || !view.Exists())
            return;
        var way = view.ScreenRay(new(crossHair.Position.X, crossHair.Position.Y));
        Hitting = PhysicsQuery.Ray(way, out hit, Reach, Mask);
        Transform.Position = Hitting ? hit.Point : way.At(Beyond);
    }
}

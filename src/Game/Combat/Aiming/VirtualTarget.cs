namespace App.Weapons;

/// <summary>The point in the world under the crosshair. Its object moves there in every physics step.</summary>
public sealed class VirtualTarget : Component
{
    /// <summary>Metres that the player can aim at, and to where he aims when nothing is there.</summary>
    const float Reach = 600, Beyond = 1000;

    /// <summary>Parts of a vehicle that may lie before each other, and metres into each of them.</summary>
    const int MostOwnParts = 5;
    const float Step = 0.05f;

    const int Mask = 1 << Layers.Default | 1 << Layers.Water | 1 << Layers.Impact | 1 << Layers.Enemy | 1 << Layers.Climbable
        | 1 << Layers.Ground | 1 << Layers.Silhouette;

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
        var way = view.SightRay(new(crossHair.Position.X, crossHair.Position.Y));
        Hitting = Look(way);
        Transform.Position = Hitting ? hit.Point : way.At(Beyond);
    }

    /// <summary>Through the vehicle in which the player sits.</summary>
    bool Look(Ray way)
    {
        var own = ServiceLocator.GetPlayerModel().HeroObject.OrNull()?.Root;
        var (rest, isHitting) = (way, false);
        for (var i = 0; i < MostOwnParts; i++)
        {
            isHitting = PhysicsQuery.Ray(rest, out hit, Reach, Mask);
            if (!isHitting || !own.Exists() || hit.Collider.Object.Root != own)
                return isHitting;
            rest = new(hit.Point + way.Direction * Step, way.Direction);
        }
        return isHitting;
    }
}

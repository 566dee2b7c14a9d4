namespace App.Weapons;

/// <summary>The point in the world under the crosshair. Its object moves there in every physics step.</summary>
public sealed class VirtualTarget : Component
{
    /// <summary>Metres that the player can aim at, and to where he aims when nothing is there.</summary>
    const float Reach = 600, Beyond = 1000;

    /// <summary>Parts of vehicles that may lie before each other, and metres into each of them.</summary>
    const int MostParts = 10;
    const float Step = 0.05f;

    const float ChestHeight = 1.2f;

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

    /// <summary>
    /// Past what the player sees through: the vehicle in which he sits, and others, posts, trunks and what is broken between the
    /// hero and the eye.
    /// </summary>
    bool Look(Ray way)
    {
        var hero = ServiceLocator.GetPlayerModel().HeroObject;
        var (rest, isHitting) = (way, false);
        for (var i = 0; i < MostParts; i++)
        {
            isHitting = PhysicsQuery.Ray(rest, out hit, Reach, Mask);
            if (!isHitting || !hero.Exists() || !IsSeenThrough(hit.Collider, hero, way.Direction))
                return isHitting;
            rest = new(hit.Point + way.Direction * Step, way.Direction);
        }
        return isHitting;
    }

    bool IsSeenThrough(Collider thing, SceneObject hero, Vector3 sight) =>
        thing.Object.IsBelow(VehicleComponents.CarrierOf(hero))
        || Vector3.Dot(hit.Point - hero.Transform.Position - Vector3.UnitY * ChestHeight, sight) < 0
            && (thing.Object.Root == hero.Root || thing.TryFindAbove(out VehicleComponents? _) || CameraObstacles.IsPassed(thing));
}

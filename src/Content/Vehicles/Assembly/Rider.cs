namespace Content.Vehicles.Assembly;

/// <summary>Where somebody rides and mounts.</summary>
static class Rider
{
    public static SceneObject Place(string name, Vector3 at, float yaw = 0)
    {
        var place = new SceneObject(name);
        place.Transform.SetLocalPose(at, Maths.Euler(0, yaw));
        return place;
    }

    /// <summary>Somebody who stands here looks ahead like the vehicle, with the saddle beside him.</summary>
    public static SceneObject Handle(string name, float side, float reach = 0.8f)
    {
        var handle = Place(name, new(side, 0, -0.1f));
        handle.Tag = Tags.HandleTrigger;
        handle.Layer = Layers.IgnoreRaycast;
        return handle.With(new SphereCollider { isTrigger = true, radius = reach, center = new(0, 0.7f, 0) });
    }

    /// <summary>For machines without a door: whoever stands at any side of it can climb in.</summary>
    /// <param name="foot">Where he gets out.</param>
    /// <param name="reach">From the machine's middle.</param>
    public static SceneObject Ladder(Vector3 foot, float reach)
    {
        var ladder = Handle("Handle Trigger", 0, reach);
        ladder.Transform.LocalPosition = foot;
        ladder.Find<SphereCollider>()!.center -= Maths.Flat(foot);
        return ladder;
    }
}

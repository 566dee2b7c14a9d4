using Content.Effects;
using Content.Places.Casino.Gaming;
using static Content.Things.Placing;

namespace Content.Places.Casino.Closeups;

/// <summary>
/// A table that one looks at from near is built ten times as large as life: chips and balls are too small for physics otherwise.
/// The table stands on the origin, the player looks along z, and the hall lies around both.
/// </summary>
static class Closeup
{
    public const float Scale = 10;

    public static SceneObject Enlarged(SceneObject thing)
    {
        thing.Transform.LocalScale = new(Scale);
        thing.Transform.LocalPosition *= Scale;
        foreach (var lamp in thing.FindAllBelow<Light>(includeInactive: true))
            lamp.range *= Scale;
        foreach (var detail in thing.FindAllBelow<LodGroup>(includeInactive: true))
            detail.size *= Scale;
        return thing;
    }

    /// <summary>A part of the hall, seen from a table that stands there.</summary>
    public static SceneObject Around(SceneObject part, Vector3 table, float yaw)
    {
        var (place, turn) = (part.Transform.LocalPosition, part.Transform.LocalRotation);
        var back = Quaternion.Inverse(Maths.Euler(0, yaw));
        part.Transform.SetLocalPose(Vector3.Transform(place - table, back), back * turn);
        return Enlarged(part);
    }

    /// <summary>One looks through the first camera as long as it is active, then through the next.</summary>
    /// <param name="views">In metres at life size.</param>
    public static SceneObject Cameras(params ReadOnlySpan<(string Name, Vector3 At, float Pitch, float FieldOfView)> views)
    {
        var rig = new SceneObject("Cameras");
        foreach (var (name, at, pitch, fieldOfView) in views)
        {
            var eye = new SceneObject(name)
            {
                Tag = Tags.MainCamera, Active = rig.Children.Count == 0,
                Components =
                {
                    new Camera { fieldOfView = fieldOfView, leastAspect = 1.6f, nearClip = 0.5f, farClip = 1000 },
                    new AudioListener(), new WorldPointer(), new Sway(),
                },
            }.Coloured().At(at.X * Scale, at.Y * Scale, at.Z * Scale);
            eye.Transform.LocalRotation = Maths.Euler(pitch, 0);
            rig.Children.Add(eye);
        }
        return rig;
    }

    /// <summary>Chips to take, in a row from the left, called like their kinds.</summary>
    public static SceneObject ChipRow(float step) => new("Chips")
    {
        Children =
        {
            Chips.Looks.Select((kind, i) => new SceneObject(kind.Name)
            {
                Components =
                {
                    new MeshRenderer { mesh = Chips.Disc, material = kind.Material },
                    new BoxCollider { center = new(0, Chips.Height / 2, 0),
                        size = new(Chips.Radius * 2, Chips.Height, Chips.Radius * 2) },
                },
            }.At((i - (Chips.All.Length - 1) / 2f) * step, 0, 0)),
        },
    };

    /// <summary>A place that the rules look up by its name.</summary>
    public static SceneObject Mark(string name, float x, float y, float z, float yaw = 0) =>
        new SceneObject(name).At(x, y, z, yaw);
}

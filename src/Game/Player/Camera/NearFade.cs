namespace App.Player;

/// <summary>Fades somebody whom a wall brings right before the camera, so that nobody sees him from inside.</summary>
sealed class NearFade
{
    /// <summary>Metres from the camera to the middle line of his body.</summary>
    const float Gone = 0.45f, Whole = 1.1f;

    const float Height = 1.8f;

    readonly Glass glass = new();

    public void Update(SceneObject? person, Vector3 eye)
    {
        var cover = person.Exists() ? Maths.InverseLerp(Gone, Whole, DistanceTo(person.Transform, eye)) : 1;
        if (cover >= 1)
        {
            End();
            return;
        }
        if (!glass.IsOn)
            glass.Begin(person!);
        glass.Cover = cover;
    }

    public void End() => glass.End();

    static float DistanceTo(Transform person, Vector3 eye)
    {
        var local = person.InverseTransformPoint(eye);
        return Vector3.Distance(local, new(0, Math.Clamp(local.Y, 0, Height), 0));
    }
}

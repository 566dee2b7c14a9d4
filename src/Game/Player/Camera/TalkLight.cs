namespace App.Player;

/// <summary>A soft lamp before the face of whoever talks to the hero. It shines as far as the sun doesn't.</summary>
sealed class TalkLight
{
    /// <summary>Of the way from the face to the eye, and metres above it: it leaves the hero's back alone.</summary>
    const float Before = 0.45f, Above = 0.5f;

    const float Strength = 0.85f, Range = 5;

    /// <summary>Metres up to which something may stand between face and sun.</summary>
    const float FarthestShade = 150;

    readonly Light lamp = new() { range = Range, intensity = 0, color = new(1, 0.97f, 0.92f) };

    public TalkLight() => World.Place(new SceneObject("Talk light") { Components = { lamp } });

    /// <param name="share">How much of the picture the talk has.</param>
    public void Shine(Vector3 face, Vector3 eye, float share)
    {
        lamp.Transform.Position = Vector3.Lerp(face, eye, Before) + Vector3.UnitY * Above;
        lamp.intensity = Strength * share * (1 - SunOn(face, Maths.SafeNormalize(eye - face)));
    }

    static float SunOn(Vector3 face, Vector3 looks)
    {
        if (Light.Sun.OrNull() is not { intensity: > 0 } sun)
            return 0;
        var way = -sun.Transform.Forward;
        return PhysicsQuery.Ray(new(face + looks * 0.3f, way), out _, FarthestShade, Layers.Seen, Triggers.Ignore) ? 0
            : MathF.Max(0, Vector3.Dot(looks, way)) * MathF.Min(1, Sky.Current.Daylight);
    }
}

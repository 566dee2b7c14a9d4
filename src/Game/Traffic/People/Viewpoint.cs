namespace App.Spawn;

/// <summary>Who can be seen by somebody who stands at one place and turns round.</summary>
sealed class Viewpoint
{
    /// <summary>Metres from which one makes out who is there.</summary>
    public const float Far = 44;

    /// <summary>Cosine of the half of a picture.</summary>
    const float InOnePicture = 0.74f;

    /// <summary>What being out of sight counts against one more in the same picture, and what a metre does.</summary>
    const float Hidden = 20, Metre = 0.04f;

    readonly List<Vector3> directions = new(64);
    Vector3 eye;

    public void LookFrom(Vector3 eye)
    {
        this.eye = eye;
        directions.Clear();
    }

    public void Add(Vector3 place)
    {
        if (IsOpen(place))
            directions.Add(DirectionOf(place));
    }

    /// <summary>Less for a place where somebody is missed, more where many are already, and most where nobody would see him.</summary>
    public float Waste(Vector3 place) => Crowd(place) + (IsOpen(place) ? 0 : Hidden);

    /// <summary>The part of it that is quickly found out.</summary>
    public float Crowd(Vector3 place)
    {
        var (direction, count) = (DirectionOf(place), 0);
        foreach (var other in directions)
            if (Vector3.Dot(other, direction) > InOnePicture)
                count++;
        return count + Away(place) * Metre;
    }

    public bool IsOpen(Vector3 place) => Away(place) < Far && !PlayerView.IsHidden(eye, place);

    /// <summary>A high place has everything below it in view.</summary>
    float Away(Vector3 place) => Maths.Flat(place - eye).Length();

    Vector3 DirectionOf(Vector3 place) => Maths.SafeNormalize(Maths.Flat(place - eye));
}

namespace App.Player;

/// <summary>Widens the picture with speed, which makes it felt.</summary>
sealed class SpeedView(Camera camera)
{
    /// <summary>Metres a second at which it begins and at which it is widest.</summary>
    const float From = 5, To = 32;

    /// <summary>By which it is wider then, and the share of the way there that it makes good in a second.</summary>
    const float Degrees = 20, Rate = 2.5f;

    readonly float resting = camera.fieldOfView;
    float widening;

    /// <param name="isFree">Nobody else sets the field of view at the moment.</param>
    public void Update(float speed, bool isFree)
    {
        widening = isFree
            ? Maths.Lerp(widening, Degrees * Maths.SmoothStep(Maths.InverseLerp(From, To, speed)), Rate * Time.Delta) : 0;
        if (isFree)
            camera.fieldOfView = resting + widening;
    }
}

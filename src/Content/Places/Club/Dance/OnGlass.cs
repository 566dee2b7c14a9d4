namespace Content.Places.Club.Dance;

/// <summary>Keeps sparks, which fly in the world, where a piece of the screen is seen.</summary>
sealed class OnGlass : Component
{
    /// <summary>Its own object's, if none is named.</summary>
    public UiRect? spot;

    /// <summary>From the eye, in metres.</summary>
    const float Distance = 1;

    protected override void OnLateFrame()
    {
        var eye = ServiceLocator.GetCamera()!;
        var pixel = (spot.OrNull() ?? Object.FindAbove<UiRect>()!).Transform.Position;
        Transform.SetPose(eye.ScreenToWorld(pixel with { Z = Distance }), eye.Transform.Rotation);
    }
}

namespace App.Player;

/// <summary>Where the player looks: what his stick means in the world.</summary>
/// <param name="Ahead">On the level.</param>
/// <param name="Right">On the level.</param>
readonly record struct ViewDirections(Vector3 Forward, Vector3 Ahead, Vector3 Right)
{
    public static ViewDirections Now
    {
        get
        {
            var forward = ServiceLocator.GetCamera().OrNull()?.Transform.Forward ?? Vector3.UnitZ;
            var ahead = Maths.SafeNormalize(Maths.Flat(forward));
            return new(forward, ahead, Vector3.Cross(Vector3.UnitY, ahead));
        }
    }

    /// <summary>
    /// For whoever goes up and down where he looks: a camera that looks down on him for want of room makes nobody dive.
    /// </summary>
    public static ViewDirections Meant
    {
        get
        {
            var view = Now;
            if (ServiceLocator.Get<CameraRigController>().OrNull() is not { IsPerched: true } rig)
                return view;
            var (down, level) = MathF.SinCos(rig.Pitch * Maths.DegreesToRadians);
            return view with { Forward = view.Ahead * level - Vector3.UnitY * down };
        }
    }

    public Vector3 Way(float horizontal, float vertical) => Ahead * vertical + Right * horizontal;
}

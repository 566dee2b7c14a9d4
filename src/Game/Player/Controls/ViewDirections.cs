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

    public Vector3 Way(float horizontal, float vertical) => Ahead * vertical + Right * horizontal;
}

namespace App.Spawn;

/// <summary>
/// Watches how the player gets about. When he is suddenly somewhere else, out of the hospital or off a bus, the streets there fill at once,
/// before the next picture.
/// </summary>
public sealed class Journey : Component
{
    /// <summary>Metres of one frame that nobody walks, drives or flies.</summary>
    const float Leap = 30;

    /// <summary>Metres a second of those who see far more of the city than the next corner, and the
    /// share of the last second that counts.</summary>
    const float Fast = 12, Memory = 0.6f;

    Transform? player;
    Vector3? lastPlace;
    Vector3 lastEye;

    public event Action? OnArrived;

    /// <summary>Metres a second.</summary>
    public Vector3 Velocity { get; private set; }

    public bool IsFast => Velocity.LengthSquared() > Fast * Fast;

    protected override void OnCreated() => player = ServiceLocator.GetGameObject(Tags.Player).OrNull()?.Transform;

    /// <summary>Whoever moves him has done so by now, and nothing is drawn yet.</summary>
    protected override void OnLateFrame()
    {
        if (!player.Exists())
            return;
        var way = player.Position - (lastPlace ?? player.Position);
        lastPlace = player.Position;
        // Whoever gets up where he was hurled to has been watched all the way.
        var isWatched = Vector3.Distance(lastEye, player.Position) < Leap;
        lastEye = ServiceLocator.GetCamera().OrNull()?.Transform.Position ?? player.Position;
        if (way.Length() > Leap)
        {
            Velocity = Vector3.Zero;
            if (!isWatched)
                OnArrived?.Invoke();
        }
        else if (Time.Delta > 0)
            Velocity = Vector3.Lerp(Velocity, way / Time.Delta, MathF.Min(1, Time.Delta / Memory));
    }
}

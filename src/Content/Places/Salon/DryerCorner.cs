using static Content.Things.Placing;

namespace Content.Places.Salon;

/// <summary>Three hoods along the left wall, where news travels fastest.</summary>
static class DryerCorner
{
    public static readonly Vector3[] Seats = [new(X, 0, -1.8f), new(X, 0, -0.3f), new(X, 0, 1.2f)];

    const float X = 0.85f - SalonRoom.Width / 2;

    public static SceneObject Build() => new("Dryer corner")
    {
        Children = { Seats.Select((seat, i) => Chairs.Drying($"Drying chair {i + 1}").At(seat, yaw: 90)) },
    };
}

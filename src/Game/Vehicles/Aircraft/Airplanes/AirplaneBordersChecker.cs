/*
 * Follows the airplane that the enter message names and, frame by frame, tests its position
 * against the scene's bounds. Outside them a countdown runs from timeLimit to 0 and ends in
 * Respawn; inside, or when the pilot leaves, ComeBack clears it and calls off the warning. The
 * field countdown also holds the state: 0 means that no warning is out.
 */
namespace App.Vehicles;

/// <summary>Warns a pilot who leaves the city, and brings him back to where he started if he doesn't turn round.</summary>
public sealed class AirplaneBordersChecker : Component
{
    /// <summary>Seconds to come back.</summary>
    public int timeLimit = 10;

    AirplaneController? plane;
    SceneBorders? borders;
    float countdown;

    protected override void OnCreated()
    {
        borders = ServiceLocator.Get<SceneBorders>(showError: true);
        ServiceLocator.SubscribeMessage(MessageID.Airplane.Enter, this, OnAirplaneEnter);
        ServiceLocator.SubscribeMessage(MessageID.Airplane.Leave, this, OnAirplaneLeave);
    }

    protected override void OnFrame()
    {
        if (!plane.Exists() || !plane.IsActive || !borders.Exists())
            return;
        if (borders.BorderBounds.Contains(plane.Transform.Position))
            ComeBack();
        else
            CountDown(plane);
    }

    void ComeBack()
    {
        if (countdown == 0)
            return;
        countdown = 0;
        ServiceLocator.SendMessage(MessageID.Airplane.BorderEnter, this);
    }

    void CountDown(AirplaneController plane)
    {
        if (countdown <= 0)
        {
            countdown = timeLimit;
            ServiceLocator.SendMessage(MessageID.Airplane.BorderLeave, this, (float)timeLimit);
        }
        countdown = MathF.Max(0, countdown - Time.Delta);
        if (countdown > 0)
            return;
        plane.Respawn(repair: false);
        // Stays above 0 so that ComeBack still sends BorderEnter on the next frame inside; at 0 it
        // would return early and the warning would stay.
        countdown = timeLimit;
    }

    void OnAirplaneEnter(object? sender, object? data) => plane = (data as VehicleComponents).OrNull()?.Find<AirplaneController>();

    /// <summary>The warning goes with its pilot.</summary>
    void OnAirplaneLeave()
    {
        plane = null;
        ComeBack();
    }
}

/*
 * Spawns a tank, films it and then takes two pictures from its front. The tank may have moved
 * between them, so Look sets the camera afresh before each one.
 */
using App.AI;
using App.Core;
using App.Traffic;
using Views.Effects;

namespace Views.Life;

/// <summary>As at four stars, a tank comes up the street, turns its turret and fires.</summary>
public sealed class TankView : View
{
    public override string Scene => "SmallCity (Simple)";

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(6), Do(() => World.Find<AITankSpawner>()!.SpawnRandomAI()), Wait(1.5f), Picture("arrival"), Film("fire", 6, 1),
        Look, Picture("front"), Wait(1.5f), Look, Picture("later"),
    ];

    static void Look(Stage stage)
    {
        if (World.Find<TankAIController>().OrNull() is not { } driver)
            return;
        var tank = driver.Transform;
        var yaw = tank.EulerAngles.Y;
        // The offset turns with the tank. From 5 m aside and 7.5 m ahead, the way back to it is
        // atan2(5, -7.5), about 146 degrees.
        Watching.From(tank.Position + Vector3.Transform(new(-5, 3, 7.5f), Maths.Euler(0, yaw)), yaw + 146, 12);
        stage.Play(0.02f);
    }
}

namespace App.Spawn;

/// <summary>Sets tanks down at some of their places.</summary>
public sealed class TankSpawner : RandomVehicleSpawner
{
    /// <summary>Whoever follows the light that new players see finds one below it.</summary>
    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        if (World.Find<FindTank>().OrNull() is { } light)
            Activate(points.MinBy(point => Vector3.DistanceSquared(point.Position, light.Transform.Position))!);
    }
}

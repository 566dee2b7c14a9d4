namespace App.Util;

/// <summary>
/// Ends the world for everybody who doesn't sit in an aircraft. The walls below it hold back whoever comes by land or sea; a hero
/// who flies over them, leaves an aircraft beyond them, or falls through the ground comes back to the nearest place inside.
/// </summary>
public sealed class FootBorder : Component
{
    /// <summary>There is nothing left to fall on below it; its top is above all roofs and hills.</summary>
    public Bounds inside;

    PlayerModel hero = null!;

    protected override void OnFirstFrame() => hero = ServiceLocator.GetPlayerModel();

    protected override void OnPhysicsStep()
    {
        if (!hero.Transform.Exists() || !hero.Rigidbody.Exists()
            || hero.CharacterModesHandler.OrNull()?.IsRunningAnyVehicleDrivers() == true)
            return;
        var position = hero.Transform.Position;
        var nearest = Vector3.Clamp(position, inside.Min, inside.Max with { Y = float.MaxValue });
        if (nearest == position)
            return;
        // A hill at the border may be higher than the one that he comes from.
        nearest.Y = MathF.Max(position.Y, PhysicsQuery.Ray(nearest with { Y = inside.Max.Y }, -Vector3.UnitY, out var ground, inside.Size.Y,
            triggers: Triggers.Ignore) ? ground.Point.Y : 0);
        hero.Transform.Position = nearest;
        hero.Rigidbody.Velocity *= new Vector3(nearest.X == position.X ? 1 : 0, nearest.Y == position.Y ? 1 : 0,
            nearest.Z == position.Z ? 1 : 0);
    }
}

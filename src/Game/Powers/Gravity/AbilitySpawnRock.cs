namespace App.Powers;

/// <summary>A rock comes down at a slant, out of the sky behind its aim.</summary>
public sealed class AbilitySpawnRock : AbilityFallingBody
{
    /// <summary>Metres above the aim at which it starts.</summary>
    public float heightOnGroudOfEffect = 6;

    /// <summary>Degrees.</summary>
    public float tiltAngleSpawnZone = -45;

    /// <summary>As far behind the aim, seen from the player, as its slope wants.</summary>
    public Vector3 GetNewAbilityPosition(Vector3 position)
    {
        var slope = MathF.Tan(MathF.Abs(tiltAngleSpawnZone) * Maths.DegreesToRadians);
        return position + ViewDirections.Now.Forward * (heightOnGroudOfEffect / slope) + Vector3.UnitY * heightOnGroudOfEffect;
    }

    protected override void Place(Vector3 position)
    {
        Transform.Position = GetNewAbilityPosition(position);
        var view = ServiceLocator.GetCamera();
        effectTemplate!.Transform.Rotation = Maths.Euler(tiltAngleSpawnZone, view.Exists() ? view.Transform.EulerAngles.Y : 0);
    }

    protected override Vector3 WayOut(Vector3 away) => away + Vector3.UnitY * Chance.Range(0.1f, 1);

    protected override float GetEnergyConsumationModifier() =>
        PlayerOwner.GetAttributeValuePercentual(AttributeType.BlackHoleProjectileEnergyCost);
}

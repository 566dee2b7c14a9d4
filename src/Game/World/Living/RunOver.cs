namespace App.Util;

/// <summary>What a vehicle costs whoever gets in its way.</summary>
public static class RunOver
{
    /// <param name="speed">km/h.</param>
    public static float Damage(float speed) => speed < 45 ? 40 : speed < 65 ? 60 : 100;
}

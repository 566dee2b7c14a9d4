namespace App.Core;

/// <summary>The tuning of the whole game.</summary>
public sealed class GameSettings : Asset
{
    public ControlMode ControlMode = ControlMode.touch;
    public VehicleIcon?[] VehicleIcons = [];
    public GunIcon?[] GunIcons = [];
    public Interaction Interactions = new();
    public PlayersGuide PlayersGuide = new();
    public EffectSettings Effects = new();
    public MiscSettings Misc = new();
    public ExperienceSettings PlayerExpSettings = new();

    /// <summary>What the first, second … reset of the skills costs; from the end on the last price stays.</summary>
    public int[] SkillsResetCostTable = [0];

    public Picture? GetVehicleIcon(VehicleType type)
    {
        foreach (var icon in VehicleIcons)
            if (icon?.Type == type)
                return icon.Icon;
        return null;
    }

    public Picture? GetGunIcon(GunType type)
    {
        foreach (var icon in GunIcons)
            if (icon?.Type == type)
                return icon.Icon;
        return null;
    }

    public int GetSkillsResetCost(int resetsDone) =>
        resetsDone < 0 ? 0 : SkillsResetCostTable[Math.Min(resetsDone, SkillsResetCostTable.Length - 1)];

    public sealed record VehicleIcon(VehicleType Type, Picture Icon);

    public sealed record GunIcon(GunType Type, Picture Icon);

    public sealed class Interaction
    {
        /// <summary>For things to interact with that have no icon of their own.</summary>
        public Picture? DefaultIcon;
    }

    public sealed class MiscSettings
    {
        public ProjectileImpactScheme ProjectileImpacts = new();
    }
}

namespace App.Vehicles;

/// <summary>What a mech's jetpack is doing.</summary>
public enum JetpackState
{
    None = 0,
    Launch = 1,
    Flying = 2,

    /// <summary>It falls.</summary>
    Landing = 3,
}

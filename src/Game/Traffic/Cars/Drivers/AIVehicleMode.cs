namespace App.Traffic;

/// <summary>What a driver in traffic goes by.</summary>
public enum AIVehicleMode
{
    /// <summary>Along the lanes.</summary>
    Common = 0,

    /// <summary>To a goal.</summary>
    Target = 1,

    /// <summary>As another script says.</summary>
    Manual = 2,
}

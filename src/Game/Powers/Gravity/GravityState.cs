namespace App.Powers;

/// <summary>What a power does to somebody or something whose weight it has taken.</summary>
public enum GravityState
{
    None = 0,
    Rising = 1,
    ZeroGravity = 2,
    Falling = 3,
    Pulling = 4,
}

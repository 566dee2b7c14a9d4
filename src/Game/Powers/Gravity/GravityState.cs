namespace App.Powers;

public enum GravityState
{
    None = 0,
    Rising = 1,
    ZeroGravity = 2,
    Falling = 3,
    Pulling = 4,
}

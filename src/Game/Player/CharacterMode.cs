/*
 * Gives each mode a bit of its own, so that several combine into one mask: Car | Bike is 32 + 64 =
 * 96.
 */
namespace App.Player;

/// <summary>What a person is doing. Masks of these flags gate the controls.</summary>
[Flags]
public enum CharacterMode
{
    /// <summary>
    /// Has no bit, so a test with &amp; never finds it; compare with == instead.
    /// </summary>
    Uncontrolled = 0,
    Default = 1 << 0,
    AdvancedFight = 1 << 1,
    Gun = 1 << 2,
    Grenade = 1 << 3,
    Glide = 1 << 4,
    Car = 1 << 5,
    Bike = 1 << 6,
    Bicycle = 1 << 7,
    Gyroboard = 1 << 8,
    Skateboard = 1 << 9,
    Unicycle = 1 << 10,
    Helicopter = 1 << 11,
    Tank = 1 << 12,
    Climb = 1 << 13,
    Rope = 1 << 14,
    Fly = 1 << 15,
    Mech = 1 << 16,
    Airplane = 1 << 17,
    Glider = 1 << 18,
    Mount = 1 << 19,
    Transformer = 1 << 20,
    Animal = 1 << 21,
    Swim = 1 << 22,
}

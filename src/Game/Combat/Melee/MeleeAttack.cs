namespace App.Weapons;

/// <summary>The kinds of attacks as the animator knows them.</summary>
enum MeleeAttack
{
    None = 0,
    Base = 1,
    Extra = 2,
    Ground = 3,
    Remote = 4,
}

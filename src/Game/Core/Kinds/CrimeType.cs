/*
 * Tells ten offences apart by explicit numbers; 0 is a real crime, so default(CrimeType) reads as
 * KillPerson.
 */
namespace App.Core;

/// <summary>What raises the wanted level.</summary>
public enum CrimeType
{
    KillPerson = 0,
    PunchPerson = 1,
    ShotPerson = 2,
    HitPersonByVehicle = 3,
    StealVehicle = 4,
    KillPersonGanster = 5,
    Lockpicking = 6,
    Offense = 7,
    AnimalAttack = 8,
    DestroyVehicle = 9,
}

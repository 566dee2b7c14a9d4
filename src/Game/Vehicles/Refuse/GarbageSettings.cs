namespace App.Vehicles;

/// <summary>Everything about garbage trucks that is a number or a name. Seconds, metres and degrees.</summary>
public static class GarbageSettings
{
    public const string AiPointName = "AIpoint", ReallyDumpsterName = "Dumpster", ContactColliderName = "ContactCollider";

    /// <summary>What the fork and the box are told to do.</summary>
    public const int DownStateValue = 1, UpStateValue = 2, LiftStateValue = 3, EndLiftStateValue = 4, CargoUpStateValue = 5,
        CargoDownStateValue = 6;
    public const string PitchforkStateName = "PitchforkState", CargoStateName = "CargoState";
    public const string DumpsterDefaultAnimationName = "Default", DumpsterBlinkingAnimationName = "Blinking",
        DumpsterUpAnimationName = "Up";

    /// <summary>The fork lowers or rises; takes a dumpster over the cab, holds it there, and sets it down.</summary>
    public const float DownAnimationDelay = 2, UpAnimationDelay = 2, LiftAnimationDelay = 3.7f, LiftingDelay = 3, EndLiftAnimationDelay = 4;
    public const float LiftDuration = LiftAnimationDelay + LiftingDelay + EndLiftAnimationDelay;

    /// <summary>The box tips, and comes down again.</summary>
    public const float DumpAnimationDelay = 3, DumpBackAnimationDelay = 3;

    /// <summary>On the street one load falls out after the first delay, and one after each of the others.</summary>
    public const float DumpingDelay = 3, ToDrainOneDumpsterDelay = 2;

    /// <summary>At the landfill everything is out after so long; who came in nose first loses it at once.</summary>
    public const float DumpingDuration = 5, FrontDumpingDuration = 1;
    public const int Capacity = 4, TrashMultiplier = 3, TrashDumpMultiplier = 2;

    public const float MinDelayToDisableAnimator = 0.2f, TimeToActivateColliders = 0.2f;

    // Dumpsters
    public const float DumpsterUpAnimationDelay = 11.433f, DumpsterAudioStartDelay = 5, DelayToFullDumpsterInMinutes = 5;
    public const float DumpsterCorrectAngle = 90, DumpsterAngleTolerance = 5;

    public const float LiftingDumpsterMass = 100, LiftingExplosionForce = 25000;
    public const float ExplosionRadius = 10, ExplosionForce = 150000, TimeToDestroyWrack = 45;

    /// <summary>A dumpster on its castors turns by so many degrees a second.</summary>
    public const float CastorTurn = 60;

    /// <summary>It rolls out of a truck's way: metres a second, and metres.</summary>
    public const float CastorSpeed = 1.5f, CastorWay = 2.6f;

    /// <summary>Degrees that the camera looks down on a lowered fork before a dumpster.</summary>
    public const float MaxVerticalAngle = 35;

    /// <summary>Of the player to what is out of its place, before it is put right.</summary>
    public const float ClearDistance = 50;
}

namespace App.Traffic;

/// <summary>Brings a paramedic to those who can be revived.</summary>
public sealed class AmbulanceAI : CrewVehicleAI
{
    /// <summary>Metres from which it is called.</summary>
    const float CallDistance = 250;

    protected override float FirstCheck => 6;

    protected override float CheckInterval => 6;

    protected override float StopDistance => 18.5f;

    protected override DeathTarget FindTarget() => FindPatient(SearchDistance);

    protected override Vector3? FindCall() => FindPatient(CallDistance) is { IsValid: true } patient
        ? patient.TargetTransform!.Position : null;

    DeathTarget FindPatient(float distance)
    {
        var patient = Monitor.OrNull()?.FindHealthTarget(Transform.Position, distance, Reaches) ?? default;
        return patient.IsValid && IsFirstAt(patient) ? patient : default;
    }

    /// <summary>Out on a pier or a runway it never comes near enough to let anybody out.</summary>
    public static bool Reaches(Vector3 place) => NearestLane.Find(place, SearchDistance) is not null;

    /// <summary>One ambulance is enough for him: the one with the shortest way.</summary>
    bool IsFirstAt(DeathTarget patient) =>
        patient.TargetObject!.Find<DestroyGameObject>().OrNull()?.AwaitHelp(this, GetWayTo(patient.TargetTransform!.Position)) != false;
}

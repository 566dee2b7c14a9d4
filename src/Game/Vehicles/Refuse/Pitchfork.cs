using static App.Vehicles.AnimationPitchforkPiece;
using static App.Vehicles.GarbageSettings;

namespace App.Vehicles;

/// <summary>The fork before a garbage truck: lowers, takes a dumpster over the cab, and sets it down again.</summary>
sealed class Pitchfork(GarbageTruckManager truck)
{
    readonly DurationTimer timer = new();
    readonly TimedSound up = new(truck.Sounds.OrNull()?.pitchforkUp), down = new(truck.Sounds.OrNull()?.pitchforkDown);
    readonly TimedSound recycle = new(truck.Sounds.OrNull()?.recycle);
    AnimationPitchforkPiece stage = PitchforkUp;

    /// <summary>Told to go down, and not up again since.</summary>
    bool isLowered;

    /// <summary>Told to go up with a dumpster on it, which it sets down first.</summary>
    bool risesAfterwards;

    /// <summary>Ready to take a dumpster.</summary>
    public bool IsDown { get; private set; }

    public bool IsFree { get; private set; } = true;

    public bool IsLifting { get; private set; }

    /// <summary>A dumpster rides on it and is set down with the box.</summary>
    public bool IsWaiting { get; set; }

    public ContainerParameters? Lifted { get; set; }

    public void LiftDown()
    {
        if (!isLowered)
            Swing(lowers: true, DownStateValue, DownAnimationDelay, down, PitchforkDown);
    }

    public void LiftUp()
    {
        risesAfterwards = IsLifting;
        if (!isLowered || IsLifting)
            return;
        Swing(lowers: false, UpStateValue, UpAnimationDelay, up, PitchforkUp);
    }

    public void Collect()
    {
        if (!IsFree || !truck.Detector.ActualContainer.Exists() && !IsWaiting)
            return;
        (IsFree, IsLifting) = (false, true);
        Lifted = Lifted.OrNull() ?? truck.Detector.ActualContainer;
        Lifted.OrNull()?.StartLift(truck.containerPosition.Transform);
        truck.Move(PitchforkStateName, LiftStateValue, LiftDuration);
        up.Play();
        Begin(StartLift, LiftAnimationDelay);
    }

    public void Update()
    {
        up.Update();
        down.Update();
        if (!timer.TryFinish())
            return;
        switch (stage)
        {
            case StartLift:
                if (Lifted.OrNull() is { IsFull: true, PhysicActivated: false })
                    recycle.Play(LiftingDelay);
                Begin(Lifting, LiftingDelay);
                break;
            case Lifting:
                recycle.Stop();
                truck.Move(PitchforkStateName, EndLiftStateValue, EndLiftAnimationDelay);
                down.Play();
                Begin(EndLift, EndLiftAnimationDelay);
                break;
            case EndLift:
                (IsFree, IsLifting) = (true, false);
                up.Stop();
                down.Stop();
                if (truck.CargoIsDown)
                    SetDown();
                else
                    Lifted.OrNull()?.SetAsCollected();
                if (risesAfterwards)
                    LiftUp();
                break;
            default:
                IsDown = stage == PitchforkDown;
                break;
        }
    }

    /// <summary>The dumpster stands on the street again. Only those that the job asked for count.</summary>
    public void SetDown()
    {
        if (!Lifted.Exists())
            return;
        Lifted.EndLif(toDefaultPosition: false);
        if (Lifted.IsFull && !Lifted.PhysicActivated && Lifted.Collect())
            truck.AllCapacity = Math.Min(truck.AllCapacity + 1, truck.MaxContainerCapacity);
        Lifted = null;
    }

    /// <summary>The truck is taken away, and the dumpster stays.</summary>
    public void LeaveDumpster()
    {
        Lifted.OrNull()?.EndLif(toDefaultPosition: true);
        Lifted = null;
        timer.Stop();
        (IsFree, IsLifting, IsWaiting) = (true, false, false);
    }

    /// <summary>The raised box hits a dumpster that hangs over it.</summary>
    public void KnockOff()
    {
        if (!Lifted.Exists() || stage != Lifting)
            return;
        Lifted.EndLif(toDefaultPosition: false, staysInAir: true);
        Lifted.ActivatePhysic();
        Lifted.DeactivateMissionDumpster();
        recycle.Stop();
        Lifted = null;
    }

    /// <summary>For drivers of the traffic it counts at once.</summary>
    void Swing(bool lowers, int state, float seconds, TimedSound sound, AnimationPitchforkPiece next)
    {
        isLowered = lowers;
        truck.Move(PitchforkStateName, state, seconds);
        sound.Play(seconds);
        Begin(next, seconds);
        if (truck.IsDrivenByAI)
            IsDown = lowers;
    }

    void Begin(AnimationPitchforkPiece next, float seconds)
    {
        stage = next;
        timer.Run(seconds);
    }
}

/*
 * Runs one dump of a garbage truck from the lift to the landing, with timers that UpdateBox and
 * UpdateLoad have to poll. StartDump sends the box up and EndDump sends it down, while UpdateBox
 * notices when either movement is over. UpdateLoad lets the rubbish out: on the street one load
 * after the other, at the landfill in a steady stream until its time is up. A dumpster on the fork
 * is shared with the Pitchfork through Lifted and IsWaiting, and is dealt with when the box has
 * landed.
 */
using static App.Vehicles.GarbageSettings;

namespace App.Vehicles;

/// <summary>The box of a garbage truck: tips, loses its load, and comes down again.</summary>
sealed class CargoBox(GarbageTruckManager truck, Pitchfork pitchfork)
{
    readonly DurationTimer boxTimer = new(), checkerTimer = new(), dumperTimer = new();
    readonly TimedSound up = new(truck.Sounds.OrNull()?.cargoUp), down = new(truck.Sounds.OrNull()?.cargoDown);
    AnimationCargoPiece stage;
    float startDumpingTime, endStartDumpingTime;

    /// <summary>What is still to fall out.</summary>
    int actualCapacity;
    /// <summary>
    /// IsDown and IsUp are both false while the box moves; this tells the way down from the way up.
    /// </summary>
    bool isMovingDown;

    public bool IsDown { get; private set; } = true;

    public bool IsUp { get; private set; }

    /// <summary>Seconds that it takes on its way down: less if it is called back early.</summary>
    public float DumpingTime => Math.Clamp(endStartDumpingTime - startDumpingTime, 0, DumpBackAnimationDelay);

    /// <summary>Seconds from one piece of rubbish to the next.</summary>
    float PieceInterval => DumpingDuration / (truck.MaxContainerCapacity * TrashMultiplier * TrashDumpMultiplier);

    public void StartDump()
    {
        if (!IsDown)
            return;
        (IsDown, IsUp, stage) = (false, false, AnimationCargoPiece.CargoUp);
        (startDumpingTime, actualCapacity) = (Time.Now, truck.AllCapacity);
        // The box timer ends the movement, the checker timer begins the pouring. They run
        // independently of each other.
        truck.Move(CargoStateName, CargoUpStateValue, DumpAnimationDelay);
        up.Play(DumpAnimationDelay);
        boxTimer.Run(DumpAnimationDelay);
        checkerTimer.Run(DumpingDelay);
        // A dumpster at the fork rides along with the box, or it would be left behind in the air
        // or in the way.
        if (truck.Detector.ActualContainer.OrNull() is { } container && !pitchfork.IsLifting)
        {
            pitchfork.Lifted = container;
            container.SetParent(truck.containerPosition.Transform);
            container.DeactivateEmmiters();
            pitchfork.IsWaiting = true;
        }
        // A fork that is already lifting has its own dumpster, which has to wait for the box as
        // well.
        pitchfork.IsWaiting |= pitchfork.IsLifting;
    }

    public void EndDump()
    {
        // It may be called back while still rising: the box timer then starts afresh for the way
        // down, and IsUp is not reached.
        if (isMovingDown || IsDown)
            return;
        (IsUp, isMovingDown, stage, endStartDumpingTime) = (false, true, AnimationCargoPiece.CargoDown, Time.Now);
        truck.Move(CargoStateName, CargoDownStateValue, DumpBackAnimationDelay);
        down.Play(DumpingTime);
        boxTimer.Run(DumpingTime);
        checkerTimer.Stop();
        Pour(false);
    }

    public void UpdateBox()
    {
        up.Update();
        down.Update();
        if (!boxTimer.TryFinish())
            return;
        if (stage == AnimationCargoPiece.CargoUp)
        {
            IsUp = true;
            return;
        }
        // If the fork is still lifting, IsWaiting stays set and nothing is put back here.
        if (pitchfork is { IsWaiting: true, IsLifting: false })
        {
            PutBack();
            pitchfork.IsWaiting = false;
        }
        (isMovingDown, IsDown, IsUp) = (false, true, false);
        // It reports anew what it touches.
        truck.Detector.Object.Active = false;
        truck.Detector.Object.Active = true;
    }

    public void UpdateLoad()
    {
        if (dumperTimer.Done())
            Tip();
        else if (checkerTimer.Done())
            Lose();
    }

    void PutBack()
    {
        if (pitchfork.Lifted.OrNull() is not { } container)
            return;
        // A collected one stays in Lifted and is left to the fork; another goes back to its former
        // parent and is let go.
        if (container.Collected)
        {
            pitchfork.SetDown();
            return;
        }
        if (container.InMission)
            container.SetAsMissionDumpster();
        container.ResetParent();
        pitchfork.Lifted = null;
    }

    /// <summary>On the street one load after the other.</summary>
    void Lose()
    {
        checkerTimer.Stop();
        GarbageCapacity.Instance.Activate();
        // A load of 3 on the street takes three rounds, each with TrashMultiplier pieces and one
        // load less. An empty truck only has its effects stopped.
        if (actualCapacity > 0)
        {
            Pour(true);
            if (truck.InLandfill)
            {
                // Tip measures the length of the stream from here, not from the start of the lift.
                startDumpingTime = Time.Now;
                dumperTimer.Run(PieceInterval);
                GarbageCapacity.Instance.Dump(truck.InFront ? FrontDumpingDuration : DumpingDuration);
                return;
            }
            for (var i = 0; i < TrashMultiplier; i++)
                DropPiece();
            actualCapacity--;
            truck.AllCapacity = Math.Max(truck.AllCapacity - 1, 0);
        }
        if (actualCapacity > 0)
            checkerTimer.Run(ToDrainOneDumpsterDelay);
        else
            Pour(false);
    }

    /// <summary>At the landfill all of it, piece by piece.</summary>
    void Tip()
    {
        // The stream depends on time and not on the load: a half-empty truck drops its pieces just
        // as long as a full one.
        DropPiece();
        dumperTimer.Run(PieceInterval);
        if (Time.Now < startDumpingTime + (truck.InFront ? FrontDumpingDuration : DumpingDuration))
            return;
        dumperTimer.Stop();
        Pour(false);
        // Taken before the load goes to 0, because what follows depends on how the truck arrived.
        // One that wasn't full neither spoils its load nor finishes the mission piece.
        var wasFull = truck.IsFull;
        (actualCapacity, truck.AllCapacity) = (0, 0);
        GarbageCapacity.Instance.ResetSlider();
        if (wasFull && truck.InFront)
            truck.SpoilLoad();
        else if (wasFull)
            truck.actualMissionPiece = MissionPiece.Done;
    }

    void DropPiece()
    {
        // Without a prefab or a place nothing appears, but the load is counted down all the same.
        if (truck.trashPrefab.Exists() && truck.trashPosition.Exists())
            truck.trashPrefab.Instantiate(truck.trashPosition.Transform.Position + Chance.InsideSphere() * 0.5f,
                Maths.Euler(0, Chance.Range(0f, 360)));
    }

    void Pour(bool isPouring)
    {
        foreach (var effect in truck.effects)
            if (isPouring)
                effect.Play();
            else
                effect.Stop();
    }
}

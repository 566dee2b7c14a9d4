namespace App.Minigames;

/// <summary>The way into the ring, one side after the other.</summary>
public sealed partial class PrisonFightManager
{
    const int DoorShot = 0, RingShot = 1;

    /// <summary>A close look at whoever shows off, before the shot opens again.</summary>
    const float ClosestFov = 30, ClosingIn = 5;

    (float MinFov, float Multiplier) usualZoom;

    /// <summary>The place in the row of fighters of the one who comes in now.</summary>
    int it;
    int enteredFightersCount;

    public void StartFightEntrance()
    {
        (enteredFightersCount, it) = (0, 0);
        startMenuFightTimer.Stop();
        foreach (var fighter in menuFighters)
            fighter.Object.Active = false;
        MenuCameraAnimation.Stop();
        SwitchCameraTriggers(true);
        foreach (var fighter in allFighters)
        {
            fighter.Object.Active = true;
            // As strong as his card has said.
            fighter.Prepare(fighter.InitSpawnPoint!, fighter.TargetStandPosition!, fighter.Stats);
            fighter.EnterRingController!.SwitchToCameraFromPreviewMode();
            fighter.Health.ResetHealth(1);
            // The next team comes when the last of this one is in his place.
            fighter.SecondaryFighter = fighter != Team(fighter.Stats.LeftSide)[^1];
            if (CurrentFightSource == FightSource.Bet)
                fighter.Particles.OrNull()?.EnableParticles();
        }
        SendNextNPC(useCameras: true);
    }

    /// <summary>Everybody is in his place, and the fight begins.</summary>
    public void SkipEntrance()
    {
        if (isFight || IsMenu)
            return;
        isFight = true;
        foreach (var fighter in allFighters)
            fighter.MoveToRing(instant: true);
        StartFight();
    }

    /// <summary>Sends a whole team in behind its first member. False when everybody is in.</summary>
    /// <param name="useCameras">The picture follows them, and the announcer tells who comes.</param>
    bool SendNextNPC(bool useCameras)
    {
        if (it >= allFighters.Count)
            return false;
        var isLeft = allFighters[it].Stats.LeftSide;
        LeftDoor.InteractWithDoor(isLeft);
        RightDoor.InteractWithDoor(!isLeft);
        if (useCameras)
            Present(allFighters[it]);
        allFighters[it].MoveToRing(instant: false);
        while (it + 1 < allFighters.Count && allFighters[it + 1].Stats.LeftSide == isLeft)
            allFighters[++it].MoveToRing(instant: false);
        return true;
    }

    void Present(BaseFighter fighter)
    {
        var isLeft = fighter.Stats.LeftSide;
        var shots = isLeft ? LeftSideEntranceCameras : RightSideEntranceCameras;
        foreach (var shot in shots)
            shot.LookAtTarget = fighter.EnterRingController!.NpcLookAtTarget;
        shots[DoorShot].Play();
        if (CurrentFightSource == FightSource.Bet)
            announcer.PlayNPCEnteringRingClip();
        else if (isLeft)
            announcer.PlayPlayerEnteringRingClip();
        else
            announcer.PlayEnemyEnteringRingClip();
    }

    void OnReachedDestination(EnterRingAnimationController controller)
    {
        var fighter = controller.Fighter;
        if (isFight || fighter.SecondaryFighter)
            return;
        if (fighter == allFighters[^1])
            announcer.PlayAreYouReady();
        SetZoom(fighter.Stats.LeftSide ? LeftSideEntranceCameras : RightSideEntranceCameras, (ClosestFov, ClosingIn));
    }

    void OnEntranceCompleted(EnterRingAnimationController controller)
    {
        if (isFight || IsMenu)
            return;
        enteredFightersCount++;
        if (controller.Fighter.SecondaryFighter)
            return;
        ServiceLocator.SendMessage(MessageID.GameEvents.StopAllCamerasAnimations, this);
        it++;
        if (!SendNextNPC(useCameras: true) || enteredFightersCount == allFighters.Count)
            StartFight();
    }

    void SwitchCameraTriggers(bool isOn)
    {
        foreach (var trigger in CameraSwitchTriggers)
            trigger.Object.Active = isOn;
    }

    static void SetZoom(CameraAnimationBase[] shots, (float MinFov, float Multiplier) zoom) =>
        (shots[RingShot].minFov, shots[RingShot].dynamicZoomingDistanceMultiplier) = zoom;
}

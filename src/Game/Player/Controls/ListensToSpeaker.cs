namespace App.Player;

/// <summary>Has the hero stand still and turn to whoever tells him something.</summary>
public sealed class ListensToSpeaker : Component
{
    /// <summary>
    /// Seconds after a talk in which the key that turned its pages neither begins another one nor takes him into a vehicle or out of it.
    /// </summary>
    const float LastWord = 0.7f;

    readonly DurationTimer lastWordTimer = new();
    PlayerAnimatorHandler animatorHandler = null!;
    CharacterControl characterControl = null!;
    AdvancedFightController fight = null!;
    ShotController gun = null!;

    /// <summary>Then he may have pressed the key once too often.</summary>
    public bool HasJustListened => lastWordTimer.InProgress();

    public void Begin(SceneObject speaker)
    {
        characterControl.Face(speaker.Transform.Position);
        // While the world stands still, his arms would never come down.
        animatorHandler.Animator.hasMomentum = false;
        SetScarf(isComingDown: true);
        if (gun.Running())
            gun.PutDown();
        if (!characterControl.Grounded || !characterControl.IsOnFoot)
            return;
        fight.StopIfRunning();
        // Else he would stop in mid-stride, perhaps with his fists or his blade up.
        animatorHandler.Forward = 0;
        animatorHandler.IdleSubBlend.ForceValue(0);
        animatorHandler.GroundedState.RunPrompt();
    }

    /// <summary>Calls on the telephone end, too, though they didn't begin here.</summary>
    public void End()
    {
        animatorHandler.Animator.hasMomentum = true;
        SetScarf(isComingDown: false);
        lastWordTimer.Run(LastWord);
    }

    protected override void OnCreated()
    {
        animatorHandler = this.GetComponentSafe<PlayerAnimatorHandler>()!;
        characterControl = this.GetComponentSafe<CharacterControl>()!;
        fight = this.GetComponentSafe<AdvancedFightController>()!;
        gun = this.GetComponentSafe<ShotController>()!;
    }

    void SetScarf(bool isComingDown)
    {
        foreach (var end in FindAllBelow<ScarfTail>())
            end.IsComingDown = isComingDown;
    }
}

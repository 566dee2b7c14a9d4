namespace App.Bosses;

/// <summary>Some time has gone by since the attack was last used, or since the boss arrived.</summary>
public sealed class CooldownCondition : AttackConditionBase
{
    /// <summary>Seconds.</summary>
    public float CooldownTime = 10;

    readonly DurationTimer timer = new();
    bool timerDone;

    public override bool ValidateInner(SceneObject? target)
    {
        if (!timerDone && timer.Done())
        {
            timer.Stop();
            timerDone = true;
        }
        return timerDone;
    }

    public void ResetCooldown()
    {
        timerDone = false;
        timer.Run(CooldownTime);
    }

    /// <summary>Seconds; negative when it is over and nobody has asked since.</summary>
    public float GetRemainingTime() => timerDone ? 0 : timer.GetRemainingTime();
}

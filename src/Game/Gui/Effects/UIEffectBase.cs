namespace App.GUI.Effects;

/// <summary>Swings something on the screen between two ends to draw the eye to it. Switched off, it looks as always.</summary>
public abstract class UIEffectBase : Component
{
    /// <summary>It swings: from the start on, or since somebody activated it.</summary>
    public bool isActivatedOnStart;

    /// <summary>Stops after <see cref="countRepeat"/> swings; the first time one comes on top.</summary>
    public bool isActiveCountRepeat;
    public int countRepeat = 3;

    protected Direction direction = Direction.Up;

    /// <summary>It has swung often enough, and goes back to how it looks at rest.</summary>
    protected bool isReturnToDefaultPosition;
    bool isActiveWithDelay, isInitialized;
    float delayEnd;
    float activeDelay = 0.5f;
    int currentCountRepeat;

    /// <param name="activeDelay">Real seconds until it begins.</param>
    /// <param name="countRepeat">Only a number above 0 replaces the present one.</param>
    public void Activate(float activeDelay = 0, bool isActiveCountRepeat = false, int countRepeat = 0)
    {
        this.activeDelay = activeDelay;
        isActiveWithDelay = activeDelay != 0;
        delayEnd = 0;
        isActivatedOnStart = true;
        this.isActiveCountRepeat = isActiveCountRepeat;
        if (countRepeat > 0)
            this.countRepeat = countRepeat;
    }

    public void Deactivate() => isActivatedOnStart = false;

    public bool IsSetDeactive() => isInitialized && IsDefaultState();

    protected abstract bool IsUpPositionDone();

    protected abstract bool IsDownPositionDone();

    protected abstract bool IsDefaultState();

    protected abstract void SetDeactive();

    protected abstract void OnUpDirectionAction();

    protected abstract void OnDownDirectionAction();

    protected virtual void Execute()
    {
        CheckDirection();
        if (direction == Direction.Up)
            OnUpDirectionAction();
        else
            OnDownDirectionAction();
    }

    protected virtual void OnStart() { }

    protected override void OnFirstFrame()
    {
        isInitialized = true;
        OnStart();
    }

    protected override void OnFrame()
    {
        if (!isActivatedOnStart)
        {
            if (!IsDefaultState())
                SetDeactive();
        }
        else if (!IsWaiting())
            Execute();
    }

    protected override void OnDisabled()
    {
        if (isInitialized)
            SetDeactive();
    }

    bool IsWaiting()
    {
        if (!isActiveWithDelay)
            return false;
        if (delayEnd == 0)
            delayEnd = Time.RealNow + activeDelay;
        isActiveWithDelay = Time.RealNow < delayEnd;
        return isActiveWithDelay;
    }

    void CheckDirection()
    {
        if (direction == Direction.Up)
        {
            if (!IsUpPositionDone())
                return;
            direction = Direction.Down;
            if (isActiveCountRepeat)
                CountRepeat();
        }
        if (IsDownPositionDone())
            direction = Direction.Up;
    }

    void CountRepeat()
    {
        if (currentCountRepeat >= countRepeat)
        {
            currentCountRepeat = 0;
            isActiveCountRepeat = false;
            isReturnToDefaultPosition = true;
        }
        currentCountRepeat++;
    }
}

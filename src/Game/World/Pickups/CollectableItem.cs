namespace App.Util;

/// <summary>Something that lies in the world until the hero touches it.</summary>
public class CollectableItem : Component, ICollectableItem
{
    /// <summary>Seconds after which it is gone; 0 or less for never.</summary>
    public float autoDestroyTime = 30;

    /// <summary>Text with its name; 0 when nothing is said about it.</summary>
    public int nameID;

    readonly DurationTimer timer = new();

    public event Action<CollectableItem>? Collected;

    /// <summary>Somebody has it; it is about to go.</summary>
    public bool IsCollected { get; private set; }

    /// <summary>What the player is told; when empty, the item's name.</summary>
    public virtual string CollectResultMessage { get; set; } = "";

    public virtual int NameID => nameID;

    /// <summary>Only tells the others; whoever took it removes it.</summary>
    public void Collect()
    {
        IsCollected = true;
        Collected?.Invoke(this);
    }

    /// <summary>Out of the world, once somebody has it.</summary>
    public virtual void Vanish() => Object.Destroy();

    public void SetAutoDestroyTime(float autoDestroyTime) => this.autoDestroyTime = autoDestroyTime;

    public void SetNameID(int nameID) => this.nameID = nameID;

    protected virtual void Update_Internal()
    {
        if (autoDestroyTime <= 0 || !timer.Done())
            return;
        Object.Active = false;
        Object.Destroy();
    }

    protected override void OnEnabled()
    {
        IsCollected = false;
        if (autoDestroyTime > 0 && !timer.Running())
            timer.Run(autoDestroyTime);
    }

    protected override void OnFrame() => Update_Internal();
}

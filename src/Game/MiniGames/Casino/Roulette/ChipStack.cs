using App.Minigames.CasinoMiniGames;

namespace RouletteGame;

/// <summary>The chips on one field. Whatever changes their value changes the player's balance by as much.</summary>
public sealed class ChipStack : Component
{
    /// <summary>Seconds for which a win can be seen, and metres from the player at which it is his.</summary>
    const float CollectDelay = 2, Arrived = 1;

    /// <summary>Metres that the flight gets faster with each physics step.</summary>
    const float Acceleration = 0.03f;

    /// <summary>Metres in a physics step.</summary>
    public float maxVelocity = 1.5f;

    readonly List<SceneObject> chips = [];
    Vector3 intiialPosition, targetPosition;
    float moveVelocity;
    bool moving;

    public int value { get; private set; }

    public int GetValue() => value;

    public void Add(int chips) => SetValue(value.PlusSaturated(chips));

    public void Remove(int chips) => SetValue(value - chips);

    public void SetValue(int newValue)
    {
        newValue = Math.Max(0, newValue);
        BalanceManager.instance.LayDown(newValue - value);
        Show(newValue);
    }

    /// <summary>The house adds its chips. The player is paid by the result, not by these.</summary>
    public int Win(int multiplier)
    {
        Show(value.TimesSaturated(multiplier));
        if (value > 0)
            Invoke(CollectChips, CollectDelay);
        return value;
    }

    /// <summary>The chips are gone, and nobody gets them.</summary>
    public void Clear()
    {
        CancelInvoke(CollectChips);
        moving = false;
        Transform.Position = intiialPosition;
        Show(0);
    }

    public void CollectChips()
    {
        (moveVelocity, moving) = (0, true);
        targetPosition = World.FindByName("winningPosition")!.Transform.Position;
        AudioManager.instance.Play("collect", 1);
    }

    protected override void OnCreated() => intiialPosition = Transform.Position;

    protected override void OnPhysicsStep()
    {
        if (!moving)
            return;
        moveVelocity = Math.Min(moveVelocity + Acceleration, maxVelocity);
        Transform.Position = Maths.MoveTowards(Transform.Position, targetPosition, moveVelocity);
        if (Vector3.Distance(Transform.Position, targetPosition) < Arrived)
            Clear();
    }

    void Show(int shown)
    {
        var isHigher = shown > value;
        value = shown;
        foreach (var chip in chips)
            chip.Destroy();
        chips.Clear();
        foreach (var name in ChipPile.Of(shown))
            Pile(Resources.Load<SceneObject>(name)!);
        if (isHigher)
            FallingChip.Drop(chips[^1]);
    }

    void Pile(SceneObject template)
    {
        var chip = template.Instantiate(Object);
        chip.Layer = Layers.Impact;
        chip.Transform.LocalPosition = new(0, chips.Count * chip.Find<MeshRenderer>()!.mesh!.Bounds.Size.Y, 0);
        chips.Add(chip);
    }
}

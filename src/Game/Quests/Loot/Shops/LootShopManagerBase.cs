/*
 * Drives a shop as a small state machine: in each frame in which no step is running, GetStep turns
 * currentState into the next coroutine, and the steps themselves set the state that follows.
 * CameraTargetBox leads to Ready and then to Default, where no step is due and the player moves
 * the focus with the arrow messages. Derived classes may add states, and must call Initialize
 * before a step runs, since it fetches the camera manager and subscribes the arrows.
 */
using System.Collections;

namespace App.Quests;

/// <summary>Boxes in a row. The player looks at one after the other, and the camera goes with him.</summary>
public abstract class LootShopManagerBase : Component
{
    /// <summary>Seconds that the camera has to get to the first box.</summary>
    public float cameraWaitDelayOnReady = 1;
    public LootBox[] lootBoxes = [];

    protected LootBox? currentActiveLootBox;
    protected CameraManager cameraManager = null!;
    protected State currentState;
    TimedStep step;

    public enum State
    {
        Default = 0,
        Spawn = 1,
        CameraTargetBox = 2,
        Ready = 3,
        Restart = 4,
    }

    protected virtual void Initialize()
    {
        cameraManager = ServiceLocator.Get<CameraManager>(showError: true)!;
        ServiceLocator.SubscribeMessage(MessageID.InputSignal.ShopLeftClicked, this, MoveLeft);
        ServiceLocator.SubscribeMessage(MessageID.InputSignal.ShopRightClicked, this, MoveRight);
    }

    protected virtual void OnDestroy_Internal()
    {
        ServiceLocator.UnsubscribeMessage(MessageID.InputSignal.ShopLeftClicked, this, MoveLeft);
        ServiceLocator.UnsubscribeMessage(MessageID.InputSignal.ShopRightClicked, this, MoveRight);
    }

    protected override void OnDestroyed() => OnDestroy_Internal();

    protected override void OnFrame()
    {
        if (step.IsDone && GetStep() is { } next)
            step.Begin(this, next);
    }

    protected virtual IEnumerator? GetStep() => currentState switch
    {
        State.CameraTargetBox => LookAtBox(),
        State.Ready => OpenShop(),
        _ => null,
    };

    IEnumerator LookAtBox()
    {
        // Falls back to the first box when none is in focus yet, so the row needs at least one.
        currentActiveLootBox = currentActiveLootBox.OrNull() ?? lootBoxes[0];
        currentActiveLootBox.Active(cameraManager);
        yield return new WaitRealSeconds(cameraWaitDelayOnReady);
        currentState = State.Ready;
    }

    IEnumerator OpenShop()
    {
        // Set before the first yield, so that a state set from outside meanwhile isn't overwritten
        // when this step ends.
        currentState = State.Default;
        ServiceLocator.SendMessage(MessageID.LootSystem.ShowScreen, this, PanelType.LootShop);
        yield return null;
        TellFocus();
    }

    void MoveLeft(object? sender, object? data) => Move(-1);

    void MoveRight(object? sender, object? data) => Move(1);

    /// <summary>After the last comes the first.</summary>
    void Move(int by)
    {
        // In the city other shops have the same arrows.
        if (!cameraManager.IsAtLoot)
            return;
        var place = Array.IndexOf(lootBoxes, currentActiveLootBox) + by;
        // Adding the length keeps the index from going negative: in a row of four, left of 0 is
        // (-1 + 4) % 4 = 3, and right of 3 is (4 + 4) % 4 = 0.
        currentActiveLootBox = lootBoxes[(place + lootBoxes.Length) % lootBoxes.Length];
        currentActiveLootBox.Active(cameraManager);
        TellFocus();
    }

    void TellFocus() => ServiceLocator.SendMessage(MessageID.Shop.ItemFocused, this, currentActiveLootBox);
}

namespace App.GUI.InputHandling;

/// <summary>
/// An on-screen button. Fingers press it, and the keys that stand under its name. It stamps what happens with both clocks, so
/// that frames and physics steps each see every press once.
/// </summary>
[CreationOrder(WakeOrder.Controls + 1)]
public sealed class EasyButton : Component, IButton, IPointerDown, IPointerUp, IDrag
{
    const float Never = -1;

    /// <summary>Stands for a key where others have the number of a finger.</summary>
    const int KeyPointer = -1;

    public string axisName = "";

    /// <summary>A key that is down already when the button appears presses it too: whoever lands runs on as fast as he flew.</summary>
    public bool takesHeldKey;

    /// <summary>The finger that presses the button then looks around with it, and the button follows it a little.</summary>
    public ScreenPad? pad;

    ButtonHandler buttonHandler = new();
    float maxDistance;
    bool pressed, isNew;
    int pointerId;
    double pressedTime = Never, pressedUpTime = Never;
    double pressedFixedTime = Never, pressedUpFixedTime = Never;

    public string GetAxisName => axisName;

    public bool Pressed() => Time.InPhysicsStep
        ? pressedFixedTime > 0 && pressedUpFixedTime < pressedFixedTime
        : pressed;

    public bool PressedDown() => Time.InPhysicsStep
        ? IsThisStep(pressedFixedTime)
        : pressed && pressedTime == Time.ExactNow;

    public bool PressedUp() => Time.InPhysicsStep
        ? IsThisStep(pressedUpFixedTime)
        : !pressed && pressedUpTime == Time.ExactNow;

    public void OnPointerDown(PointerEvent pointer)
    {
        Press(pointer.Id);
        pad.OrNull()?.OnPointerDown(pointer);
        FollowFinger(pointer);
    }

    public void OnDrag(PointerEvent pointer)
    {
        pad.OrNull()?.OnDrag(pointer);
        FollowFinger(pointer);
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        Release();
        LeavePad(pointer.Id);
    }

    protected override void OnCreated()
    {
        buttonHandler = ServiceLocator.Get<InputContainer>(showError: true).OrNull()?.GetButtonHandler(axisName) ?? buttonHandler;
        maxDistance = (Object.Parent.OrNull()?.Find<UiRect>().OrNull()?.Size.X ?? 0) / 2;
    }

    protected override void OnEnabled()
    {
        isNew = true;
        buttonHandler.AddButton(this);
    }

    protected override void OnFrame()
    {
        if (!pressed && (ButtonKeys.Pressed(axisName) || isNew && takesHeldKey && ButtonKeys.Held(axisName)))
            Press(KeyPointer);
        else if (pressed && pointerId == KeyPointer && !ButtonKeys.Held(axisName))
            Release();
        isNew = false;
    }

    /// <summary>Nobody tells a hidden button that the finger has gone.</summary>
    protected override void OnDisabled()
    {
        buttonHandler.RemoveButton(this);
        if (pressed)
            Release();
        LeavePad(pointerId);
    }

    static bool IsThisStep(double time) => Math.Abs(time - Time.ExactPhysicsNow) < Time.PhysicsStep / 2;

    void Press(int by)
    {
        pressed = true;
        pointerId = by;
        pressedTime = Time.ExactNow;
        // The next step is the first that can see it.
        pressedFixedTime = Time.ExactPhysicsNow + Time.PhysicsStep;
    }

    void Release()
    {
        pressed = false;
        pressedUpTime = Time.ExactNow;
        pressedUpFixedTime = Time.ExactPhysicsNow + Time.PhysicsStep;
    }

    void FollowFinger(PointerEvent pointer)
    {
        if (!pad.Exists() || !pad.ComparePointerId(pointer.Id))
            return;
        Transform.Position = new(pointer.Position, 0);
        if (Transform.LocalPosition.Length() > maxDistance)
            Transform.LocalPosition = Maths.SafeNormalize(Transform.LocalPosition) * maxDistance;
    }

    void LeavePad(int pointer)
    {
        if (!pad.Exists() || !pad.ComparePointerId(pointer))
            return;
        Transform.LocalPosition = Vector3.Zero;
        pad.TryReleasePointer(pointer);
    }
}

namespace App.GUI.Controls;

/// <summary>One of the hero's dogs, and when it is dead how long it stays away, and a button that brings it back now.</summary>
public sealed class DogReviveControlItem : Component
{
    const float SecondsBetweenRefreshs = 0.5f;

    public Label textLevel = null!, textName = null!, textTime = null!;
    public Button? buttonRevive;

    float refreshTimer;

    public Dog? Dog { get; private set; }

    public void Initialize(Dog dog, Action<DogReviveControlItem>? reviveRequest)
    {
        Dog = dog;
        textLevel.text = dog.Level.ToString();
        textName.text = dog.DisplayName;
        textTime.text = "";
        buttonRevive.AddClickListener(() => reviveRequest?.Invoke(this));
        buttonRevive.SetActiveSafe(true);
    }

    public void SetActive(bool isActive) => Object.Active = isActive;

    protected override void OnFrame()
    {
        refreshTimer -= Time.Delta;
        if (refreshTimer > 0)
            return;
        refreshTimer = SecondsBetweenRefreshs;
        textLevel.text = Dog.OrNull()?.Level.ToString() ?? "";
        var left = Dog.OrNull()?.RemainingReviveTime ?? TimeSpan.Zero;
        if (left != TimeSpan.Zero)
            textTime.text = ClockText.Padded(left);
    }
}

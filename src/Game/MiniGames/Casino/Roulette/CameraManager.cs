namespace RouletteGame;

/// <summary>Looks at the bets, from its first child, or at the wheel, from its second.</summary>
public sealed class CameraManager : Component
{
    public static CameraManager instance => ServiceLocator.Get<CameraManager>(showError: true)!;

    public void Bet() => Show(0);

    public void Spin() => Show(1);

    void Show(int view)
    {
        for (var i = 0; i < Object.Children.Count; i++)
            Object.Children[i].Active = i == view;
    }
}

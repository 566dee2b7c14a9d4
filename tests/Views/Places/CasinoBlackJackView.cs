using App.GUI;

namespace Views.Places;

public sealed class CasinoBlackJackView : View
{
    public override string Scene => SceneNames.BlackJackScene;

    public override IReadOnlyList<Step> Steps => [Wait(1), Picture("table"), Film("dealer", frames: 6, secondsBetween: 0.8f)];
}

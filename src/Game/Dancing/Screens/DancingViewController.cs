/*
 * Brings presses from two sources, messages and polled keys, together in Push, which makes the
 * button jump and hands the symbol to the game. The value of a symbol is also its index in keys
 * and buttonBooms, so their order must agree. The last name of the enum is left out of keys and is
 * never polled.
 */
namespace App.Dancing;

/// <summary>Brings the four buttons to the game.</summary>
public sealed class DancingViewController : BaseAnimatedController<DancingView>
{
    /// <summary>The names under which the keys stand in the input map.</summary>
    static readonly string[] keys = Enum.GetNames<DancingSymbol>()[..^1];

    DancingManager dancingManager = null!;

    protected override void OnInitialize()
    {
        dancingManager = ServiceLocator.Get<DancingManager>(showError: true)!;
        Hear(MessageID.DancingMiniGame.TrianglePress, OnTrianglePressed);
        Hear(MessageID.DancingMiniGame.CrossPress, OnCrossPressed);
        Hear(MessageID.DancingMiniGame.SquarePress, OnSquarePressed);
        Hear(MessageID.DancingMiniGame.CirclePress, OnCirclePressed);
    }

    protected override void OnRefresh(bool force)
    {
        // Keys pressed in the same refresh are all pushed, in the order of the enum.
        for (var kind = 0; kind < keys.Length; kind++)
            if (Input.Pressed(keys[kind]))
                Push((DancingSymbol)kind);
    }

    void OnTrianglePressed() => Push(DancingSymbol.Clubs);

    void OnCrossPressed() => Push(DancingSymbol.Diamonds);

    void OnSquarePressed() => Push(DancingSymbol.Hearts);

    void OnCirclePressed() => Push(DancingSymbol.Spades);

    void Push(DancingSymbol kind)
    {
        view.buttonBooms[(int)kind].StartBoom();
        dancingManager.PushButton(kind);
    }
}

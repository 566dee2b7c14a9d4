using App.Dancing;

namespace Bots;

/// <summary>Reads the dance floor's symbols as somebody does who has the rhythm.</summary>
public static class SymbolReader
{
    /// <summary>The key of the symbol that has come to the middle of its ring.</summary>
    public static Key? Due()
    {
        var game = World.Find<DancingManager>()!;
        var due = 0.9f * game.symbolAppearingSpeed / game.globalSpeedMultiplier;
        return World.FindAll<SymbolMover>().Find(symbol => symbol.currentSymbolState != DancingSymbol.None && symbol.t >= due).OrNull()
            is { } symbol ? InputMap.Buttons[$"{symbol.symbol}"][0] : null;
    }
}

using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using System.Runtime.CompilerServices;

namespace Engine.Ui;

/// <summary>How numbers and dates are written all over the game, whatever the computer is set to: "1,234" and "89%".</summary>
static class GameCulture
{
    [ModuleInitializer]
    [SuppressMessage("Usage", "CA2255", Justification = "Game, tests and tools must agree, and none of them has to remember it.")]
    internal static void Settle()
    {
        var culture = (CultureInfo)CultureInfo.InvariantCulture.Clone();
        (culture.NumberFormat.PercentPositivePattern, culture.NumberFormat.PercentNegativePattern) = (1, 1);
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.ReadOnly(culture);
    }
}

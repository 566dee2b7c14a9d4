namespace App.CurrencyExchange.Enums;

/// <summary>Amounts of a currency as players read them: cash with a C before it, coins with an x.</summary>
public static class CurrencyTyteExt
{
    public static string GetFormat(this CurrencyType type, int quantity) => Write(type, quantity, sign: "");

    public static string GetPlusFormat(this CurrencyType type, int quantity) =>
        Colored(TextColor.Green, Write(type, quantity, sign: "+"));

    /// <summary>The quantity that is lost, without a sign of its own.</summary>
    public static string GetMinusFormat(this CurrencyType type, int quantity) => Colored(
        type is CurrencyType.GameMoney or CurrencyType.GameDepositMoney ? TextColor.White : TextColor.Red,
        Write(type, quantity, sign: "-"));

    static string Colored(TextColor color, string text) => LocalizationManager.Instance.GetColoredText(text, color);

    static string Write(CurrencyType type, int quantity, string sign)
    {
        switch (type)
        {
            case CurrencyType.GameMoney or CurrencyType.GameDepositMoney:
                return $"{sign}C{quantity:N0}";
            case CurrencyType.Q_Coin:
                return $"{sign}x{quantity:N0}";
            // Chips are only written as they come and go, and so always have a sign.
            case CurrencyType.RouletteMoney or CurrencyType.BlackJackMoney:
                return $"{(sign == "-" ? "-" : "+")}{quantity:N0} {LocalizationManager.GetEnumText(type)}";
            default:
                Log.Error(EnumErrors.GetEnumNotDefinedError(type));
                return quantity.ToString();
        }
    }
}

namespace App.Core;

/// <summary>The message for a switch that meets a value it has no rule for.</summary>
public static class EnumErrors
{
    public const string ERROR_FORMAT_ENUM_NOT_DEFINED = "Not defined value of Enum: {0} = {1}";

    public static string GetEnumNotDefinedError(Enum value) =>
        string.Format(ERROR_FORMAT_ENUM_NOT_DEFINED, value.GetType().Name, value);
}

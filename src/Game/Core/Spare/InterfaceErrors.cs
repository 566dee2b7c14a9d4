namespace App.Core;

/// <summary>The message for an object that lacks a contract its user needs.</summary>
public static class InterfaceErrors
{
    public const string ERROR_FORMAT_INTERFACE_NOT_IMPLEMENTED = "Object Name: {0} does not implemets interface {1}.";

    public static string GetNotImplemetInterfaceError(string objectName, Type interfaceType) =>
        string.Format(ERROR_FORMAT_INTERFACE_NOT_IMPLEMENTED, objectName, interfaceType.Name);
}

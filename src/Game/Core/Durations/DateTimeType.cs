namespace App.Core;

public enum DateTimeType
{
    Local = 1,
    Utc = 2,
}

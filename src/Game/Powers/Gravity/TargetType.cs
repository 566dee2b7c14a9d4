namespace App.Powers;

public enum TargetType
{
    Vehicle = 1,
    Human = 2,
    Boss = 3,
}

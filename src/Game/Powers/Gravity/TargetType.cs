namespace App.Powers;

/// <summary>Whom a power takes the weight of: each floats in his own way.</summary>
public enum TargetType
{
    Vehicle = 1,
    Human = 2,
    Boss = 3,
}

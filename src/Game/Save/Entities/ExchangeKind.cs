namespace App.Save;

/// <summary>What is done with an entity's values as it names them.</summary>
public enum ExchangeKind
{
    Load,
    Save,
    Delete,
    Describe,
}

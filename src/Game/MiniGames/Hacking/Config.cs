namespace App.Minigames;

/// <summary>What every game against a machine's lock has.</summary>
public class Config
{
    /// <summary>Seconds.</summary>
    public float TimeLimit;
}

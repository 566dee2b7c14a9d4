namespace App.Minigames;

public class Config
{
    /// <summary>Seconds.</summary>
    public float TimeLimit;
}

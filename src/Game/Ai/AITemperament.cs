namespace App.AI;

/// <summary>What somebody in the street does when he is hit or frightened: hit back, run, or arrest.</summary>
public enum AITemperament
{
    Brave = 0,
    Fearful = 1,
    Policeman = 2,
}

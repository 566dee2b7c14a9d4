namespace App.AI;

public enum AITemperament
{
    Brave = 0,
    Fearful = 1,
    Policeman = 2,
}
